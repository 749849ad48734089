/*
 * Shows one saved method with two buttons. The first edits the card, or just closes when editing
 * isn't possible; the second reports to onRemoveAccount. The role flags and the account type
 * choose the headings in textsOf, while the store is read only to word the second button in the
 * subscription flow.
 */
import { useEditCardDetailsFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { PageButton } from '@/components/page/PageButton';
import { isBankAccount, isPrepaidCard } from '../../model/accountTypeHelpers';
import { PaymentMethodButton } from '../../common/PaymentMethodButton';
import { StepBody } from '../../common/StepBody';
import { isCreditOrDebitPMAccount } from '../../model/paymentMethodHelpers';
import {
  selectAvailableDownPaymentMethods,
  selectDownDefaultMethod,
} from '../../model/paymentMethodSelectors';
import type { PaymentMethodAccount } from '../../model/types';

type Props = {
  account: PaymentMethodAccount;
  isDefaultDownPaymentFlow?: boolean;
  isDefaultScheduledPaymentFlow?: boolean;
  /** It is shown as what pays a plan: it can be changed, not removed. */
  isFromSubscriptionFlow?: boolean;
  onClose: () => void;
  /**
   * In the subscription flow the button that reads as change or add card calls this too, so the
   * caller has to tell that case from a removal.
   */
  onRemoveAccount: (account: PaymentMethodAccount) => void;
  onEditCardDetails: (account: PaymentMethodAccount) => void;
};

/**
 * The first matching role wins: with both default flags set, the down payment texts are used. An
 * account without a role gets texts for its kind.
 */
function textsOf({ account, ...role }: Props): { heading: string; subHeading?: string } {
  if (role.isDefaultDownPaymentFlow) {
    return {
      heading: i18n.t(
        role.isFromSubscriptionFlow
          ? 'savedAccountBottomSheet.paymentMethod'
          : 'savedAccountBottomSheet.downPaymentHeading',
      ),
      subHeading: i18n.t('savedAccountBottomSheet.downPaymentSubheading'),
    };
  }
  // The one case without a subheading.
  if (role.isDefaultScheduledPaymentFlow)
    return { heading: i18n.t('savedAccountBottomSheet.schedulePaymentHeading') };
  // Becomes part of the text keys, for instance 'savedAccountBottomSheet.bankHeading', so a new
  // kind needs both a Heading and a Subheading text.
  const kind = isBankAccount(account) ? 'bank' : isPrepaidCard(account) ? 'prepaidCard' : 'card';
  return {
    heading: i18n.t(`savedAccountBottomSheet.${kind}Heading`),
    subHeading: i18n.t(`savedAccountBottomSheet.${kind}Subheading`),
  };
}

/** One saved method, to edit or to remove. */
export function SavedAccountSliceUpView(props: Props) {
  const { account } = props;
  // The feature hook stands first so that it runs on every render; behind the && it would be
  // skipped for some accounts and break the order of hooks.
  const canEdit = useEditCardDetailsFeature() && isCreditOrDebitPMAccount(account);
  const defaultToken = useAppSelector(selectDownDefaultMethod)?.token;
  // Available methods a and b with default a give true, a alone gives false. Without a default, an
  // available method that has a token is enough.
  const hasOtherCard = useAppSelector(selectAvailableDownPaymentMethods).some(
    ({ token }) => token !== defaultToken,
  );
  const change = hasOtherCard ? 'savedAccountBottomSheet.changePaymentMethod' : 'addCardButtonLabel';
  return (
    <StepBody {...textsOf(props)}>
      <PaymentMethodButton paymentAccount={account} />
      {canEdit ? (
        <PageButton
          title={i18n.t('cardManagementBottomSheet.editPaymentMethod')}
          onPress={() => props.onEditCardDetails(account)}
        />
      ) : (
        <PageButton title={i18n.t('done')} onPress={props.onClose} />
      )}
      <PageButton
        kind="secondary"
        title={i18n.t(props.isFromSubscriptionFlow ? change : 'removeAccountBottomSheet.removeBtn')}
        onPress={() => props.onRemoveAccount(account)}
      />
    </StepBody>
  );
}
