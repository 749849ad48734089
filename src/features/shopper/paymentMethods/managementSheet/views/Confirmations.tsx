/*
 * Draws the last step before a shopper's default payment method stops being the default or is
 * deleted. Two shared layouts do the work: one for the scheduled default with a confirm button,
 * one for the down payment default, which steers towards another card. The exported views just
 * supply texts and callbacks. Both layouts ask useRemovalRefusal first; a refusal text replaces
 * the subheading and takes away the button that would remove the method. The removal itself is
 * left to the callbacks of the host.
 */
import { i18n } from '@/core/i18n/i18n';
import type { TextKey } from '@/core/i18n/tables';
import { useAppSelector } from '@/core/store/hooks';
import { Alert } from '@/components/messages/Alert';
import { PageButton } from '@/components/page/PageButton';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { StepBody } from '../../common/StepBody';
import { formattedHiddenShortCardNumber } from '../../model/paymentMethodHelpers';
import { describeNoBankFee, describeUnableToRemove } from '../../model/paymentMethodTexts';
import type { PaymentMethodAccount } from '../../model/types';
import { useRemovalRefusal } from '../../useRemovalRefusal';
import { DefaultDownPaymentMethodView, type DownPaymentViewProps } from './ChoiceViews';

type Confirmation = { isLoading: boolean; onCancelPress: () => void };

/** What it costs to have no bank account for the later instalments. */
function LateSaverNote() {
  // Undefined while there is no profile, so describeNoBankFee must cope with a missing fee.
  const fee = useAppSelector((state) => selectProfile(state)?.late_saver_fee);
  const text = describeNoBankFee(fee, 'removeDefaultScheduledPaymentMethodView.lateSaverDisclaimerNoFee');
  return <Alert color="info" subTitle={text} />;
}

/**
 * Texts arrive translated, in contrast to DownTexts, which holds keys. `refusedHeading` takes the
 * place of `heading` when the removal is refused.
 */
type ScheduledProps = Confirmation & {
  heading: string;
  subHeading: string;
  refusedHeading: string;
  /**
   * Leaves the fee note standing even under a refusal. When unset, the note disappears together
   * with the confirm button.
   */
  keepsNote?: boolean;
  confirmTitle: string;
  onConfirm: () => void;
};

/**
 * Under a refusal one button is left: it reads "ok" instead of "cancel" but still calls
 * `onCancelPress`, so the host gets the same callback for a refusal that was read and for a change
 * of mind.
 */
function ScheduledConfirmation({ isLoading, onCancelPress, ...props }: ScheduledProps) {
  // Serves both as a flag and as the subheading. It is tested for truth, so an empty text counts
  // as no refusal and the confirm button stays.
  const refusal = useRemovalRefusal();
  return (
    <StepBody
      heading={refusal ? props.refusedHeading : props.heading}
      subHeading={refusal || props.subHeading}
    >
      {!refusal || props.keepsNote ? <LateSaverNote /> : null}
      {refusal ? null : (
        <PageButton title={props.confirmTitle} isLoading={isLoading} onPress={props.onConfirm} />
      )}
      <PageButton kind="secondary" title={i18n.t(refusal ? 'ok' : 'cancel')} onPress={onCancelPress} />
    </StepBody>
  );
}

/**
 * Takes no account, so its refused heading is a general one about bank accounts, where the
 * deletion view words it for the account at hand.
 */
export function RemoveDefaultScheduledPaymentMethodView({
  onRemoveDefault,
  ...props
}: Confirmation & { onRemoveDefault: () => void }) {
  return (
    <ScheduledConfirmation
      {...props}
      keepsNote
      heading={i18n.t('removeDefaultScheduledPaymentMethodView.heading')}
      subHeading={i18n.t('removeDefaultScheduledPaymentMethodView.subHeading')}
      refusedHeading={i18n.t('removeAccountBottomSheet.unableToRemoveBank')}
      confirmTitle={i18n.t('scheduledPaymentsManagementBottomSheet.removeAsDefault')}
      onConfirm={onRemoveDefault}
    />
  );
}

/**
 * Required in the two deletion views, but partial in DownConfirmation, where a missing
 * `onDeletePaymentMethod` means that deletion isn't on offer.
 */
