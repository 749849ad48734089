/*
 * Checks which address openStoreAppUrl picks and when it shows the alert instead, with linking and
 * dialogs mocked so that no real app is opened.
 */
import { showAlert } from '@/platform/dialogs';
import { canOpenURL, openURL } from '@/platform/linking';
import { openStoreAppUrl } from './openStoreAppUrl';

jest.mock('@/platform/linking');
jest.mock('@/platform/dialogs');

const store = { name: 'Pine', website: 'https://pine.example', affiliate_link: 'https://link.example' };

// Clearing the mocks forgets their calls but keeps their return values, so `canOpenURL` is set to
// true again; otherwise a false from one case would carry over to the next.
beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(canOpenURL).mockResolvedValue(true);
});

// The cases go down the order of preference. In the last one the empty ad link is skipped and the
// store's affiliate link is used.
test.each([
  [
    { storeProductUrl: 'https://pine.example/lamp', ampUrl: 'https://ad.example' },
    'https://pine.example/lamp',
  ],
  [{ ampUrl: 'https://ad.example' }, 'https://ad.example'],
  [{ ampUrl: '' }, 'https://link.example'],
])('with %j the store opens at %s', async (links, address) => {
  await openStoreAppUrl({ store, ...links });
  expect(openURL).toHaveBeenCalledWith(address);
  expect(showAlert).not.toHaveBeenCalled();
});

// The second case leaves `canOpenURL` at true, which shows that the scheme alone is enough to
// refuse the `tel:` address.
test.each([
  ['the phone can’t open it', 'https://pine.example/lamp', false],
  ['it is no web address', 'tel:5550100', true],
])('the shopper is told when %s', async (_, storeProductUrl, canOpen) => {
  jest.mocked(canOpenURL).mockResolvedValue(canOpen);
  await openStoreAppUrl({ store, storeProductUrl });
  expect(openURL).not.toHaveBeenCalled();
  expect(showAlert).toHaveBeenCalledWith(
    'Error',
    'Unable to open Pine app. Please install the Pine app or visit https://pine.example',
    [{ text: 'OK' }],
  );
});
