import { buildSettings } from '@/core/config/buildSettings';
import { ConfigMap } from '@/core/config/configMap';
import { CountryCode } from '@/core/config/countryCode';
import { Stage } from '@/core/config/stage';
import { getUsername } from '@/core/storage/appStorage';
import { isSessionKept } from './session/storedSession';

/** The test number's account lives on the sandbox stage. */
export async function chooseStageFor(phone: string): Promise<void> {
  const isTestAccount = !!phone && phone === buildSettings.SANDBOX_TEST_PHONE;
  await ConfigMap.setTestStage(isTestAccount ? Stage.SANDBOX : undefined);
  if (isTestAccount) await ConfigMap.setCurrent(CountryCode.US);
}

/** A restart of the app doesn't end the test account's session, which only its own stage knows. */
export async function keepStageOfSession(): Promise<void> {
  if (!buildSettings.SANDBOX_TEST_PHONE || !(await isSessionKept())) return;
  await chooseStageFor((await getUsername()) ?? '');
}
