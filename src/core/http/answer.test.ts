/*
 * Checks the readers that turn a service's answer into the record it promises, and the removal of
 * nulls before them. The readers are combined into a nested route of stops, then fed through
 * answerOf with made-up responses, so no network is involved.
 */
import { AxiosHeaders, type AxiosResponse } from 'axios';
import { answerOf, inField, list, listOf, optional, record, text, withoutNulls } from './answer';

type Stop = { name: string; fees: number[]; note?: string };
const stop = record<Stop>({ name: text, fees: list });
const route = record<{ stops: Stop[]; first?: Stop }>({ stops: listOf(stop), first: optional(stop) });

const answer = (data: unknown): Promise<AxiosResponse<unknown>> => {
  const config = { headers: new AxiosHeaders() };
  return Promise.resolve({ data, status: 200, statusText: '', headers: {}, config });
};

// Only null goes: 0 and the empty text stay, and a record that loses all its fields stays as an
// empty one.
test.each([
  ['nothing in a list', [null, 1, [null]], [1, []]],
  ['nothing in records', { a: null, b: { c: null, d: 0 }, e: [{ f: null }] }, { b: { d: 0 }, e: [{}] }],
  ['a null that says something', { merchants: null, logo: null }, { merchants: null }],
  ['no answer', null, undefined],
  ['an empty text', [''], ['']],
])('null becomes missing: %s', (_name, sent, kept) => {
  expect(withoutNulls(sent, ['merchants'])).toEqual(kept);
});

test('a record has the lists and texts that it promises, down to the last record', async () => {
  // The first stop lacks its name and fees, which are filled in; its note has no reader and passes
  // through untouched.
  const sent = { stops: [{ note: 'Ring twice' }, { name: 'Dock', fees: [2] }] };
  expect(await answerOf(answer(sent), route)).toEqual({
    stops: [
      { name: '', fees: [], note: 'Ring twice' },
      { name: 'Dock', fees: [2] },
    ],
  });
  // The same missing body fails for a record, as below.
  expect(await answerOf(answer(undefined), inField('stops', listOf(stop)))).toEqual([]);
});

test.each([
  ['an empty body', undefined, route],
  ['a text', 'paid', route],
  ['a list', [], route],
  ['a record in place of a list', {}, listOf(stop)],
  ['a record in place of a text', { stops: [{ name: {} }] }, route],
])('%s in place of what is due is a failure', async (_name, sent, read) => {
  await expect(answerOf(answer(sent), read as typeof route)).rejects.toThrow('The answer has no');
});
