/*
 * Checks through a rendered web view which address it shows once its page has ended, and whether
 * the view itself was replaced. `open` returns handles that play the phone's part: `goTo` reports
 * a navigation, `end` a page that died, and `give` passes another source. Call `watchView` before
 * `end`, because it holds on to the view of that moment.
 */
import { View } from 'react-native';
import { act, render } from '@testing-library/react-native';
import { WebView, type WebViewProps } from '../webView';

const STORE = 'https://store.example.com/';
const CART = 'https://store.example.com/cart';

function open(props: Partial<WebViewProps> = {}) {
  const drawn = render(<WebView source={{ uri: STORE }} {...props} />);
  // Looked up on each call: a reopened page sits in a new view, which an earlier lookup wouldn't
  // find.
  const page = () => drawn.UNSAFE_getByType(View).props;
  return {
    page,
    goTo: (url: string) => act(() => page().onNavigationStateChange({ url })),
    end: () => act(() => page().onContentProcessDidTerminate()),
    give: (source: WebViewProps['source']) => drawn.rerender(<WebView source={source} {...props} />),
    /** A view that was taken away can't be asked for anything. */
    watchView: () => {
      const view = drawn.UNSAFE_getByType(View);
      return () => {
        try {
          // Reading the props of an unmounted test instance throws, and that is how a replaced
          // view shows.
          return Boolean(view.props);
        } catch {
          return false;
        }
      };
    },
  };
}

test('a page that the phone has ended opens again where it was, in a new view', () => {
  const mayLoad = jest.fn(() => false);
  const { page, goTo, end, watchView } = open({ onShouldStartLoad: mayLoad });
  const isOldThere = watchView();
  goTo(CART);
  expect([page().source, isOldThere()]).toEqual([{ uri: STORE }, true]);
  end();
  expect([page().source, isOldThere()]).toEqual([{ uri: CART }, false]);
  // `mayLoad` refuses everything, yet the reopened address gets through. Other addresses still
  // meet the refusal.
  expect(page().onShouldStartLoadWithRequest({ url: CART })).toBe(true);
  expect(page().onShouldStartLoadWithRequest({ url: STORE })).toBe(false);
});

test('a document that a page has made itself gives way to the page', () => {
  const { page, goTo, end } = open();
  goTo(CART);
  // Only http and https addresses are remembered, so CART stays the last one.
  goTo('blob:https://store.example.com/4f1c');
  end();
  expect(page().source).toEqual({ uri: CART });
});

test('Android ends pages by another name', () => {
  const { page, goTo } = open();
  goTo(CART);
  act(() => page().onRenderProcessGone());
  expect(page().source).toEqual({ uri: CART });
});

test('a page that ends again at once isn’t opened for ever', () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  const { end, watchView } = open();
  const isThereAfter = (ms: number) => {
    const isThere = watchView();
    now.mockReturnValue(ms);
    end();
    return isThere();
  };
  // At 0 the page reopens, since the last reopening counts as -Infinity. At 2,000 too little time
  // has passed (the limit is 10,000), so the view stays. At 60,000 it reopens again.
  expect([0, 2_000, 60_000].map(isThereAfter)).toEqual([false, true, false]);
  now.mockRestore();
});

test('another address of the caller takes the place of the one that was open', () => {
  const { page, goTo, end, give } = open();
  goTo(CART);
  end();
  give({ uri: 'https://other.example.com/' });
  expect(page().source).toEqual({ uri: 'https://other.example.com/' });
  // CART doesn't come back: a changed address resets the page, and the remembered one is read only
  // when a page ends.
  give({ uri: STORE });
  expect(page().source).toEqual({ uri: STORE });
});

test('a page made of HTML begins anew', () => {
  const source = { html: '<p>Terms</p>' };
  const { page, goTo, end, watchView } = open({ source });
  const isOldThere = watchView();
  goTo('about:blank');
  end();
  expect([page().source, isOldThere()]).toEqual([source, false]);
});

test('a caller who has another way to go on is told instead', () => {
  const onEnded = jest.fn();
  const { end, watchView } = open({ onEnded });
  const isOldThere = watchView();
  end();
  expect([onEnded.mock.calls.length, isOldThere()]).toEqual([1, true]);
});
