/*
 * Shows the shopper's default payment methods and lets them be changed. One flag picks the layout:
 * a single row for one default, or separate rows for first and scheduled payments with a fee
 * callout below. The accounts come in as props, while the pending changes come from the store. A
 * press on a row sets `chooser`, which mounts the dialog; the dialog reports back to `finish`,
 * which dispatches a request if the choice differs from the present default. The row shows loading
 * dots as long as the store calls that default pending.
 */
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { selectNeedsCardAtCheckout } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { ArrowButton } from '@/components/buttons/ArrowButton';
import { LoadingDots } from '@/components/containers/LoadingDots';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { VorplaTooltip } from '@/components/tooltip/VorplaTooltip';
import type { ChooserType } from '../model/chooserRules';
import {
  setDefaultFirstPaymentAccountRequest,
  setDefaultSchedPaymentAccountRequest,
} from '../model/paymentMethodActions';
import { selectDefaultMethod, selectPendingDefaults } from '../model/paymentMethodSelectors';
import { nameWithType } from '../model/paymentMethodTexts';
import type { PaymentMethodAccount } from '../model/types';
import { useFddrHelper, useFeeDisclosureOf } from '../model/useFeeDisclosure';
import { CardFeeCallout } from './CardFeeCallout';
import { SelectedAccountView } from './SelectedAccountView';
import { type ChooserOutcome, SelectPaymentMethodDialog } from './SelectPaymentMethodDialog';

/**
 * The defaults may be missing while `cards` and `banks` are not empty: an account can be saved
 * without being a default, and the rows below treat the two cases differently.
 */
type Props = {
  defaultFirstPaymentAccount?: PaymentMethodAccount | null;
  defaultScheduledPaymentAccount?: PaymentMethodAccount | null;
  noPaymentMths: boolean;
  /** May pay first instalments. */
  cards: PaymentMethodAccount[];
  /** May pay the later ones. */
  banks: PaymentMethodAccount[];
  hideBank: boolean;
  onAddCard: () => void;
};

/** What pays by default: the first instalment of an order, and the later ones. */
export function PaymentMethods({
  defaultFirstPaymentAccount: first,
  defaultScheduledPaymentAccount: scheduled,
  noPaymentMths,
  cards,
  banks,
  hideBank,
  onAddCard,
}: Props) {
  const dispatch = useAppDispatch();
  const defaultMethod = useAppSelector(selectDefaultMethod);
  const pending = useAppSelector(selectPendingDefaults);
  const hasTwoDefaults = useAppSelector(selectNeedsCardAtCheckout);
  const fddrHelper = useFddrHelper();
  // Called without a token too when there is no scheduled default, since a hook can't be skipped.
  useFeeDisclosureOf(scheduled?.token);
  // Both the type of the open dialog and whether it is open: undefined means closed.
  const [chooser, setChooser] = useState<ChooserType>();

  // `chooser` in here is the value of the render that made this function, so clearing the state
  // first doesn't disturb the comparisons below. Closing the dialog without a choice ends at the
  // check for an account.
  const finish = (outcome?: ChooserOutcome) => {
    const account = outcome?.selectedAccount;
    setChooser(undefined);
    if (!account) return;
    // Confirming the account that is already the default sends nothing. With a default of token
    // "a", choosing "a" only closes the dialog, while choosing "b" dispatches a request with "b".
    if (chooser === 'first_payment' && account.token !== first?.token) {
      dispatch(setDefaultFirstPaymentAccountRequest(account.token));
    }
    if (chooser === 'sched_payment' && account.token !== scheduled?.token) {
      dispatch(setDefaultSchedPaymentAccountRequest(account.token));
    }
  };

  // Unmounted as soon as `chooser` is cleared, so each opening starts with fresh state. The dialog
  // calls `finish` only after its sheet has gone, which lets the closing animation run to its end.
  const dialog = chooser ? (
    <SelectPaymentMethodDialog
      type={chooser}
      noPayments={noPaymentMths}
      shdHideBank={hideBank}
      banks={banks}
      cards={cards}
      firstDefaultAccount={first}
      schedDefaultAccount={scheduled}
      fddrHelper={chooser === 'sched_payment' ? fddrHelper : undefined}
      callback={finish}
    />
  ) : null;

  // With a single default there is nothing to tell apart, so screen readers get no purpose then.
  const chosen = (account: PaymentMethodAccount, type: ChooserType) => (
    <SelectedAccountView
      account={account}
      purpose={
        hasTwoDefaults ? i18n.t(type === 'first_payment' ? 'firstPayment' : 'schedPayment') : undefined
      }
      accessibilityHint={i18n.t('changeDefaultHint')}
      press={() => setChooser(type)}
    />
  );
  const add = (title: string, onPress: () => void) => (
    <ArrowButton type="forward" title={title} textStyle={styles.add} onPress={onPress} />
  );
  // The wording follows whether any method is saved; what the press does is decided separately in
  // each row.
  const addTitle = noPaymentMths ? i18n.t('addCardButtonLabel') : i18n.t('addPM');
  const line = { borderColor: '#E8E8E8' };

  // The single default is changed as the scheduled one: the chooser opens as 'sched_payment', and
  // the busy state is read from `pending.scheduled`. With no saved method at all, 'select' opens
  // the dialog on its buttons for adding one.
  if (!hasTwoDefaults) {
    return (
      <View>
        <Row
          style={[styles.lines, line]}
          label={defaultMethod ? nameWithType(defaultMethod) : ''}
          isPrivate
          isBusy={!!pending.scheduled}
        >
          {defaultMethod
            ? chosen(defaultMethod, 'sched_payment')
            : add(addTitle, noPaymentMths ? () => setChooser('select') : onAddCard)}
        </Row>
        {dialog}
      </View>
    );
  }
  // The warning needs a saved method without a first default; a shopper with no methods just sees
  // the buttons. Without a first default, the first row opens the chooser if there are cards to
  // pick from and goes straight to adding a card if not, because only cards can pay there. The
  // scheduled row decides by `noPaymentMths` instead, as bank accounts count for it too.
  return (
    <View>
      {!noPaymentMths && !first ? (
        <VorplaTextV2 dynamicType="Footnote" color="error" style={styles.warning}>
          {i18n.t('noFirstWarning')}
        </VorplaTextV2>
      ) : null}
      <Row
        style={[styles.lines, line]}
        label={i18n.t('firstPayment')}
        isBusy={!!pending.first}
        addition={
          <VorplaTextV2 dynamicType="Footnote" color="info">
            {i18n.t('cardOnly')}
          </VorplaTextV2>
        }
      >
        {first
          ? chosen(first, 'first_payment')
          : add(i18n.t('addCardButtonLabel'), cards.length ? () => setChooser('first_payment') : onAddCard)}
      </Row>
      <ScheduledRow isBusy={!!pending.scheduled}>
        {scheduled
          ? chosen(scheduled, 'sched_payment')
          : add(addTitle, noPaymentMths ? onAddCard : () => setChooser('sched_payment'))}
      </ScheduledRow>
      <CardFeeCallout scheduled={scheduled} />
      {dialog}
    </View>
  );
}

