/*
 * Picks what is shown while a store loads: the cashback view if the feature is on and the merchant
 * has a program, otherwise the plain loading view.
 */
import { StyleSheet } from 'react-native';
import { useCashbackEnabled } from '@/core/flags/featureFlags';
import { LoadingView } from '@/components/containers/LoadingView';
import { theme } from '@/components/styles/theme';
import { useVisit } from '../visitContext';
import { CashbackLoadingView } from './CashbackLoadingView';

/** Until the store's first page is there. */
export function StoreLoadingView() {
  const { merchant } = useVisit();
  const program = useCashbackEnabled() ? merchant?.cashback_program : null;
  if (!program) return <LoadingView containerStyle={StyleSheet.absoluteFill} />;
  return (
    <CashbackLoadingView
      cashbackAmount={program.cashback_rate}
      isUpToCashback={program.is_up_to}
      containerStyle={styles.cover}
    />
  );
}

/**
 * The background makes the cover opaque, so that whatever lies beneath doesn't show through.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: theme.colors.background },
});
