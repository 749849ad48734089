/*
 * Asks the shopper to confirm the removal of a payment method, or explains why it can't be
 * removed. The refusal from `useRemovalRefusal` is checked first, and while there is one the
 * confirming button isn't drawn at all. Otherwise a press dispatches `removePaymentMethod` with
 * the account's token and hands it the parent's success callback. Both outcomes are laid out by
 * `StepBody`, and the wording depends on the kind of account, the flow and a feature flag.
 */
import { useState } from 'react';
import { useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import type { TextKey } from '@/core/i18n/tables';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { PageButton } from '@/components/page/PageButton';
import { isBankAccount, isPrepaidCard } from '../model/accountTypeHelpers';
import { removePaymentMethod } from '../model/paymentMethodActions';
import { selectPaymentCards } from '../model/paymentMethodSelectors';
import { describeUnableToRemove } from '../model/paymentMethodTexts';
import type { PaymentMethodAccount } from '../model/types';
import { useRemovalRefusal } from '../useRemovalRefusal';
import { StepBody } from './StepBody';

type Props = {
  account: PaymentMethodAccount;
  /** Says "delete" in place of "remove". */
  isDeletePaymentMethodFlow?: boolean;
  onCancelPress: () => void;
  onAccountRemoveSuccess: () => void;
  /** The only card can't go before there is another one. */
  onAddCardPressFromReplaceCardFlow?: () => void;
  removePadding?: boolean;
};

/**
 * Picks the heading by kind of account first, then by wording. Delete goes before the other
 * variants: a prepaid card with `isDelete` gets the general card heading, and a bank account
 * ignores `isLateSaver`, which matters for banks only.
 */
function headingOf(account: PaymentMethodAccount, isLateSaver: boolean, isDelete: boolean): TextKey {
  if (isBankAccount(account)) {
    if (isDelete) return 'replacePaymentMethodBottomSheet.removeBankHeadingV2';
    return isLateSaver
      ? 'removeAccountBottomSheet.headingBankLateSaver'
      : 'removeAccountBottomSheet.headingBank';
  }
  if (isDelete) return 'deleteAccountBottomSheet.deleteCardHeading';
  return isPrepaidCard(account)
    ? 'removeAccountBottomSheet.headingPrepaidCard'
    : 'removeAccountBottomSheet.headingCard';
}

/** Asks before a method is removed, removes it, and tells why it stays when it does. */
export function RemovePaymentMethodSliceUpView({
  account,
  isDeletePaymentMethodFlow = false,
  onCancelPress,
  onAccountRemoveSuccess,
  onAddCardPressFromReplaceCardFlow,
  removePadding,
}: Props) {
  const dispatch = useAppDispatch();
  const isLateSaver = useLateSaverFeeUI();
  // Read above the early return for a refusal, as all hooks here must be, since React needs them
  // in the same order on each render.
  const hasOneCard = useAppSelector(selectPaymentCards).length === 1;
  const refusal = useRemovalRefusal();
  const [isBusy, setIsBusy] = useState(false);
  const isBank = isBankAccount(account);
  // The delete wording of heading and subheading needs both the flow and the flag.
  const isDelete = isDeletePaymentMethodFlow && isLateSaver;

  // The button for a new card appears only if the account is neither a bank account nor a prepaid
  // card, exactly one card is listed, and the parent passed a handler. In the other cases the
  // shopper can only acknowledge the refusal.
  if (refusal) {
    return (
      <StepBody heading={describeUnableToRemove(account)} subHeading={refusal} hasGutter={!removePadding}>
        {hasOneCard && !isBank && !isPrepaidCard(account) && onAddCardPressFromReplaceCardFlow ? (
          <PageButton
            title={i18n.t('removeAccountBottomSheet.addNewCard')}
            onPress={onAddCardPressFromReplaceCardFlow}
          />
        ) : null}
        <PageButton kind="secondary" title={i18n.t('ok')} onPress={onCancelPress} />
      </StepBody>
    );
  }
  // Used only when `isDelete` holds. Otherwise one subheading serves all kinds of account.
  const deleteText = isBank
    ? 'deleteAccountBottomSheet.deleteBankSubHeading'
    : 'deleteAccountBottomSheet.deleteCardSubHeading';
  return (
    <StepBody
      heading={i18n.t(headingOf(account, isLateSaver, isDelete))}
      subHeading={i18n.t(isDelete ? deleteText : 'removeAccountBottomSheet.subHeading', {
        shortId: account.account_short_id,
      })}
      hasGutter={!removePadding}
    >
      <PageButton
        title={i18n.t(
          isDeletePaymentMethodFlow
            ? 'deleteAccountBottomSheet.deletePaymentMethod'
            : 'removeAccountBottomSheet.removeBtn',
        )}
        isLoading={isBusy}
        onPress={() => {
          // Set before the dispatch, so that the button shows its loading state from the press on.
          setIsBusy(true);
          dispatch(removePaymentMethod(account.token, onAccountRemoveSuccess, true));
        }}
      />
      <PageButton kind="secondary" title={i18n.t('cancel')} onPress={onCancelPress} />
    </StepBody>
  );
}
