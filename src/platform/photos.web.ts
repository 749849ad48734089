import type { Photo } from './photos';
import { fitPhoto, type PhotoOptions } from './photoSize';

function chooseFile(): Promise<File | null> {
  const input = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*' });
  input.hidden = true;
  // Safari tells nothing of an input that isn't in the page.
  document.body.append(input);
  return new Promise<File | null>((resolve) => {
    input.addEventListener('change', () => resolve(input.files?.[0] ?? null));
    input.addEventListener('cancel', () => resolve(null));
    input.click();
  }).finally(() => input.remove());
}

/** Must follow a press closely, or the browser opens no chooser. */
export async function pickPhoto(options: PhotoOptions): Promise<Photo | null> {
  const file = await chooseFile();
  if (!file) return null;

  const whole = await createImageBitmap(file);
  const canvas = Object.assign(document.createElement('canvas'), fitPhoto(whole, options));
  const drawing = canvas.getContext('2d');
  if (!drawing) throw new Error('The photo could not be drawn');
  // What is transparent would turn black in a JPEG.
  drawing.fillStyle = '#FFFFFF';
  drawing.fillRect(0, 0, canvas.width, canvas.height);
  drawing.drawImage(whole, 0, 0, canvas.width, canvas.height);
  whole.close();
  return { uri: canvas.toDataURL('image/jpeg', options.quality), type: 'image/jpeg' };
}

export async function toFilePart({ uri, type, name }: Photo & { name: string }): Promise<Blob> {
  const answer = await fetch(uri);
  if (!answer.ok) throw new Error(`A photo was answered with ${answer.status}`);
  return new File([await answer.blob()], name, { type });
}

/** The browser keeps them in memory. */
export async function deletePhotoCopy(_uri: string): Promise<void> {}
