import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { type IconName, MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = { icon: IconName; label: string; text: string; onPress: () => void; testID?: string };

/** One thing that is known about the shopper, and the way to change it. */
export function ProfileInfoBreadcrumb({ icon, label, text, onPress, testID }: Props) {
  const { colors } = useAppTheme();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      testID={testID}
      style={[styles.row, { borderColor: colors.borderTransparent }]}
    >
      <MaterialIcon name={icon} size={20} color={colors.lightTitle} />
      <View style={styles.texts} fsClass="fs-mask">
        <VorplaTextV2 dynamicType="Subhead" color="info">
          {label}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Callout" numberOfLines={1} fsClass="fs-exclude">
          {text}
        </VorplaTextV2>
      </View>
      <MaterialIcon name="chevron-right" size={24} color={colors.disableAction} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SIXTEEN,
    marginHorizontal: Spacing.SIXTEEN,
    paddingVertical: Spacing.SIXTEEN,
    borderBottomWidth: 0.5,
  },
  texts: { flex: 1, gap: Spacing.FOUR },
});
