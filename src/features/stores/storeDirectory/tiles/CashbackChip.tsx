/*
 * Shows a store's cashback rate, either as a bare line of text or as that line inside a chip with
 * the cashback icon. CashbackChip decides whether there is a rate to show and whether the chip
 * takes presses, then leaves the wording to CashbackLine. CashbackLine can also be placed on its
 * own, and then draws whatever rate it is given, so its caller has to check first.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { i18n } from '@/core/i18n/i18n';
import { CashbackIcon } from '@/components/icons/CashbackIcon';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

const { success } = theme.colors.alerts;

type ArrowProps = { width?: number; height?: number; color?: string; testID?: string };

/** Marks a rate that is the highest of several. */
export function ArrowWarmUpIcon({ width = 24, height = 24, color = '#1F1F1F', testID }: ArrowProps) {
  return (
    <Svg width={width} height={height} viewBox="0 -960 960 960" testID={testID}>
      <Path
        d="M480-440v-380M280-620l200-200 200 200M480-290v-40M480-140v-40"
        fill="none"
        stroke={color}
        strokeWidth={80}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

type LineProps = {
  cashback: number;
  isUpTo?: boolean;
  /** For narrow places: the arrow alone says "up to". */
  isShort?: boolean;
};

/**
 * The arrow follows isUpTo alone, while the wording also depends on isShort. A rate of 5 with both
 * flags set gives the arrow and the plain 'cashback.back' text; without isShort it gives the arrow
 * and 'cashback.upTo'.
 */
export function CashbackLine({ cashback, isUpTo = false, isShort = false }: LineProps) {
  return (
    <View style={styles.row}>
      {isUpTo && <ArrowWarmUpIcon width={16} height={16} color={success.icon} testID="arrow-warm-up-icon" />}
      <VorplaTextV2 dynamicType="Caption2" fontWeight="medium" style={styles.text}>
        {i18n.t(isUpTo && !isShort ? 'cashback.upTo' : 'cashback.back', { cashback })}
      </VorplaTextV2>
    </View>
  );
}

type Props = { cashback?: number | null; isUpTo?: boolean; onCashbackPress?: () => void };

export function CashbackChip({ cashback, isUpTo, onCashbackPress }: Props) {
  // A rate of 0 counts as no cashback, just like null and undefined, so a caller can pass an
  // optional program's rate straight through.
  if (!cashback) return null;
  const chip = (
    <Chip
      chipType={CHIP_TYPE.CHIP_LABEL_SUCCESS}
      content={
        <View style={[styles.row, styles.inChip]}>
          <CashbackLine cashback={cashback} isUpTo={isUpTo} />
          <CashbackIcon width={16} height={16} />
        </View>
      }
    />
  );
  // Without a handler the chip stays outside a Pressable, so screen readers don't announce a
  // button that does nothing.
  if (!onCashbackPress) return chip;
  return (
    <Pressable accessibilityRole="button" hitSlop={10} onPress={onCashbackPress} style={styles.shrinks}>
      {chip}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', flexShrink: 1 },
  inChip: { gap: Spacing.FOUR, paddingHorizontal: 6, paddingVertical: Spacing.FOUR },
  // A product's tile leaves it no more room than it needs.
  text: { color: success.copy, textAlign: 'center', flexShrink: 1, letterSpacing: 0 },
  shrinks: { flexShrink: 1 },
});
