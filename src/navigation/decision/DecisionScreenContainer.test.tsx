import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { getLocales } from '@/platform/device';
import { i18n } from '@/core/i18n/i18n';
import { createStore } from '@/core/store/store';
import { DecisionScreenContainer } from './DecisionScreenContainer';

const mockLanguages: string[] = [];
jest.mock('@/platform/device', () => ({
  ...jest.requireActual('@/platform/device'),
  getLocales: jest.fn(() => [{ languageTag: 'de-DE', languageCode: 'de', countryCode: 'DE' }]),
}));
jest.mock('../root/AppRoot', () => ({ AppRoot: () => mockApp() }));
function mockApp() {
  mockLanguages.push(i18n.locale);
  return <Text>The app</Text>;
}

test('a phone whose language the country doesn’t have starts in the country’s, from the first drawing on', async () => {
  render(
    <Provider store={createStore()}>
      <DecisionScreenContainer />
    </Provider>,
  );
  await screen.findByText('The app');
  expect(getLocales).toHaveBeenCalled();
  expect(new Set(mockLanguages)).toEqual(new Set(['en-US']));
});
