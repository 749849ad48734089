import { act, screen, waitFor } from '@testing-library/react-native';
import { multiRemove } from '@/platform/storage';
import { Cookie } from '@/core/http/cookie';
import { i18n } from '@/core/i18n/i18n';
import { setDefaultCountry, setGuestAccessToken } from '@/core/storage/appStorage';
import { AuthV5Stack } from '@/features/shopper/auth/AuthV5Stack';
import { isFrontDoorOpen, keepPress, openFrontDoor } from '@/features/shopper/auth/model/frontDoor';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { startTestStore } from '@/testing/testStore';
import { chooseCountry, DECIDE } from '../decision/decideCountry';
import { countryOfFrontDoor } from './countryOfFrontDoor';

jest.mock('@/platform/network');

const at = (address: string) => countryOfFrontDoor(new URL(address, 'https://shop'));

describe('the front door', () => {
  beforeEach(async () => {
    await multiRemove(['guest_access_token', 'cookies', 'app_language']);
    chooseCountry('CA');
  });

  it.each([
    ['/', 'CA'],
    ['/welcome', 'CA'],
    ['/?utm_source=letter', 'CA'],
    ['/?link=https%3A%2F%2Fshop%2Forders', undefined],
    ['/orders', undefined],
    ['/sign-in', undefined],
  ])('at %s stands for %s', async (address, country) => {
    expect(await at(address)).toBe(country);
  });

  it('stays away where there could be a session, or the country has to be chosen', async () => {
    await setGuestAccessToken('token');
    expect(await at('/')).toBeUndefined();
    await setGuestAccessToken('');
    await Cookie.setCookies('refresh_token=abc;');
    expect(await at('/')).toBeUndefined();
    await Cookie.clearAll();
    chooseCountry(DECIDE);
    expect(await at('/')).toBeUndefined();
  });

  it('speaks the country’s language', async () => {
    await setDefaultCountry('CA');
    await at('/');
    expect(i18n.locale).toBe('en-CA');
  });
});

test('a press on the front door is carried out once, by the screen behind it', async () => {
  const app = await startTestStore();
  await app.chooseCountry('US');
  openFrontDoor();
  keepPress('getStarted');
  const { navigation } = renderWithWrappers(<AuthV5Stack />, app);
  const route = () => (navigation.getCurrentRoute() as { name: string } | undefined)?.name;
  await waitFor(() => expect(route()).toBe('VerifyPhone'));
  await waitFor(() => expect(isFrontDoorOpen()).toBe(false));

  act(() => navigation.goBack());
  expect(await screen.findByText('Get started')).toBeTruthy();
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(route()).toBe('Landing');
  await app.stop();
});
