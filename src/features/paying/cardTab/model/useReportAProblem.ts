/*
 * Logs the press, then opens the report with the card's tokens. The report looks up an empty
 * `vcToken` again when it is sent.
 */
import { useNavigation } from '@react-navigation/native';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useCardTokens } from './useCardTokens';

/** The press of every "Report a problem" row. */
export function useReportAProblem(): () => void {
  const navigation = useNavigation();
  const tokens = useCardTokens();
  return () => {
    GAEventCatalog.InStore.VirtualCard.ReportFraudClick();
    navigation.navigate('ReportFraudStepOne', tokens);
  };
}
