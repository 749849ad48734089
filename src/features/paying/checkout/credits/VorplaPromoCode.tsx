/*
 * Lets the shopper apply or remove a promo code. The row opens `PromoDialog` for entering a code,
 * or removes the applied one directly. Both send their request through the session's `choices`
 * queue under the same kind, `promoCode`, and change the checkout state only after the service has
 * answered. Each also hands the queue the opposite request as `restore`.
 */
import { useState } from 'react';
import { View, StyleSheet } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { TextInput } from '@/components/inputs/TextInput';
import { FocusModal } from '@/components/modals/FocusModal';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { causeOf } from '@/core/http/failureCause';
import { i18n } from '@/core/i18n/i18n';
import { isUnanswered } from '@/core/utils/errors';
import { adviceFor } from '@/core/utils/failureAdvice';
import { closeAction } from '@/components/modals/headerActions';
import { applyPromoSuccess, cancelXhrError, removePromoSuccess } from '../model/checkoutActions';
import { requestApplyPromo, requestRemovePromo } from '../model/checkoutApi';
import { Note, TextButton } from '../form/pieces';
import { useCheckoutSession, useCheckoutState } from '../flow/checkoutSession';

function PromoDialog({ onClose }: { onClose: () => void }) {
  const { uuid: checkoutUUID, dispatch, choices } = useCheckoutSession();
  const [code, setCode] = useState('');
  const [error, setError] = useState('');
  const [isPending, setIsPending] = useState(false);

  function apply() {
    // The keyboard's submit key also calls `apply` and does not pass through the disabled button,
    // so an empty code or a second try must be stopped here.
    if (!code || isPending) return;
    setIsPending(true);
    choices.save({
      kind: 'promoCode',
      async send() {
        const answer = await requestApplyPromo({ checkoutUUID, code });
        // The service's spelling of the code wins; the typed one is used only when the answer has
        // none.
        dispatch(applyPromoSuccess({ ...answer, promo_code: answer.promo_code || code }));
        // Closing unmounts the dialog, so `isPending` needs no reset after a success.
        onClose();
      },
      restore: () => requestRemovePromo({ checkoutUUID, code }),
      // The dialog stays open with the typed code, ready for another try. A request that got no
      // answer says nothing about the code, so the text then says it was not checked instead of
      // calling it invalid.
      onError(failure) {
        setIsPending(false);
        setError(
          isUnanswered(failure)
            ? `${i18n.t('checkout.promoNotChecked')} ${adviceFor(causeOf(failure))}`
            : i18n.t('checkout.promoInvalid'),
        );
      },
    });
  }

  return (
    <FocusModal
      isLeftTextContent
      childrenViewContainerStyle={styles.field}
      headerTitle={i18n.t('checkout.applyPromo')}
      headerSubTitle={i18n.t('checkout.onlyOurCodes')}
      headerRightButtonProps={closeAction(onClose, { iconSize: 22 })}
      onBackdropPress={onClose}
      stackedButtonsProps={{
        primaryAction: true,
        primaryActionTitle: i18n.t('checkout.apply'),
        primaryAccessibilityLabel: i18n.t('checkout.applyPromo'),
        primaryButtonTestID: 'apply-promo-code',
        primaryActionDisabled: !code || isPending,
        primaryActionIsLoading: isPending,
        primaryButtonOnPress: apply,
      }}
    >
      <TextInput
        mandatory
        autoFocus
        selectTextOnFocus
        autoCorrect={false}
        autoCapitalize="characters"
        label={i18n.t('checkout.promoCode')}
        accessibilityLabel={i18n.t('checkout.promoCode')}
        testID="promo-code-input"
        value={code}
        errorMessage={error}
        onSubmitEditing={apply}
        onChangeText={(text) => {
          // The old error belongs to the old text, so it goes at the first change.
          setCode(text);
          setError('');
        }}
      />
    </FocusModal>
  );
}

export function VorplaPromoCode() {
  const { uuid: checkoutUUID, dispatch, choices, fail } = useCheckoutSession();
  const { appliedCode: code, hasSpendsFromPromo } = useCheckoutState();
  const [isOpen, setIsOpen] = useState(false);

  const remove = () =>
    choices.save({
      kind: 'promoCode',
      async send() {
        // If this request fails, the lines below do not run and the code stays applied on the
        // screen.
        await requestRemovePromo({ checkoutUUID, code });
        dispatch(removePromoSuccess({ code }));
        dispatch(cancelXhrError());
      },
      restore: () => requestApplyPromo({ checkoutUUID, code }),
      // There is no dialog to hold a message here, so the error goes to the session's `fail`.
      onError: (error) => fail(error, 'Unable to remove promo code'),
    });

  // `hasSpendsFromPromo` picks the note, the button's title and its action together, so they
  // cannot disagree. The dialog is mounted only while open and therefore starts empty each time.
  return (
    <View style={styles.row}>
      <MaterialIcon name="local-offer" size={24} color={theme.colors.action} />
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Subhead">{i18n.t('checkout.promoCode')}</VorplaTextV2>
        {hasSpendsFromPromo && <Note>({code})</Note>}
      </View>
      <TextButton
        title={i18n.t(hasSpendsFromPromo ? 'checkout.remove' : 'checkout.apply')}
        testID="promo-code-button"
        onPress={hasSpendsFromPromo ? remove : () => setIsOpen(true)}
      />
      {isOpen && <PromoDialog onClose={() => setIsOpen(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  texts: { flex: 1 },
  field: {
    alignSelf: 'stretch',
    alignItems: 'stretch',
    paddingHorizontal: Spacing.TWENTYFOUR,
    paddingTop: Spacing.EIGTH,
  },
});
