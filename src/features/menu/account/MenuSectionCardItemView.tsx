import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BadgeView } from '@/components/containers/BadgeView';
import { LoadingDots } from '@/components/containers/LoadingDots';
import { type IconName, MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

export type MenuItem = {
  icon: IconName;
  /** Already translated. */
  text: string;
  onPress: () => void;
  isNew?: boolean;
  /** What it started isn't over: it takes no presses meanwhile. */
  isBusy?: boolean;
  testId?: string;
};

export function MenuSectionCardItemView({ icon, text, onPress, isNew, isBusy = false, testId }: MenuItem) {
  const { colors } = useAppTheme();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={isBusy}
      disabled={isBusy}
      testID={testId}
      onPress={onPress}
      style={styles.row}
    >
      <MaterialIcon name={icon} size={20} color={colors.icons.main} />
      <VorplaTextV2 dynamicType="Callout" style={styles.text}>
        {text}
      </VorplaTextV2>
      {isNew ? <BadgeView text={i18n.t('accountPage.newBadge')} color={colors.actionBackground} /> : null}
      <View style={styles.spacer} />
      {isBusy ? (
        <LoadingDots size={8} />
      ) : (
        <MaterialIcon name="chevron-right" size={24} color={colors.disableAction} />
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: Spacing.FORTYEIGHT, gap: Spacing.SIXTEEN },
  text: { flexShrink: 1 },
  spacer: { flex: 1 },
});
