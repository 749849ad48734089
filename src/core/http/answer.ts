import type { AxiosResponse } from 'axios';
import { isRecord } from '@/core/utils/isRecord';

/*
 * The service writes null, or nothing at all, for what isn't there. The client makes null missing; a call then reads its answer
 * into the record that it promises, so that nothing behind it has to ask whether a list is a list.
 */

/** Makes of what was sent what is promised, and throws where that can't be done: then the request has failed. */
export type Read<T> = (sent: unknown) => T;

/** Fields that are always a list must be read; the others may be. */
type Fields<T> = { [K in keyof T as T[K] extends readonly unknown[] ? K : never]-?: Read<T[K]> } & {
  [K in keyof T]?: Read<T[K]>;
};

/** What a call answered, read: `answerOf(get('/v1/orders'), listOf(order))`. */
export async function answerOf<T>(call: Promise<AxiosResponse<unknown>>, read: Read<T>): Promise<T> {
  return read((await call).data);
}

/** One that has to be there. The fields that aren't named stay as they came. */
export function record<T extends object>(
  ...[fields]: object extends Fields<T> ? [fields?: Fields<T>] : [fields: Fields<T>]
): Read<T> {
  const readers = Object.entries((fields ?? {}) as Record<string, Read<unknown>>);
  return (sent) => {
    if (!isRecord(sent)) throw new Error('The answer has no record');
    const whole = { ...sent };
    for (const [name, read] of readers) {
      const value = read(sent[name]);
      if (value !== undefined) whole[name] = value;
    }
    return whole as T;
  };
}

/** Nothing sent is an empty list. */
export function list<T>(sent: unknown): T[] {
  if (sent === undefined) return [];
  if (!Array.isArray(sent)) throw new Error('The answer has no list');
  return sent;
}

export const listOf =
  <T>(read: Read<T>): Read<T[]> =>
  (sent) =>
    list(sent).map(read);

/** A missing value is read as an empty text, and a number is turned into its text. */
export function text(sent: unknown): string {
  if (typeof sent === 'object') throw new Error('The answer has no text');
  return sent === undefined ? '' : String(sent);
}

export const optional =
  <T>(read: Read<T>): Read<T | undefined> =>
  (sent) =>
    sent === undefined ? undefined : read(sent);

/** Where the service may say by no body at all that it has nothing to tell. */
export const orEmpty =
  <T>(read: Read<T>): Read<T> =>
  (sent = {}) =>
    read(sent);

/** For what comes wrapped: `{ orders: […] }`. */
export const inField =
  <T>(name: string, read: Read<T>): Read<T> =>
  (sent) =>
    read(isRecord(sent) ? sent[name] : undefined);

/** Takes out every null, and the nulls of lists, but for fields whose null `says` something of its own. */
export function withoutNulls(sent: unknown, says: readonly string[] = []): unknown {
  if (Array.isArray(sent)) {
    const items = sent.filter((item) => item !== null);
    return items.map((item) => withoutNulls(item, says));
  }
  if (!isRecord(sent)) return sent ?? undefined;
  for (const [name, value] of Object.entries(sent)) {
    if (value === null && !says.includes(name)) delete sent[name];
    // Records are changed in place: the home data is large.
    else if (Array.isArray(value)) sent[name] = withoutNulls(value, says);
    else if (isRecord(value)) withoutNulls(value, says);
  }
  return sent;
}
