/*
 * Keeps small facts about the card tab and the draft of a fraud report as strings on the phone.
 * Two helpers each turn a key into a pair of reader and writer, which are exported under names of
 * their own. A flag that was never written reads as false, and an unanswered question as an empty
 * string, so callers can't tell “not set” from those values.
 */
import { getItem, removeItem, setItem } from '@/platform/storage';

/** What the card tab remembers on the phone. */

const flag = (key: string) =>
  [
    async (): Promise<boolean> => (await getItem(key)) === 'true',
    (isOn: boolean): Promise<void> => setItem(key, String(isOn)),
  ] as const;

/** The last decision about the card tab, so that it doesn't come late at the next start. */
export const [getShouldShowVCTab, setShouldShowVCTab] = flag('showVCTab');
export const [getHasVisitedVCTab, setHasVisitedVCTab] = flag('hasVisitedVCTab');

/**
 * Both the pairs below and the clearing use these keys. Changing one leaves a stored draft behind
 * under the old key.
 */
export const REPORT_FRAUD_1_SEL_PROBLEM = 'REPORT_FRAUD/SELECT_A_PROBLEM';
export const REPORT_FRAUD_2_TELL_US_MORE = 'REPORT_FRAUD/TELL_US_MORE';
export const REPORT_FRAUD_3_OTHER_ACCESS = 'REPORT_FRAUD/OTHER_ACCESS';
export const REPORT_FRAUD_4_VC_DOWN = 'REPORT_FRAUD/VC_WRITTEN_DOWN';
export const REPORT_FRAUD_5_IN_STORE = 'REPORT_FRAUD/IN_STORE';

/** The answers of a report that is being made. */
const answer = (key: string) =>
  [
    async (): Promise<string> => (await getItem(key)) ?? '',
    (text: string): Promise<void> => setItem(key, text),
  ] as const;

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

/**
 * Removes the answers one after another and leaves the tab's flags alone. If one removal fails,
 * the later ones are not tried. The keys are listed by hand, so a new question needs its line
 * here.
 */
export async function clearReportFraudVCAsyncStore(): Promise<void> {
  await removeItem(REPORT_FRAUD_1_SEL_PROBLEM);
  await removeItem(REPORT_FRAUD_2_TELL_US_MORE);
  await removeItem(REPORT_FRAUD_3_OTHER_ACCESS);
  await removeItem(REPORT_FRAUD_4_VC_DOWN);
  await removeItem(REPORT_FRAUD_5_IN_STORE);
}
