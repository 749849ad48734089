/*
 * Fires the gift flow's events by hand and checks what the screen does with them, with spies in
 * place of the phone's link functions.
 */
import { NavigationContext } from '@react-navigation/native';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as engagement from '@/platform/engagement';
import { GiftFlowView } from '@/platform/giftFlow';
import * as linking from '@/platform/linking';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { startTestStore } from '@/testing/testStore';
import { NiftGiftCard } from './NiftGiftCard';

test('a chosen gift is reported, and only a link that the phone can open is opened', async () => {
  const app = await startTestStore();
  const goBack = jest.fn();
  const logged = jest.spyOn(engagement, 'logCustomEvent');
  const opened = jest.spyOn(linking, 'openURL').mockResolvedValue();
  // Plays a phone that can open `https` links and nothing else.
  jest.spyOn(linking, 'canOpenURL').mockImplementation(async (url) => url.startsWith('https'));
  renderWithWrappers(
    <NavigationContext value={{ goBack, isFocused: () => true, addListener: () => jest.fn() } as never}>
      <NiftGiftCard />
    </NavigationContext>,
    app,
  );
  const flow = screen.UNSAFE_getByType(GiftFlowView);

  fireEvent(flow, 'giftSelected');
  expect(logged).toHaveBeenCalledWith('nift_processed');
  // The screen closes even for a link that can't be opened.
  fireEvent(flow, 'link', 'unknown-app://gift');
  expect(goBack).toHaveBeenCalledTimes(1);
  fireEvent(flow, 'link', 'https://gifts.example/redeem');
  // The link is opened only after a promise settles, hence the wait. Comparing all calls also
  // proves that the earlier `unknown-app` link was never opened.
  await waitFor(() => expect(opened.mock.calls).toEqual([['https://gifts.example/redeem']]));
  await app.stop();
});
