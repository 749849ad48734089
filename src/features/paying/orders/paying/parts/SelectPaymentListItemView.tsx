/*
 * Draws one instalment as a checkbox row and keeps no state: the parent says whether it is
 * selected or locked, and which sides of its outline to draw. A locked row shows its status in
 * place of the step and the amount, and can't be pressed. Styles are laid over each other, so the
 * outline of a marked row wins over the plain border and the rounded ends of the list.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { DateTimeLib, localPattern } from '@/core/i18n/dateTime';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { PaymentStatus, type PaymentStatusText } from '../../model/orderConstants';
import { getPaymentStatusColor, getPaymentStatusIcon } from '../../model/orderHelpers';
import type { SelectablePayment } from '../selectablePayments';

type Props = Pick<
  SelectablePayment,
  'paymentStatus' | 'date' | 'installmentNumber' | 'totalNumberOfInstallments'
> & {
  /** Cents. */
  amount: number;
  isSelected: boolean;
  /** Neighbours that are selected, too, share one outline. */
  hasTopBorderWhenSelected: boolean;
  /**
   * Two selected neighbours both drop the border between them. With rows 2 and 3 of 4 selected,
   * row 2 has only the top border and row 3 only the bottom one, besides their sides.
   */
  hasBottomBorderWhenSelected: boolean;
  /**
   * Goes before isSelected in everything the row shows.
   */
  cannotSelectPaymentToPay: boolean;
  onPress: () => void;
};

const RADIUS = 8;
/** Worth a word beside an instalment that can be paid. */
const toldStatuses: string[] = [
  PaymentStatus.Failed,
  PaymentStatus.Late,
  PaymentStatus.Overdue,
  PaymentStatus.Rescheduled,
];

/** One instalment to choose. */
export function SelectPaymentListItemView({
  paymentStatus,
  date,
  installmentNumber: number,
  totalNumberOfInstallments: total,
  amount,
  isSelected,
  hasTopBorderWhenSelected,
  hasBottomBorderWhenSelected,
  cannotSelectPaymentToPay: isLocked,
  onPress,
}: Props) {
  const { colors } = useAppTheme();
  const status = paymentStatus as PaymentStatusText;
  // A status without a colour of its own gets the colour of secondary text.
  const statusColor = getPaymentStatusColor(status) ?? colors.subTextV2;
  const statusText = paymentStatus ? i18n.t(paymentStatus) : '';
  // A locked row isn't marked even if the parent has it selected, neither in its looks nor for a
  // screen reader.
  const isMarked = isSelected && !isLocked;
  // parseZone reads the day in the offset that the date itself carries, so the phone's time zone
  // doesn't move an instalment to the day before or after.
  const day = DateTimeLib.parseZone(date).format(localPattern(ConfigMap.getCurrent().meta.dateFormat[8]));
  const step = i18n.t('selectPaymentsBottomSheet.itemStep', { step: number, totalSteps: total });

  // The lock is asked first, so a locked row gets the icon of its status and no box that looks as
  // if it could be ticked.
  const icon = isLocked
    ? { name: getPaymentStatusIcon(status), color: statusColor }
    : isSelected
      ? { name: 'check-box', color: colors.action }
      : { name: 'check-box-outline-blank', color: colors.grayIcon };
  // Used twice: for the ends of the whole list, and for the ends of a run of selected rows. The
  // corners are square where a row touches its neighbour.
  const radii = (isTop: boolean, isBottom: boolean) => ({
    borderTopLeftRadius: isTop ? RADIUS : 0,
    borderTopRightRadius: isTop ? RADIUS : 0,
    borderBottomLeftRadius: isBottom ? RADIUS : 0,
    borderBottomRightRadius: isBottom ? RADIUS : 0,
  });
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isMarked}
      aria-disabled={isLocked}
      disabled={isLocked}
      onPress={onPress}
      fsClass="fs-mask"
      testID={`payment-${number}-of-${total}`}
      style={[
        styles.row,
        { borderColor: colors.borderLight },
        radii(number === 1, number === total && total > 1),
        isMarked && {
          backgroundColor: colors.actionTransparent,
          borderColor: colors.action,
          borderTopWidth: hasTopBorderWhenSelected ? 1 : 0,
          // The text stays where it was.
          paddingTop: styles.row.paddingVertical + (hasTopBorderWhenSelected ? 0 : 1),
          borderBottomWidth: hasBottomBorderWhenSelected ? 1 : 0,
          paddingBottom: styles.row.paddingVertical + (hasBottomBorderWhenSelected ? 0 : 1),
          ...radii(hasTopBorderWhenSelected, hasBottomBorderWhenSelected),
        },
      ]}
    >
      <MaterialIcon {...icon} size={24} />
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Subhead">{day}</VorplaTextV2>
        {isLocked ? (
          <VorplaTextV2 dynamicType="Caption1" style={{ color: statusColor }}>
            {statusText}
          </VorplaTextV2>
        ) : (
          <VorplaTextV2 dynamicType="Caption1" color="info">
            {step}
            {toldStatuses.includes(paymentStatus) ? (
              <VorplaTextV2 dynamicType="Caption1" style={{ color: statusColor }}>
                {` • ${statusText}`}
              </VorplaTextV2>
            ) : null}
          </VorplaTextV2>
        )}
      </View>
      {isLocked ? null : <VorplaTextV2 dynamicType="Subhead">{i18n.formatCents(amount)}</VorplaTextV2>}
    </Pressable>
  );
}

/**
 * The border of 1 and the padding of 10 belong to the sums above: a marked row without a border on
 * one side gets a padding of 11 there, so both come to 11. A change of borderWidth needs the same
 * change there.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    minHeight: Spacing.FIFTYSIX,
    paddingHorizontal: Spacing.SIXTEEN,
    paddingVertical: 10,
    borderWidth: 1,
  },
  texts: { flex: 1, gap: Spacing.TWO },
});
