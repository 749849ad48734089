/*
 * Submits the change-of-email form through its field, as the keyboard would, with a started test
 * store behind it, and counts the analytics events that come of it.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { startTestStore } from '@/testing/testStore';
import { ChangeEmailForm } from './ChangeEmailForm';

it('logs a new address that is sent, and no mistyped one', async () => {
  const app = await startTestStore();
  const logged = jest.spyOn(GAEventCatalog.Login, 'OTPEmailEditModalPressed');
  renderWithWrappers(<ChangeEmailForm onChanged={jest.fn()} />, app);
  const field = screen.getByLabelText(i18n.t('otpView.changeEmail.label'));
  // "jo@" has no domain, so a single event for the two submits means that one was held back.
  for (const email of ['jo@', 'jo@example.com']) {
    fireEvent.changeText(field, email);
    fireEvent(field, 'submitEditing');
  }
  expect(logged).toHaveBeenCalledTimes(1);
  // No sign-in is under way, so the back end refuses.
  await screen.findByText(i18n.t('otpView.changeEmail.error'), { includeHiddenElements: true });
  // Comes after the wait for the refusal, so the request has been answered before the store is
  // stopped.
  await app.stop();
});