type Deletion = { account: PaymentMethodAccount; onDeletePaymentMethod: () => void };

/**
 * Leaves `keepsNote` unset: if the deletion is refused, the shopper keeps the account and sees no
 * note about the fee.
 */
export function DeleteDefaultScheduledPaymentMethodView({
  account,
  onDeletePaymentMethod,
  ...props
}: Confirmation & Deletion) {
  return (
    <ScheduledConfirmation
      {...props}
      heading={i18n.t('deleteDefaultScheduledPaymentMethodView.heading')}
      subHeading={i18n.t('deleteDefaultScheduledPaymentMethodView.subHeading', {
        shortId: formattedHiddenShortCardNumber(account.account_short_id),
      })}
      refusedHeading={describeUnableToRemove(account)}
      confirmTitle={i18n.t('deleteAccountBottomSheet.deletePaymentMethod')}
      onConfirm={onDeletePaymentMethod}
    />
  );
}

type DownProps = DownPaymentViewProps & {
  /** The card that is to go. */
  account: PaymentMethodAccount;
  /**
   * Picks the wording of the question and the body below it, so the two stay in step.
   */
  userHasOpenOrders: boolean;
  /**
   * Reached just from the button that is shown without open orders. With open orders the card
   * choice is embedded in this very step.
   */
  onSetNewDefault: () => void;
};
/**
 * Keys rather than texts, because DownConfirmation decides which question applies and fills in the
 * card's short id while translating.
 */
type DownTexts = { heading: TextKey; withOrders: TextKey; withoutOrders: TextKey };

/** With open orders there is no way on but another card. */
function DownConfirmation({
  texts,
  account,
  userHasOpenOrders,
  onSetNewDefault,
  onDeletePaymentMethod,
  ...choice
}: DownProps & Partial<Deletion> & { texts: DownTexts }) {
  const refusal = useRemovalRefusal();
  const question = i18n.t(userHasOpenOrders ? texts.withOrders : texts.withoutOrders, {
    shortId: account.account_short_id,
  });
  // With open orders a refusal changes the texts alone: the card choice stays, and there is no
  // delete button to hide. Without them, the button for a new default stays under a refusal too,
  // while the delete button needs both its callback and no refusal. `choice` holds what the
  // embedded view needs, and its `isLoading` also drives the delete button.
  return (
    <StepBody
      heading={refusal ? describeUnableToRemove(account) : i18n.t(texts.heading)}
      subHeading={refusal || question}
    >
      {userHasOpenOrders ? (
        <DefaultDownPaymentMethodView {...choice} isEmbedded />
      ) : (
        <>
          <PageButton title={i18n.t('deleteAccountBottomSheet.setNewDefault')} onPress={onSetNewDefault} />
          {onDeletePaymentMethod && !refusal ? (
            <PageButton
              kind="quiet"
              title={i18n.t('deleteAccountBottomSheet.deletePaymentMethod')}
              isLoading={choice.isLoading}
              onPress={onDeletePaymentMethod}
            />
          ) : null}
        </>
      )}
    </StepBody>
  );
}

/** The back end has no call that leaves a shopper's cards without a default: another one has to take over. */
export function RemoveDefaultDownPaymentMethodView(props: DownProps) {
  // Unlike the deletion view, its props don't add `onDeletePaymentMethod`, and DownConfirmation
  // draws the delete button just where that callback is given.
  return (
    <DownConfirmation
      {...props}
      texts={{
        heading: 'removeAccountBottomSheet.headingDefaultDownPayment',
        withOrders: 'removeAccountBottomSheet.subHeadingLateSaverOpenOrders',
        withoutOrders: 'removeAccountBottomSheet.subHeadingLateSaverNoOpenOrders',
      }}
    />
  );
}

export function DeleteDefaultDownPaymentMethodView(props: DownProps & Deletion) {
  return (
    <DownConfirmation
      {...props}
      texts={{
        heading: 'deleteAccountBottomSheet.heading',
        withOrders: 'deleteAccountBottomSheet.subHeadingOpenOrders',
        withoutOrders: 'deleteAccountBottomSheet.subHeadingNoOpenOrders',
      }}
    />
  );
}
