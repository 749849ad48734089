import { isRecord } from '@/core/utils/isRecord';

/** A piece of an explanation: a title over a text, numbered steps, benefits, or several of them. */
export type ContentBlock = { title: string; body?: string; steps?: string[]; benefits?: string[] };

const recordsOf = (list: unknown) => (Array.isArray(list) ? list.filter(isRecord) : []);
const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Where the shopper's consent is needed, the agreed steps stand in place of every paragraph's text. */
export function payInFourBlocks(content: unknown, consentSteps?: unknown): ContentBlock[] {
  const steps = isRecord(consentSteps) && recordsOf(consentSteps.steps).map(({ step }) => textOf(step));
  return recordsOf(content)
    .filter(({ type }) => type === 'paragraph')
    .map(({ title, body }) => ({ title: textOf(title), ...(steps ? { steps } : { body: textOf(body) }) }));
}

export const payInOneBlocks = (content: unknown): ContentBlock[] =>
  recordsOf(content).map(({ type, title, body, items }) => ({
    title: textOf(title),
    ...(type === 'paragraph'
      ? { body: textOf(body) }
      : { benefits: Array.isArray(items) ? items.map(textOf) : [] }),
  }));
