/** In the browser `require()` of a font file returns the file's URL. */
const faces: [family: string, weight: number, file: string][] = [
  ['Figtree', 400, require('@expo-google-fonts/figtree/400Regular/Figtree_400Regular.ttf')],
  ['Figtree', 500, require('@expo-google-fonts/figtree/500Medium/Figtree_500Medium.ttf')],
  ['Figtree', 700, require('@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf')],
  ['Comfortaa-Light', 400, require('@expo-google-fonts/comfortaa/300Light/Comfortaa_300Light.ttf')],
  ['Comfortaa-Regular', 400, require('@expo-google-fonts/comfortaa/400Regular/Comfortaa_400Regular.ttf')],
  ['Comfortaa-Medium', 400, require('@expo-google-fonts/comfortaa/500Medium/Comfortaa_500Medium.ttf')],
  ['Comfortaa-SemiBold', 400, require('@expo-google-fonts/comfortaa/600SemiBold/Comfortaa_600SemiBold.ttf')],
  ['Comfortaa-Bold', 400, require('@expo-google-fonts/comfortaa/700Bold/Comfortaa_700Bold.ttf')],
  ['OpenSans-Regular', 400, require('@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf')],
];

/** Families of one face: the browser mustn't thicken them when a text asks for another weight. */
const weightRange = (family: string, weight: number) => (family === 'Figtree' ? String(weight) : '100 900');

/**
 * Tells the browser where the faces are. It fetches only those that a text on the page uses, and shows the text in the
 * system's face until they are there, so that the first paint waits for nothing.
 */
export function registerFonts(): void {
  const style = document.createElement('style');
  style.textContent = faces
    .map(
      ([family, weight, file]) =>
        `@font-face{font-family:"${family}";font-weight:${weightRange(family, weight)};font-display:swap;` +
        `src:url("${file}")}`,
    )
    .join('');
  document.head.appendChild(style);
}

/** What a text is drawn in until its face is there. Without it browsers take one with serifs. */
export const withSystemFace = (family: string): string => `${family}, System`;
