/*
 * Checks by a real locale change that the key from `useAppLanguage` replaces a screen that is
 * already drawn.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { updateLocaleManually } from './applyLocale';
import { i18n } from './i18n';
import { useAppLanguage } from './useAppLanguage';

const Title = () => <Text>{i18n.t('cancel')}</Text>;
/**
 * From "en" to "fr" the key changes, so React mounts a new Title.
 */
const Root = () => <Title key={useAppLanguage()} />;

test('a screen that is open while the language changes speaks the new one', async () => {
  render(<Root />);
  expect(screen.getByText('Cancel')).toBeTruthy();
  await act(() => updateLocaleManually('CA', 'fr-CA'));
  expect(screen.getByText('Annuler')).toBeTruthy();
});
