/*
 * Reduces back-end errors and staff-written configuration to plain values that the error views can
 * draw. The functions keep no state, and odd or absent input leads to a general code or to
 * undefined, which the views replace with their own defaults.
 */
import { isRecord } from '@/core/utils/isRecord';
import { GENERIC_API_ERROR } from '../model/checkoutConstants';
import type { CheckoutError, Decline } from '../model/types';

export type ErrorLine = { code: string; values?: Record<string, unknown> };

/**
 * Takes the values of all fields, at any depth of arrays, without the empty ones: { a: ['x',
 * ['y']], b: null } gives ['x', 'y'].
 */
export const generateErrorList = (errors?: Record<string, unknown>): unknown[] =>
  Object.values(errors ?? {})
    .flat(Infinity)
    .filter(Boolean);

/**
 * `code` goes before `pin`. Plain strings, undefined and records with neither give the generic
 * code, so an empty error object still yields one line.
 */
const codeOf = (item: unknown) => String((isRecord(item) && (item.code || item.pin)) || GENERIC_API_ERROR);

/** Every coded error of the back end gets a line; of anything else, only the first item does. */
export function getErrorLines(errors: CheckoutError): ErrorLine[] {
  if (typeof errors === 'string') return [{ code: errors }];
  if (!Array.isArray(errors.api_error_v1)) return [{ code: codeOf(generateErrorList(errors)[0]) }];
  return errors.api_error_v1
    .filter(isRecord)
    .map((entry) => ({ code: codeOf(entry), values: isRecord(entry.values) ? entry.values : undefined }));
}

export type DeclineConfig = {
  layout?: {
    image?: string;
    header?: { id: string };
    subText?: { id: string }[];
    primaryButton?: { id: string; type: string };
  };
  translations?: Partial<Record<string, Partial<Record<string, string>>>>;
};

const ACTIONS = ['retry', 'returnToStore', 'visitAccount'] as const;
export type DeclineAction = (typeof ACTIONS)[number];

/** What the service's staff have written for a decline, in English where the shopper's language is missing. */
export function getDeclineContent(
  { reason }: Decline,
  configs: Partial<Record<string, DeclineConfig>> | undefined,
  locale: string,
) {
  const { layout = {}, translations = {} } = configs?.[reason ?? ''] ?? {};
  // Gives undefined where neither language has the text. Below, `flatMap` turns such a paragraph
  // into an empty list and so drops it.
  const textOf = (part?: { id: string }) =>
    part && (translations[part.id]?.[locale] ?? translations[part.id]?.['en-US']);
  // The type is free text in the configuration. One that isn't in `ACTIONS` gives undefined, and
  // the button's text is then dropped with it.
  const action = ACTIONS.find((one) => one === layout.primaryButton?.type);
  return {
    image: layout.image,
    header: textOf(layout.header),
    paragraphs: layout.subText?.flatMap((part) => textOf(part) ?? []) ?? [],
    action,
    button: action && textOf(layout.primaryButton),
  };
}
