/*
 * Checks how links travel from the mocked linking module through `initSdk` to the listeners of
 * `onDeepLink`. The test keeps the callback given to `onURL`, so that it can play a later link
 * itself.
 */
import { initSdk, onDeepLink } from './attribution';
import { getInitialURL, onURL } from './linking';

jest.mock('./linking', () => ({ getInitialURL: jest.fn(), onURL: jest.fn() }));

const options = {
  devKey: '',
  isDebug: false,
  onInstallConversionDataListener: true,
  onDeepLinkListener: true,
  timeToWaitForATTUserAuthorization: 10,
};

it('passes on the address that started the app and each later one, once', async () => {
  let open = (_url: string) => {};
  jest.mocked(getInitialURL).mockResolvedValue('vrpl://your-card');
  jest.mocked(onURL).mockImplementation((callback) => {
    open = callback;
    return () => undefined;
  });
  const heard: (string | undefined)[] = [];
  // Registered first, so the next listener hears anything only if this one's error is caught.
  onDeepLink(() => {
    throw new Error('A listener that fails');
  });
  onDeepLink(({ data }) => heard.push(data.deep_link_value));
  const remove = onDeepLink(({ data }) => heard.push(`removed ${data.deep_link_value}`));
  remove();
  expect(heard).toEqual([]);

  await initSdk(options);
  // The second call returns early because listening has begun; otherwise the start address would
  // be heard twice.
  await initSdk(options);
  open('vrpl://rewards');
  expect(heard).toEqual(['vrpl://your-card', 'vrpl://rewards']);
});
