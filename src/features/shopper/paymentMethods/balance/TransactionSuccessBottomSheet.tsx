/*
 * Shows the receipt of a load and reports it to analytics. The amount comes from the load intent
 * in the store and the method from the token of the balance's source, so the caller passes only
 * the visibility and what to do on closing. Whether that method is a bank account decides the
 * icon, the heading and the button.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { VorplaIcon } from '@/components/icons/VorplaIcon';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectBalanceSourceToken } from '@/features/shopper/profile/model/menuSelectors';
import { isBankAccount } from '../model/accountTypeHelpers';
import { selectMethodOfToken } from '../model/paymentMethodSelectors';
import { describeLoad } from '../model/paymentMethodTexts';

type Props = { isVisible: boolean; onClose: () => void };

/** Money was loaded onto the stored balance: by card it is there, from a bank account it is on its way. */
export function TransactionSuccessBottomSheet({ isVisible, onClose }: Props) {
  // Falls back to 0 without an intent, which also holds back the analytics event below.
  const cents = useAppSelector(
    (state) => state.paymentMethodManagement.vorplaBalanceLoadIntentData?.amount_in_cents ?? 0,
  );
  // Can come back empty when the token fits no method. The message then speaks of "your payment
  // method", and the sheet takes the same form as for a card.
  const method = useAppSelector((state) => selectMethodOfToken(state, selectBalanceSourceToken(state)));
  // The component is mounted while it is still hidden, so the event hangs on isVisible and not on
  // mounting. With these dependencies other renders don't send it again: one showing of a 2500
  // load reports "2500" once.
  useEffect(() => {
    if (isVisible && cents) GAEventCatalog.AddVorplaBalance.ConfirmTransactionSuccess(String(cents));
  }, [isVisible, cents]);

  const isBank = isBankAccount(method);
  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t('success')}
      isTitleHidden
      fsClass="fs-unmask"
      onClose={onClose}
      foot={<PageButton title={i18n.t(isBank ? 'vorplaBalanceView.gotIt' : 'done')} onPress={onClose} />}
    >
      <View style={styles.column}>
        {isBank ? (
          <>
            <VorplaIcon icon="account-balance" iconSize={70} color="secondary" />
            <VorplaTextV2 dynamicType="Title3" accessibilityRole="header" style={styles.centred}>
              {i18n.t('vorplaBalanceView.successTitle')}
            </VorplaTextV2>
          </>
        ) : (
          <SuccessIcon />
        )}
        <VorplaTextV2 style={styles.centred}>{describeLoad(cents, method)}</VorplaTextV2>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: Spacing.SIXTEEN },
  centred: { textAlign: 'center' },
});