type RowProps = {
  label: string;
  addition?: ReactNode;
  /** The label names one of the shopper's methods. */
  isPrivate?: boolean;
  /** The default is being changed. */
  isBusy: boolean;
  style?: object;
  children: ReactNode;
};

/**
 * The loading dots replace the children, so the chooser can't be opened from a row whose default
 * is still being changed. With `isPrivate` the row isn't unmasked and its label is excluded,
 * because the label then names a saved method instead of being fixed text.
 */
function Row({ label, addition, isPrivate = false, isBusy, style, children }: RowProps) {
  return (
    <View fsClass={isPrivate ? undefined : 'fs-unmask'} style={[styles.row, style]}>
      <View style={styles.label}>
        <VorplaTextV2 fsClass={isPrivate ? 'fs-exclude' : undefined} style={styles.labelText}>
          {label}
        </VorplaTextV2>
        {addition}
      </View>
      {isBusy ? <LoadingDots size={8} /> : children}
    </View>
  );
}

/**
 * Wraps `Row` to add a question mark that opens a tooltip. The tooltip finds its place through the
 * ref on the icon and is drawn inside this view, which is why `styles.top` lifts the view above
 * the siblings that follow, such as the fee callout.
 */
function ScheduledRow({ isBusy, children }: Pick<RowProps, 'isBusy' | 'children'>) {
  const { colors } = useAppTheme();
  const question = useRef<View>(null);
  const [isExplained, setIsExplained] = useState(false);
  return (
    <View fsClass="fs-exclude" style={styles.top}>
      <Row
        style={[styles.bottomLine, { borderColor: colors.divider }]}
        isBusy={isBusy}
        label={i18n.t('schedPayment')}
        addition={
          <TouchableOpacity
            ref={question}
            accessibilityRole="button"
            accessibilityLabel={i18n.t('schedPayTooltipLabel')}
            hitSlop={14}
            onPress={() => setIsExplained(true)}
          >
            <MaterialIcon name="help-outline" size={16} color={colors.subTextV2} />
          </TouchableOpacity>
        }
      >
        {children}
      </Row>
      {isExplained ? (
        <VorplaTooltip
          targetRef={question}
          // Counts from the top of this row, as the bubble is drawn inside it, not from the top of the screen.
          customY={1}
          content={i18n.t('schedPayTooltip')}
          onDismiss={() => setIsExplained(false)}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.EIGTH,
    minHeight: 52,
    paddingVertical: Spacing.FOUR,
    paddingHorizontal: Spacing.SIXTEEN,
  },
  lines: { borderTopWidth: 1, borderBottomWidth: 1 },
  bottomLine: { borderBottomWidth: 1 },
  top: { zIndex: 1 },
  label: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Spacing.SIX },
  labelText: { fontSize: 15 },
  add: { fontSize: 13 },
  warning: { marginHorizontal: Spacing.SIXTEEN, marginBottom: Spacing.EIGTH },
});
