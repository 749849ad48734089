/** A picture with a label is announced as an image; without one, screen readers skip it. */
export const pictureAccessibility = (label?: string) =>
  label
    ? { accessible: true, accessibilityRole: 'image' as const, accessibilityLabel: label }
    : {
        accessible: false,
        accessibilityElementsHidden: true,
        importantForAccessibility: 'no-hide-descendants' as const,
      };
