import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { LoadingDots } from '../containers/LoadingDots';
import { type IconName, MaterialIcon } from '../icons/MaterialIcon';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import { VorplaTextV2 } from '../text/VorplaTextV2';

type RowProps = {
  icon?: IconName;
  /** In place of the icon: a logo. */
  left?: ReactNode;
  title: string;
  subtitle?: string;
  /** At the far end: an amount, a date, the present choice. */
  value?: string;
  /** At the far end: a badge; a switch, if the row itself can't be pressed. */
  right?: ReactNode;
  /** Makes it a button with an arrow. */
  onPress?: () => void;
  /** What it started isn't over: it takes no presses meanwhile. */
  isBusy?: boolean;
  /** What recordings may see of title and subtitle. */
  fsClass?: string;
  testID?: string;
};

/** One line of a list or a card. */
export function Row({
  icon,
  left,
  title,
  subtitle,
  value,
  right,
  onPress,
  isBusy = false,
  fsClass,
  testID,
}: RowProps) {
  const { colors } = useAppTheme();
  const content = (
    <>
      {left ?? (icon ? <MaterialIcon name={icon} size={22} color={colors.icons.main} /> : null)}
      <View style={styles.texts} fsClass={fsClass}>
        <VorplaTextV2 dynamicType="Callout">{title}</VorplaTextV2>
        {subtitle ? (
          <VorplaTextV2 dynamicType="Body" color="info">
            {subtitle}
          </VorplaTextV2>
        ) : null}
      </View>
      {value ? (
        <VorplaTextV2 dynamicType="Subhead" style={styles.value}>
          {value}
        </VorplaTextV2>
      ) : null}
      {right}
    </>
  );
  if (!onPress) {
    return (
      <View testID={testID} style={styles.row}>
        {content}
      </View>
    );
  }
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      aria-busy={isBusy}
      disabled={isBusy}
      testID={testID}
      onPress={onPress}
      style={[styles.row, styles.button]}
    >
      {content}
      {isBusy ? (
        <LoadingDots size={8} />
      ) : (
        <MaterialIcon name="chevron-right" size={24} color={colors.grayIcon} style={styles.arrow} />
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    minHeight: Spacing.FORTYEIGHT,
    paddingVertical: Spacing.EIGTH,
  },
  texts: { flex: 1 },
  value: { maxWidth: '45%', textAlign: 'right' },
  arrow: { marginHorizontal: -Spacing.SIX },
  // Else the browser's mark of the focus goes around the arrow's empty edge too.
  button: { overflow: 'hidden' },
});
