/*
 * Renders the step in which a shopper picks the method that replaces a default about to be
 * removed. It lists the candidates, offers to add another method, and ends with continue and
 * cancel. The choice isn't stored here: a tap calls onSelect, and the mark moves once the parent
 * passes a new selected account.
 */
import { selectHasCardFee } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { Alert } from '@/components/messages/Alert';
import { PageButton } from '@/components/page/PageButton';
import { AccountChoice } from '../../choosing/AccountChoice';
import { AddMethodButton } from '../../choosing/AddMethodButton';
import { MethodBox } from '../../common/MethodBox';
import { NonElectronicNote } from '../../choosing/NonElectronicNote';
import { StepBody } from '../../common/StepBody';
import { CARD_FEE_KEY, describeFee } from '../../model/paymentMethodTexts';
import type { PaymentMethodAccount } from '../../model/types';

type Props = {
  /** The default that is to go. */
  account: PaymentMethodAccount;
  /**
   * Shown as given and in this order. The account to be removed isn't filtered out here, so the
   * caller decides what is offered.
   */
  candidates: PaymentMethodAccount[];
  selected?: PaymentMethodAccount;
  /**
   * True adds the bank button, the non-electronic note and possibly the fee; otherwise a card is
   * the only kind that can be added.
   */
  isScheduled: boolean;
  /**
   * While this is true the continue button isn't passed as disabled, even with nothing selected;
   * it gets isLoading instead.
   */
  isLoading: boolean;
  onSelect: (account: PaymentMethodAccount) => void;
  onAddCard: () => void;
  onAddBank: () => void;
  onContinuePress: () => void;
  onCancelPress: () => void;
};

/** Which method takes over from a default that is removed. */
export function ReplacePaymentMethodSliceUpView({
  account,
  selected,
  isScheduled,
  isLoading,
  ...props
}: Props) {
  const hasCardFee = useAppSelector(selectHasCardFee);
  // Either a text or false. For a first-payment default the chain stops at isScheduled,
  // describeFee isn't called and no alert appears.
  const fee = isScheduled && hasCardFee && describeFee(CARD_FEE_KEY, selected?.preference_fee, 'amount');
  // Belongs to the method that goes, not to its replacement; the subheading and the continue
  // button both name it.
  const shortId = account.account_short_id;
  return (
    <StepBody
      heading={i18n.t('removePaymentHeader')}
      subHeading={i18n.t('replacePaymentMethodBottomSheet.subHeading', { shortId })}
    >
      <MethodBox>
        {props.candidates.map((one) => (
          <AccountChoice
            key={one.token}
            account={one}
            isSelected={one.token === selected?.token}
            onPress={() => props.onSelect(one)}
          />
        ))}
        <AddMethodButton title={i18n.t('addCardButtonLabel')} onPress={props.onAddCard} />
        {isScheduled ? (
          <AddMethodButton title={i18n.t('addBankButtonLabel')} onPress={props.onAddBank} />
        ) : null}
      </MethodBox>
      {fee ? <Alert color="info" subTitle={fee} /> : null}
      {isScheduled ? <NonElectronicNote /> : null}
      <PageButton
        title={i18n.t('managementSheet.replaceAndDelete', { shortId })}
        disabled={!selected && !isLoading}
        isLoading={isLoading}
        onPress={props.onContinuePress}
      />
      <PageButton kind="quiet" title={i18n.t('cancel')} onPress={props.onCancelPress} />
    </StepBody>
  );
}
