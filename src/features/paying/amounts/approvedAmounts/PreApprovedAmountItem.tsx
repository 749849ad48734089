/*
 * Renders one approved amount as a tile with two separate press targets: the upper part opens the
 * amount, the link below cancels it. Both hand the whole request back to the caller, and the tile
 * itself changes nothing. The time left is worked out while rendering, so it moves on only when
 * the tile renders again.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { LinkButton } from '@/components/buttons/LinkButton';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { PurchaseRequest } from '@/features/paying/virtualCards/model/types';
import { hoursLeft } from './approvedAmountHelpers';

type Props = {
  item: PurchaseRequest;
  onItemPress: (item: PurchaseRequest) => void;
  onCancelPress: (item: PurchaseRequest) => void;
  /**
   * Comes after the tile's own style and so wins where both set the same property. The checkout
   * view sets the tile's width this way.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/** An approved amount, with the time that is left to spend it. */
export function PreApprovedAmountItem({ item, onItemPress, onCancelPress, containerStyle }: Props) {
  // A request without an available amount reads as zero.
  const amount = i18n.formatCents(item.available_amount_in_cents ?? 0);
  const hourCount = hoursLeft(item.expires_at);
  // With 150 minutes left the count is 2, with 90 it is 1, and with 20 it is still 1. Expired or
  // undated amounts give 0, which takes the plural like every count but 1.
  const hourText = i18n.t(hourCount === 1 ? 'vcPreApprovedAmountView.hour' : 'vcPreApprovedAmountView.hours');
  return (
    <View style={[styles.tile, containerStyle]}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.6}
        onPress={() => onItemPress(item)}
        style={styles.amount}
      >
        <View style={styles.texts}>
          <VorplaTextV2 dynamicType="Title3">{amount}</VorplaTextV2>
          <VorplaTextV2 dynamicType="Footnote" color="info">
            {i18n.t('vcPreApprovedAmountView.expires', { hourCount, hourText })}
          </VorplaTextV2>
        </View>
        <MaterialIcon name="chevron-right" size={24} color={theme.colors.action} />
      </TouchableOpacity>
      <LinkButton
        title={i18n.t('cancel')}
        accessibilityRole="button"
        accessibilityLabel={`${i18n.t('cancel')} ${amount}`}
        onPress={() => onCancelPress(item)}
        style={styles.cancel}
      />
    </View>
  );
}

/**
 * Without `flex-start` the cancel link would stretch across the tile, and a press far from its
 * text would cancel. The minimum height of 44 keeps the small link easy to hit.
 */
const styles = StyleSheet.create({
  tile: { borderRadius: 10, backgroundColor: theme.colors.backgroundSecondary },
  amount: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: Spacing.SIXTEEN, paddingTop: 12 },
  texts: { flex: 1 },
  cancel: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: Spacing.SIXTEEN,
  },
});
