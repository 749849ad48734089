/*
 * Builds the action lists for cards, bank accounts and the two defaults. Each exported view
 * supplies a heading and its own rows, and PaymentMethodActions turns them into a list, adds the
 * delete row and handles loading. The two card views share CardActions, which decides the rows
 * that depend on the card or on a feature flag. The rows only call the handlers they are given, so
 * what follows a press is up to the caller.
 */
import { useWindowDimensions, View } from 'react-native';
import { useEditCardDetailsFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import type { TextKey } from '@/core/i18n/tables';
import { LoadingView } from '@/components/containers/LoadingView';
import type { IconName } from '@/components/icons/MaterialIcon';
import { Row } from '@/components/page/Row';
import { isPrepaidCard } from '../../model/accountTypeHelpers';
import { RowLine } from '../../common/MethodBox';
import { PaymentMethodButton } from '../../common/PaymentMethodButton';
import { StepBody } from '../../common/StepBody';
import type { PaymentMethodAccount } from '../../model/types';

/**
 * Icons double as React keys in the list, so two rows of one list mustn't share an icon.
 */
type MethodAction = { icon: IconName; title: TextKey; onPress: () => void };
/**
 * Without an account the list still appears, just without the method above it. Without isLoading
 * it counts as not loading.
 */
type ListProps = {
  paymentAccount?: PaymentMethodAccount;
  isLoading?: boolean;
  onDeletePaymentMethod: () => void;
};

/** A method, and what can be done with it. Deleting always comes last. */
function PaymentMethodActions({
  heading,
  actions,
  paymentAccount,
  isLoading,
  onDeletePaymentMethod,
}: ListProps & { heading: TextKey; actions: (MethodAction | false)[] }) {
  const { height } = useWindowDimensions();
  // Takes the place of the whole list, so no action can be pressed meanwhile. Its height is 40% of
  // the window, for example 320 on a window 800 high.
  if (isLoading) return <LoadingView size={11} containerStyle={{ height: height * 0.4 }} />;
  // Callers may pass false for a row that doesn't apply, and it is dropped here. This keeps
  // conditions inline in their lists.
  const rows: MethodAction[] = [
    ...actions.filter((action) => action !== false),
    { icon: 'delete', title: 'deleteAccountBottomSheet.deletePaymentMethod', onPress: onDeletePaymentMethod },
  ];
  // The dividing line is drawn above each row but the first, so 3 rows get 2 lines and none is
  // left at the bottom.
  return (
    <StepBody heading={i18n.t(heading)}>
      {paymentAccount ? <PaymentMethodButton paymentAccount={paymentAccount} /> : null}
      <View>
        {rows.map(({ icon, title, onPress }, index) => (
          <View key={icon}>
            {index > 0 ? <RowLine /> : null}
            <Row icon={icon} title={i18n.t(title)} onPress={onPress} />
          </View>
        ))}
      </View>
    </StepBody>
  );
}

/**
 * All three are required, even though the default and edit rows may be left out of the list.
 */
type CardProps = ListProps & {
  onAddNewCard: () => void;
  onSetDefaultDownPayment: () => void;
  onEditPaymentMethod: () => void;
};

/**
 * A prepaid card gets no row for becoming the default. With editing switched off as well, only
 * adding and deleting remain; a card that isn't prepaid, with editing on, has all four rows.
 */
function CardActions({
  heading,
  defaultTitle,
  ...props
}: CardProps & { heading: TextKey; defaultTitle: TextKey }) {
  // Read before the list is built, because a hook can't be called conditionally.
  const canEdit = useEditCardDetailsFeature();
  return (
    <PaymentMethodActions
      {...props}
      heading={heading}
      actions={[
        { icon: 'add', title: 'cardManagementBottomSheet.addNewCard', onPress: props.onAddNewCard },
        !isPrepaidCard(props.paymentAccount) && {
          icon: 'loop',
          title: defaultTitle,
          onPress: props.onSetDefaultDownPayment,
        },
        canEdit && {
          icon: 'edit',
          title: 'cardManagementBottomSheet.editPaymentMethod',
          onPress: props.onEditPaymentMethod,
        },
      ]}
    />
  );
}

/**
 * For the card that is the down payment default. It differs from CardManagementView only in its
 * heading and the title of the default row.
 */
export function DownPaymentsManagementView(props: CardProps) {
  return (
    <CardActions
      {...props}
      heading="downPaymentsManagementBottomSheet.downPaymentsHeading"
      defaultTitle="downPaymentsManagementBottomSheet.setDownPayment"
    />
  );
}

/**
 * For a card from the general list, where the same row makes this card the default.
 */
export function CardManagementView(props: CardProps) {
  return (
    <CardActions
      {...props}
      heading="cardManagementBottomSheet.debitCardHeading"
      defaultTitle="cardManagementBottomSheet.setDownPayment"
    />
  );
}

/**
 * Removing as default and deleting are separate handlers: the first concerns the account's role,
 * the second the account.
 */
type ScheduledProps = ListProps & {
  onAddNewBankAccount: () => void;
  onSetDefaultScheduledPayment: () => void;
  onRemoveDefaultPaymentMethod: () => void;
};

/**
 * Its rows don't depend on the account or a flag, so this list has four rows with the delete row
 * included.
 */
export function ScheduledPaymentsManagementView(props: ScheduledProps) {
  return (
    <PaymentMethodActions
      {...props}
      heading="scheduledPaymentsManagementBottomSheet.scheduledPaymentsMethodHeading"
      actions={[
        {
          icon: 'add',
          title: 'bankAccountManagementBottomSheet.addNewBankAccount',
          onPress: props.onAddNewBankAccount,
        },
        {
          icon: 'loop',
          title: 'scheduledPaymentsManagementBottomSheet.changeDefault',
          onPress: props.onSetDefaultScheduledPayment,
        },
        {
          icon: 'remove-circle-outline',
          title: 'scheduledPaymentsManagementBottomSheet.removeAsDefault',
          onPress: props.onRemoveDefaultPaymentMethod,
        },
      ]}
    />
  );
}

type BankProps = ListProps & { onAddBankAccount: () => void; onSetDefaultScheduledPayment: () => void };

/**
 * Has no row for removing the default, as that belongs to ScheduledPaymentsManagementView.
 */
export function BankAccountManagementView(props: BankProps) {
  return (
    <PaymentMethodActions
      {...props}
      heading="bankAccountManagementBottomSheet.bankAccountHeading"
      actions={[
        {
          icon: 'add',
          title: 'bankAccountManagementBottomSheet.addNewBankAccount',
          onPress: props.onAddBankAccount,
        },
        {
          icon: 'loop',
          title: 'bankAccountManagementBottomSheet.setScheduledPayment',
          onPress: props.onSetDefaultScheduledPayment,
        },
      ]}
    />
  );
}
