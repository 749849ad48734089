/*
 * Runs the hook against a test store and watches the HTTP client's post, first signed out and then
 * signed in.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import * as client from '@/core/http/client';
import { phones, startTestStore } from '@/testing/testStore';
import { useSendIRClickIDQueryRequest } from './clickId';

test('the click that brought the shopper is told once somebody is signed in', async () => {
  const app = await startTestStore();
  const post = jest.spyOn(client, 'post');
  // The store's provider is enough, since the hook hands its own query client to useQuery.
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={app.store}>{children}</Provider>
  );
  const { result } = renderHook(() => useSendIRClickIDQueryRequest('a/1'), { wrapper });
  // Other requests may be posted too, so only the tracking paths are counted.
  const told = () => post.mock.calls.map(([path]) => path).filter((path) => path.includes('impact'));
  expect(told()).toEqual([]);

  await act(() => app.signIn(phones.ava));
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  // The slash in "a/1" has to arrive as "%2F", or it would split the path.
  expect(told()).toEqual(['/v3/tracking/impact/on-demand-click/a%2F1']);
  await app.stop();
});
