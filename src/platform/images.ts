import { Image, Platform, type View } from 'react-native';

/** Each is dark enough to carry white text. */
const VIBRANT_COLORS = ['#4A23A8', '#0E6B5C', '#A4430F', '#1F4FAE', '#A21D56', '#7A5A06'];

/** In pixels. Rejects when the picture can't be loaded. */
export function getImageSize(url: string): Promise<{ width: number; height: number }> {
  return new Promise((resolve, reject) => {
    // The browser names no reason.
    const fail = () => reject(new Error('A picture could not be measured'));
    Image.getSize(url, (width, height) => resolve({ width, height }), fail);
  });
}

/** A six-digit hex colour to go with a picture. Picked by the address, not read from the pixels. */
export async function getPalette(url: string): Promise<{ vibrant: string }> {
  if (!url) throw new Error('A palette needs a picture');
  const sum = [...url].reduce((total, letter) => total + letter.charCodeAt(0), 0);
  return { vibrant: VIBRANT_COLORS[sum % VIBRANT_COLORS.length] };
}

/**
 * The address of a picture of the view, which lasts until the app ends. On Android the view needs
 * `collapsable={false}`. Always rejects in the browser, which keeps framed pages to itself.
 */
export async function captureView(view: View | null): Promise<string> {
  if (Platform.OS === 'web' || !view) throw new Error('This view can’t be captured');
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { format: 'jpg', quality: 0.6 });
}
