import { captureException } from './crashReporting';
import { fitPhoto, type PhotoOptions } from './photoSize';

export type Photo = { uri: string; type: string };

/** Always a JPEG, whatever the library holds. Null when the shopper chose none; rejects for an unreadable file. */
export async function pickPhoto(options: PhotoOptions): Promise<Photo | null> {
  const { launchImageLibraryAsync } = await import('expo-image-picker');
  const chosen = (await launchImageLibraryAsync({ mediaTypes: ['images'] })).assets?.[0];
  if (!chosen) return null;

  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  // The library doesn't always know a photo's size; the decoded picture does.
  const whole = await ImageManipulator.manipulate(chosen.uri).renderAsync();
  const fitted = await ImageManipulator.manipulate(whole).resize(fitPhoto(whole, options)).renderAsync();
  const { uri } = await fitted.saveAsync({ compress: options.quality, format: SaveFormat.JPEG });
  await deletePhotoCopy(chosen.uri);
  return { uri, type: 'image/jpeg' };
}

/** For `FormData.append`, which on phones takes this record in the place of a file. */
export async function toFilePart({ uri, type, name }: Photo & { name: string }): Promise<Blob> {
  return { uri, type, name } as unknown as Blob;
}

/**
 * Deletes a picture that the app keeps for itself: one that the camera took, or a copy of one from the library. The library
 * is never touched.
 */
export async function deletePhotoCopy(uri: string): Promise<void> {
  try {
    const { File, Paths } = await import('expo-file-system');
    // iOS names the same folder with and without "/private".
    const plain = (address: string) => address.replace('file:///private/', 'file:///');
    if (!plain(uri).startsWith(plain(Paths.cache.uri))) return;
    const file = new File(uri);
    if (file.exists) file.delete();
  } catch (error) {
    captureException(error);
  }
}
