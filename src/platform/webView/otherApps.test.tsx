/*
 * Hands the web view's load handler one address at a time and checks both outcomes: its answer,
 * which is true if the view loads the address itself, and whether `openURL` was called.
 */
import { View } from 'react-native';
import { render, waitFor } from '@testing-library/react-native';
import { openURL } from '../linking';
import { WebView } from '../webView';

jest.mock('../linking', () => ({
  canOpenURL: jest.fn(() => Promise.resolve(true)),
  openURL: jest.fn(() => Promise.resolve()),
}));
// This forgets earlier calls but keeps the mocked answers above; without it, the check for no call
// would see those of the tests before.
beforeEach(() => jest.clearAllMocks());

type Ask = (request: { url: string; isTopFrame?: boolean }) => boolean;

/** The phone's web view, as a page sees it. */
function start(mayOpenApp?: (url: string) => boolean): Ask {
  const drawn = render(<WebView source={{ uri: 'https://store.example.com' }} mayOpenApp={mayOpenApp} />);
  return drawn.UNSAFE_getByType(View).props.onShouldStartLoadWithRequest;
}

test.each([
  ['iOS', { isTopFrame: true }],
  ['Android, which leaves out who asks', {}],
])('another app is opened for the page, in its place, on %s', async (_, frame) => {
  expect(start()({ url: 'bank://confirm', ...frame })).toBe(false);
  await waitFor(() => expect(openURL).toHaveBeenCalledWith('bank://confirm'));
});

test.each([
  ['a frame of the page', 'bank://confirm', false, undefined],
  ['a page that may not', 'vrpl://purchase-request?amount=50000', true, () => false],
])('%s leads to no other app', async (_, url, isTopFrame, mayOpenApp) => {
  expect(start(mayOpenApp)({ url, isTopFrame })).toBe(false);
  // `canOpenURL` answers by promise, so another app could be opened after the handler has
  // returned. Without this turn the check could pass too early.
  await new Promise(process.nextTick);
  expect(openURL).not.toHaveBeenCalled();
});

test.each(['https://store.example.com/cart', 'about:srcdoc'])('%s is the web view’s own', (url) => {
  expect(start()({ url, isTopFrame: false })).toBe(true);
});
