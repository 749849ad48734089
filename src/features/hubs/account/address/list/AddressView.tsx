/*
 * Draws one address as a row that opens on a press, with an optional delete link below. It keeps
 * no state: the caller decides whether the address can be removed and tells when that is under
 * way. The delete link stands outside the pressable part, so pressing it doesn't open the address
 * too.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { LinkButton } from '@/components/buttons/LinkButton';
import { BadgeView } from '@/components/containers/BadgeView';
import { LoadingDots } from '@/components/containers/LoadingDots';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { getCountryFullName } from '@/features/shopper/address/model/regionHelpers';
import { addressLines } from '@/features/shopper/address/model/addressFormHelpers';
import type { AddressRecord } from '@/features/shopper/address/model/types';

type Props = {
  /**
   * Its `is_default` alone decides about the badge, so a caller that doesn't want it passes a copy
   * with `false`.
   */
  item: AddressRecord;
  /** Opens the address. */
  showModal: () => void;
  /** Without it the address can't be removed. */
  onDeleteButtonPress?: () => void;
  /**
   * Blocks opening the address and puts loading dots in the place of the delete link, so that a
   * second request can't be started from this row.
   */
  isBeingDeleted?: boolean;
  /** A line above it, between it and the row before. */
  hasDivider?: boolean;
};

/** One address of a list. */
export function AddressView({
  item,
  showModal,
  onDeleteButtonPress,
  isBeingDeleted = false,
  hasDivider = false,
}: Props) {
  const { colors } = useAppTheme();
  // The first line matters most: it has the stronger color, and it completes the label of the
  // delete link. With several rows, a screen reader would otherwise read the same "delete" for
  // each.
  const lines = addressLines(item, getCountryFullName(item.country_code));
  // The address lines are kept out of session recordings by `fsClass`. They are keyed by index
  // because two lines may read the same. The dots are checked before the delete handler, so they
  // show even for a row without one.
  return (
    <View style={[styles.row, hasDivider && { borderTopWidth: 0.5, borderColor: colors.border }]}>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={isBeingDeleted}
        onPress={showModal}
        style={styles.address}
      >
        <View style={styles.lines} fsClass="fs-exclude">
          {lines.map((line, index) => (
            <VorplaTextV2 key={index} dynamicType="Subhead" color={index ? 'info' : 'default'}>
              {line}
            </VorplaTextV2>
          ))}
        </View>
        {item.is_default ? <BadgeView text={i18n.t('default')} color={colors.divider} /> : null}
        <View role="img" aria-label={i18n.t('edit')}>
          <MaterialIcon name="chevron-right" size={24} color={colors.disableAction} />
        </View>
      </TouchableOpacity>
      {isBeingDeleted ? (
        <View style={styles.delete}>
          <LoadingDots size={8} />
        </View>
      ) : onDeleteButtonPress ? (
        <LinkButton
          accessibilityRole="button"
          accessibilityLabel={`${i18n.t('delete')}, ${lines[0]}`}
          title={i18n.t('delete')}
          onPress={onDeleteButtonPress}
          style={styles.delete}
        />
      ) : null}
    </View>
  );
}

/**
 * `lines` takes the free width, so long addresses wrap and the badge and the chevron stay at the
 * right edge. `delete` is shared by the link and the dots, which keeps them in the same spot when
 * one replaces the other.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: Spacing.SIXTEEN, paddingVertical: Spacing.EIGTH + Spacing.FOUR },
  address: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  lines: { flex: 1, gap: Spacing.TWO },
  delete: { alignSelf: 'flex-start', marginTop: Spacing.FOUR },
});
