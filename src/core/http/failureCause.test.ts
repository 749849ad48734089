/*
 * Checks how errors are sorted into causes, and that the latest cause is kept in module state.
 */
import { AxiosError, type AxiosResponse, CanceledError } from 'axios';
import { causeOf, latestFailureCause, noteFailure } from './failureCause';

const answered = (status: number) =>
  new AxiosError('Request failed', undefined, undefined, undefined, { status } as AxiosResponse);

test.each([
  ['no answer', 'line', new AxiosError('Network Error')],
  ['a 500', 'service', answered(500)],
  ['a gateway’s 504', 'service', answered(504)],
  ['a refusal', 'other', answered(499)],
  ['a fault of the app', 'other', new TypeError('undefined is not a function')],
])('%s is put down to "%s"', (_, cause, error) => {
  expect(causeOf(error)).toBe(cause);
});

test('a request that the app called off says nothing about the line', () => {
  noteFailure(answered(503));
  // A cancellation is an axios error without a response, so `causeOf` alone would call it "line";
  // `noteFailure` returns before that and the 503 stands.
  noteFailure(new CanceledError());
  expect(latestFailureCause()).toBe('service');
});
