import { act, renderHook } from '@testing-library/react-native';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useWebViewErrorHandler } from './useWebViewErrorHandler';
import { categorizeError } from './webViewErrorHelpers';

test.each([
  [-1009, '', 'network'],
  [-1005, 'ERR_CERT_INVALID', 'network'],
  [-1202, '', 'security'],
  [-6, 'net::ERR_CERT_DATE_INVALID', 'security'],
  [-6, '', 'unknown'],
  ['503 busy', '', 'server'],
  [404, '', 'content'],
  ['lost', '', 'unknown'],
  [600, '', 'unknown'],
] as const)('the error %s %s is one of: %s', (code, domain, category) => {
  expect(categorizeError(code, domain)).toBe(category);
});

const lost = {
  code: -1005,
  domain: 'NSURLErrorDomain',
  description: 'lost',
  url: 'https://store.example.com',
};

describe('the errors of a page', () => {
  const reload = jest.fn();
  const logged = () => jest.mocked(GAEventCatalog.WebView.ErrorShown).mock.calls.map(([error]) => error);
  const start = (page: { reload: () => void } | null = { reload }) =>
    renderHook(() => useWebViewErrorHandler({ webViewRef: { current: page }, autoReloadCodes: [-1005] }))
      .result;

  beforeEach(() => {
    jest.useFakeTimers();
    reload.mockClear();
    jest.spyOn(GAEventCatalog.WebView, 'ErrorShown').mockClear().mockReturnValue(undefined);
  });
  afterEach(() => jest.useRealTimers());

  test('a lost connection is tried once more by itself, and shown when that fails, too', () => {
    const page = start();
    act(() => page.current.onError(lost));
    expect(page.current).toMatchObject({ isAttemptingReload: true, hasError: false });
    act(() => void jest.advanceTimersByTime(1000));
    expect(reload).toHaveBeenCalledTimes(1);
    act(() => page.current.onError({ ...lost, description: 'again' }));
    expect(page.current).toMatchObject({ isAttemptingReload: false, errorInfo: { description: 'lost' } });
    expect(logged()).toEqual([expect.objectContaining({ errorCode: -1005, errorCategory: 'network' })]);
  });

  test('a page that has loaded after all leaves nothing behind for the next error', () => {
    const page = start();
    act(() => page.current.onError(lost));
    act(() => page.current.clearError());
    act(() => page.current.onHttpError({ statusCode: 503, url: lost.url }));
    expect(page.current.errorInfo).toMatchObject({
      code: 503,
      category: 'server',
      description: 'HTTP Error 503',
    });
    act(() => page.current.onHttpError({ statusCode: 404, url: lost.url }));
    expect(logged()).toHaveLength(1);
    act(() => page.current.reload());
    expect(page.current.hasError).toBe(false);
    act(() => page.current.onError({ ...lost, code: -6 }));
    expect(logged()).toHaveLength(2);
  });

  test('without a page there is nothing to load anew', () => {
    const page = start(null);
    act(() => page.current.onError(lost));
    expect(page.current.hasError).toBe(true);
  });
});
