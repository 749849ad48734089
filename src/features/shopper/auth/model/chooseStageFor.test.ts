/*
 * Checks that a restart returns to the sandbox stage only when the kept username is the test
 * number and a token is stored.
 */
import { buildSettings } from '@/core/config/buildSettings';
import { ConfigMap } from '@/core/config/configMap';
import { Stage } from '@/core/config/stage';
import { setAccessToken, setUsername } from '@/core/storage/appStorage';
import { keepStageOfSession } from './chooseStageFor';

const testPhone = '+12025550100';

// Has to be set before the cases run, since keepStageOfSession returns at once without a test
// number.
buildSettings.SANDBOX_TEST_PHONE = testPhone;

// The stage is shared by all cases, so each one must give it back.
afterEach(() => ConfigMap.setTestStage());

test.each([
  ['the test account, signed in', testPhone, 'token', true],
  ['the test account, signed out', testPhone, '', false],
  ['anybody else', '+12025550199', 'token', false],
])('a restart with %s', async (_who, phone, token, isSandbox) => {
  await setUsername(phone);
  await setAccessToken(token);
  await keepStageOfSession();
  expect(ConfigMap.getCurrent() === ConfigMap.getFor('US', Stage.SANDBOX)).toBe(isSandbox);
});
