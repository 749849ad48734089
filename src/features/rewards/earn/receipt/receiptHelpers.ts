import { toFilePart } from '@/platform/photos';

/** `format` is "jpeg", "png" or another word that follows "image/". */
export type ReceiptPhoto = { uri: string; format: string };

const namedBy = (ending = '') => {
  const word = ending.toLowerCase();
  return word === 'jpg' || word === '' ? 'jpeg' : word;
};

/** "image/jpg" as well as "image/jpeg" are "jpeg". */
export const formatOfType = (type: string): string => namedBy(type.split('/').pop());

/** By the ending of its file. A browser's picture has an address that begins with its type. */
export const formatOfPath = (path: string): string =>
  namedBy(/^data:image\/(\w+)/.exec(path)?.[1] ?? /\.(\w+)$/.exec(path)?.[1]);

/** The service reads the parts in this order. */
export async function makeReceiptForm(offerUuid: string, { uri, format }: ReceiptPhoto): Promise<FormData> {
  const form = new FormData();
  form.append('offer_uuid', offerUuid);
  form.append('image_format', format);
  form.append('image', await toFilePart({ uri, type: `image/${format}`, name: `receipt.${format}` }));
  return form;
}
