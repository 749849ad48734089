/*
 * Checks what the extension's preferences hold after signing in and out, how a rate's text is
 * normalised, and that a failing store is reported rather than thrown. Values are read back
 * through the same manager that writes them, always as strings.
 */
import { renderHook } from '@testing-library/react-native';
import * as reports from '@/platform/crashReporting';
import * as extensionStore from '@/platform/extensionStore';
import { ExtensionAppGroupManager, initializeExtension } from './extensionPreferences';
import { useUpdateExtensionSplitRate } from './useUpdateExtensionSplitRate';

/**
 * They can be taken off the object because they are closures and don't use "this".
 */
const { getUserId, getSplitAmount, getIsExtensionEnabled, getIsCouponEnabled } = ExtensionAppGroupManager;
const readAll = () => Promise.all([getUserId(), getIsExtensionEnabled(), getIsCouponEnabled()]);

test('the extension works for a shopper who is signed in, and forgets them afterwards', async () => {
  await initializeExtension('42');
  expect(await readAll()).toEqual(['42', 'true', 'true']);
  await initializeExtension('');
  expect(await readAll()).toEqual(['', 'false', 'false']);
});

// parseFloat reads the leading number and String drops trailing zeros, so "1.50" becomes "1.5".
// Text without a number gives NaN and falls back to "1.0".
test.each([
  ['1.50', '1.5'],
  ['1.0', '1'],
  ['2.25% off', '2.25'],
  ['none', '1.0'],
])('a rate of "%s" is written as "%s"', async (rate, written) => {
  renderHook(() => useUpdateExtensionSplitRate({ display_split_rate: rate }));
  expect(await getSplitAmount()).toBe(written);
});

test('a store that can’t be reached is reported, and stops nobody', async () => {
  jest.spyOn(extensionStore, 'setPreference').mockRejectedValue(new Error('missing'));
  const report = jest.spyOn(reports, 'captureException').mockReturnValue();
  await expect(ExtensionAppGroupManager.setUserId('42')).resolves.toBeUndefined();
  // The first report wraps the cause, whose own "Error: missing" ends the message.
  expect(String(report.mock.calls[0][0])).toContain(
    'Error saving preference for "USER_ID" with value "42": Error: missing',
  );
});
