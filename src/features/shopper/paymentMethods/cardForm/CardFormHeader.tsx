/*
 * Draws the top of the card form in one of two shapes. For a saved card it is a fixed title, with
 * a red chip if the card has expired. For a new card it is a heading that depends on the late
 * saver flag and the caller's text, with an optional scan button and subtitle.
 */
import { StyleSheet, View } from 'react-native';
import { useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CardExpirationStatus, checkCardExpirationStatus } from '../model/paymentMethodHelpers';
import type { PaymentMethodAccount } from '../model/types';
import { ScanCardButton } from './ScanCardButton';

export type CardFormHeaderProps = {
  /** In place of the usual heading of a new card. */
  addCardBottomSheetHeading?: string;
  /** The shopper has no card yet. */
  isFirstCardAdded?: boolean;
  showAddCardSubtitle?: boolean;
  /**
   * Without this handler no scan button is drawn; when a saved card is edited there is none in
   * either case.
   */
  onScanCardTap?: () => void;
};

type Props = CardFormHeaderProps & { editedCard?: PaymentMethodAccount; isEditing: boolean };

export function CardFormHeader({
  addCardBottomSheetHeading,
  isFirstCardAdded = false,
  showAddCardSubtitle = false,
  onScanCardTap,
  editedCard,
  isEditing,
}: Props) {
  // Read before the early return for editing, because hooks must run in the same order on each
  // render.
  const hasLateSaverFee = useLateSaverFeeUI();
  if (isEditing) {
    const isExpired = checkCardExpirationStatus(editedCard) === CardExpirationStatus.Expired;
    return (
      <View style={styles.row}>
        <VorplaTextV2 dynamicType="Title3" accessibilityRole="header" style={styles.title}>
          {i18n.t('AddCardBottomSheet.editCardDetails')}
        </VorplaTextV2>
        {isExpired ? (
          <Chip chipType={CHIP_TYPE.CHIP_LABEL_RED} chipTextSize="small" content={i18n.t('expired')} />
        ) : null}
      </View>
    );
  }
  // For a first card under the late saver fee, the fixed heading wins even over the caller's own.
  // In the other cases the caller's text is used, and an empty one falls back to the usual heading
  // just as a missing one does.
  const heading =
    hasLateSaverFee && isFirstCardAdded
      ? i18n.t('AddCardBottomSheet.headingLateSaver')
      : addCardBottomSheetHeading || i18n.t('AddCardBottomSheet.heading');
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <VorplaTextV2 dynamicType="Title3" accessibilityRole="header" style={styles.title}>
          {heading}
        </VorplaTextV2>
        {onScanCardTap ? <ScanCardButton onPress={onScanCardTap} /> : null}
      </View>
      {showAddCardSubtitle ? (
        <VorplaTextV2 dynamicType="Subhead" color="info">
          {i18n.t('loginWithBottomsheet.loginInfoView.addCardBottomSheet.subtitle')}
        </VorplaTextV2>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacing.EIGTH },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  title: { flex: 1 },
});
