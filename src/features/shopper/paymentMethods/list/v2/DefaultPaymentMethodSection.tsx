/*
 * Shows two tiles, one for first instalments and one for scheduled payments. A tap on a filled
 * tile logs an event and asks the parent to show that method; a tap on an empty one asks the
 * parent to add a card or a bank account. The section holds no state and opens nothing itself.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { describeNoBankFee } from '../../model/paymentMethodTexts';
import type { PaymentMethodAccount } from '../../model/types';
import { useFeeDisclosureOf } from '../../model/useFeeDisclosure';
import { PaymentMethodTile } from './PaymentMethodTile';

type Props = {
  defaultFirstPaymentAccount?: PaymentMethodAccount | null;
  defaultScheduledPaymentAccount?: PaymentMethodAccount | null;
  /**
   * The kind is fixed by the tile: 'card' for first instalments, 'bank' for scheduled payments.
   */
  onAddDefaultPaymentMethod: (kind: 'card' | 'bank') => void;
  onDownPaymentMethodPress: () => void;
  onScheduledPaymentMethodPress: () => void;
};

/** What pays first instalments, and what pays the later ones. */
export function DefaultPaymentMethodSection({
  defaultFirstPaymentAccount: first,
  defaultScheduledPaymentAccount: scheduled,
  onAddDefaultPaymentMethod,
  onDownPaymentMethodPress,
  onScheduledPaymentMethodPress,
}: Props) {
  // May be missing, hence the optional access to the fee. It is used only in the text of an empty
  // scheduled tile.
  const profile = useAppSelector(selectProfile);
  // Called before the return and without a condition, as a hook must be; the token is undefined
  // while there is no scheduled default.
  useFeeDisclosureOf(scheduled?.token);

  // The fee text is passed as an element, not a string, so the tile keeps its Caption1 style
  // instead of wrapping it in a Footnote. It disappears once a scheduled default exists.
  return (
    <View style={styles.section}>
      <PaymentMethodTile
        isDefaultFirstPaymentAccount
        selectedAccount={first}
        subtitle={i18n.t('cardRequired')}
        onPress={() => {
          // Leaving here keeps the ModalShown event from being logged when the tap leads to adding
          // a card.
          if (!first) return onAddDefaultPaymentMethod('card');
          GAEventCatalog.LateSaverFee.DownPaymentMethod.ModalShown();
          onDownPaymentMethodPress();
        }}
      />
      <PaymentMethodTile
        isDefaultScheduledPaymentAccount
        selectedAccount={scheduled}
        subtitle={i18n.t('bankAccount')}
        description={
          scheduled ? undefined : (
            <VorplaTextV2 dynamicType="Caption1" color="info">
              {describeNoBankFee(
                profile?.late_saver_fee,
                'setNewDefaultBottomSheet.schedulePaymentDescriptionNoFee',
              )}
            </VorplaTextV2>
          )
        }
        onPress={() => {
          // The same guard for scheduled payments: no event and no details without an account.
          if (!scheduled) return onAddDefaultPaymentMethod('bank');
          GAEventCatalog.LateSaverFee.ScheduledPaymentMethod.ModalShown();
          onScheduledPaymentMethodPress();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: Spacing.SIXTEEN } });
