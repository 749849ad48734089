type Key = { key: string; preventDefault: () => void; target: unknown; currentTarget: unknown };

/** Props for check boxes, radios and switches: the framework lets the space bar press buttons only. */
export const pressOnSpace = (onPress?: () => void, disabled?: boolean): object => ({
  onKeyDownCapture: (event: Key) => {
    if (event.key === ' ' && event.target === event.currentTarget) event.preventDefault();
  },
  onKeyUp: (event: Key) => {
    if (event.key === ' ' && event.target === event.currentTarget && !disabled) onPress?.();
  },
});
