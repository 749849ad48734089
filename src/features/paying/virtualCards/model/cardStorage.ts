import { storedFlag, storedText } from '@/core/storage/storedText';

/** What the card tab remembers on the phone. */

/** The last decision about the card tab, so that it doesn't come late at the next start. */
export const [getShouldShowVCTab, setShouldShowVCTab] = storedFlag('showVCTab', 'phone');
export const [getHasVisitedVCTab, setHasVisitedVCTab] = storedFlag('hasVisitedVCTab', 'phone');

export const REPORT_FRAUD_1_SEL_PROBLEM = 'REPORT_FRAUD/SELECT_A_PROBLEM';
export const REPORT_FRAUD_2_TELL_US_MORE = 'REPORT_FRAUD/TELL_US_MORE';
export const REPORT_FRAUD_3_OTHER_ACCESS = 'REPORT_FRAUD/OTHER_ACCESS';
export const REPORT_FRAUD_4_VC_DOWN = 'REPORT_FRAUD/VC_WRITTEN_DOWN';
export const REPORT_FRAUD_5_IN_STORE = 'REPORT_FRAUD/IN_STORE';

const removers: (() => Promise<void>)[] = [];

/** The answers of a report that is being made. */
function answer(key: string) {
  const [get, set, remove] = storedText(key);
  removers.push(remove);
  return [async () => (await get()) ?? '', set] as const;
}

export const [getReportFraudVCSelectAProblemAsyncStore, saveReportFraudVCSelectAProblemAsyncStore] =
  answer(REPORT_FRAUD_1_SEL_PROBLEM);
export const [getReportFraudVCTellUsMoreAsyncStore, saveReportFraudVCTellUsMoreAsyncStore] =
  answer(REPORT_FRAUD_2_TELL_US_MORE);
export const [getReportFraudVCOtherAccessAsyncStore, saveReportFraudVCOtherAccessAsyncStore] =
  answer(REPORT_FRAUD_3_OTHER_ACCESS);
export const [getReportFraudVCWrittenDownDetailsAsyncStore, saveReportFraudVCWrittenDownDetailsAsyncStore] =
  answer(REPORT_FRAUD_4_VC_DOWN);
export const [getReportFraudVCUsedInStoreAsyncStore, saveReportFraudVCUsedInStoreAsyncStore] =
  answer(REPORT_FRAUD_5_IN_STORE);

export async function clearReportFraudVCAsyncStore(): Promise<void> {
  await Promise.all(removers.map((remove) => remove()));
}
