/*
 * Sets the sandbox stage and the US for one configured phone number; for others it passes
 * undefined as test stage and leaves the country alone.
 */
import { buildSettings } from '@/core/config/buildSettings';
import { ConfigMap } from '@/core/config/configMap';
import { CountryCode } from '@/core/config/countryCode';
import { Stage } from '@/core/config/stage';

/** The test number's account lives on the sandbox stage. */
export async function chooseStageFor(phone: string): Promise<void> {
  const isTestAccount = !!phone && phone === buildSettings.SANDBOX_TEST_PHONE;
  await ConfigMap.setTestStage(isTestAccount ? Stage.SANDBOX : undefined);
  if (isTestAccount) await ConfigMap.setCurrent(CountryCode.US);
}
