/*
 * Runs the shared screen check for the group 'elsewhere', then navigates to `Security` by its bare
 * name from a signed-in and a signed-out start.
 */
import { act, waitFor } from '@testing-library/react-native';
import { page, settle, start, testEveryScreen } from '@/testing/everyScreen';
import { NavigationService } from './service';

testEveryScreen('elsewhere');

test('a bare name opens a screen of a tab that was never shown, with that tab’s first screen below', async () => {
  await start('ProtectedMainStack');
  await act(async () => NavigationService.navigate({ routeName: 'Security' }));
  await waitFor(() => expect(page()).toBe('Security'));
  // Had `Security` been opened as its stack's initial screen, no `Menu` would lie below it.
  act(() => NavigationService.goBack());
  expect(page()).toBe('Menu');
  await settle();
});

test('a signed-in screen stays shut for whoever is signed out', async () => {
  await start('AuthNav');
  await act(async () => NavigationService.navigate({ routeName: 'Security' }));
  await settle();
  expect(page()).toBe('Landing');
});
