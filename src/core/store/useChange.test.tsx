/*
 * Checks what a screen can rely on when it changes something on the server through `useChange`:
 * one sending per key, no late sending after being offline, silence after a sign-out, and reports
 * of unexpected errors. The tests use the app's real `queryClient`, so its defaults are tested
 * along with the hook. Because that client and the online state are shared, both are reset after
 * each test.
 */
import type { ReactNode } from 'react';
import { onlineManager, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import * as crashReporting from '@/platform/crashReporting';
import { LOGOUT_REASON } from '@/core/store/logoutReason';
import { queryClient } from './queryClient';
import { endSession } from './signOut';
import { useChange } from './useChange';

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const reported = jest.spyOn(crashReporting, 'captureException');
const noLine = () => Promise.reject(new AxiosError('Network Error'));

/** A call that is answered when the test says so. */
function slowCall() {
  // The executor of a promise runs at once, so `answer` is already the real `resolve` when it is
  // returned. The empty function only satisfies the compiler until then.
  let answer: (text: string) => void = () => undefined;
  const answered = new Promise<string>((resolve) => (answer = resolve));
  // All calls get the same promise, so a single answer settles every one of them.
  return { send: jest.fn(() => answered), answer };
}

afterEach(() => {
  onlineManager.setOnline(true);
  queryClient.clear();
  reported.mockClear();
});

test('two presses send once, also from two screens with one key; another key goes its own way', async () => {
  const { send, answer } = slowCall();
  const open = (id: number) => renderHook(() => useChange(send, { key: ['pay', id] }), { wrapper }).result;
  const [here, there, other] = [open(1), open(1), open(2)];
  // Two presses on the first screen, one on the second with the same key, and one with another
  // key.
  const presses = [here, here, there, other].map((hook) => hook.current.mutate());
  // The second screen shows the change as pending although its own press sent nothing.
  await waitFor(() => expect(there.current.isPending).toBe(true));
  answer('paid');
  // Only the press that sends gets the answer; the two repeats under key 1 resolve to undefined.
  // With one sending for key 1 and one for key 2, `send` is called twice.
  expect(await act(() => Promise.all(presses))).toEqual(['paid', undefined, undefined, 'paid']);
  expect(send).toHaveBeenCalledTimes(2);
  await waitFor(() => expect(there.current.isPending).toBe(false));
});

test('offline, a change fails at once and is not sent when the line returns', async () => {
  onlineManager.setOnline(false);
  const send = jest.fn(noLine);
  const onError = jest.fn();
  const { result } = renderHook(() => useChange(send, { onError }), { wrapper });
  void result.current.mutate();
  await waitFor(() => expect(result.current.error).toBeTruthy());
  onlineManager.setOnline(true);
  // A change that had been paused offline would be sent here. The count stays at one, which is the
  // attempt that failed at once.
  await act(() => queryClient.resumePausedMutations());
  expect(send).toHaveBeenCalledTimes(1);
  expect(onError).toHaveBeenCalledTimes(1);
  expect(reported).not.toHaveBeenCalled();
});

test('offline, a query fails', async () => {
  onlineManager.setOnline(false);
  // With no delay, a retry that the client's defaults allow doesn't hold up the test.
  const { result } = renderHook(() => useQuery({ queryKey: ['a'], queryFn: noLine, retryDelay: 0 }), {
    wrapper,
  });
  await waitFor(() => expect(result.current.isError).toBe(true));
});

test('an answer that comes after the sign-out reaches nobody', async () => {
  const { send, answer } = slowCall();
  const onSuccess = jest.fn();
  const { result } = renderHook(() => useChange(send, { onSuccess }), { wrapper });
  const press = result.current.mutate();
  // `keepTokens` ends the session before the storage and cookies are touched, but
  // `forgetServerData` has already run by then.
  await act(() => endSession(jest.fn(), { reason: LOGOUT_REASON.SYSTEM, keepTokens: true }));
  answer('saved');
  expect(await act(() => press)).toBeUndefined();
  expect(onSuccess).not.toHaveBeenCalled();
});

test('a callback that throws is reported, and the change has succeeded all the same', async () => {
  const fault = new TypeError('A fault of ours');
  const onError = jest.fn();
  const onSuccess = () => {
    throw fault;
  };
  const { result } = renderHook(() => useChange(async () => 'saved', { onSuccess, onError }), { wrapper });
  expect(await act(() => result.current.mutate())).toBe('saved');
  expect(onError).not.toHaveBeenCalled();
  expect(reported).toHaveBeenCalledWith(fault);
});

test('what a query or a change throws and is no HTTP answer is reported', async () => {
  const fault = new TypeError('A fault of ours');
  const fail = () => Promise.reject(fault);
  // `prefetchQuery` doesn't reject when the query fails, so the fault can be seen only through the
  // query cache's `onError`.
  await queryClient.prefetchQuery({ queryKey: ['b'], queryFn: fail, retry: false });
  const { result } = renderHook(() => useChange(fail), { wrapper });
  await act(() => result.current.mutate());
  // The first report comes from the query, the second from the change: one each, with no doubles.
  expect(reported.mock.calls).toEqual([[fault], [fault]]);
});
