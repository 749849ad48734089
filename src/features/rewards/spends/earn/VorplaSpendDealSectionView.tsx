/*
 * Draws one pressable row for a deal: the logo, the store's name over the deal's text, and the
 * award under a token icon. The award has no field of its own. highlightOf takes the first amount
 * or percentage out of the title, so "Earn 5% back" shows "5%", and a title without either leaves
 * just the icon.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/webImage';
import { SpendTokenIcon } from '@/components/icons/SpendTokenIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { SpendDeal } from '../model/types';
import { highlightOf } from './dealHighlightHelpers';

/**
 * The title is never shown whole: the words come from merchantName and content. Where a press
 * leads is up to the caller.
 */
type Props = { deal: SpendDeal; onPress: () => void };

/** A store that gives credit, and how much. */
export function VorplaSpendDealSectionView({ deal, onPress }: Props) {
  return (
    <Pressable accessibilityRole="button" fsClass="fs-unmask" onPress={onPress} style={styles.row}>
      <Image accessibilityLabel="" source={deal.logoUrl} contentFit="contain" style={styles.logo} />
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Body" fontWeight="medium" numberOfLines={1}>
          {deal.merchantName}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Caption1" color="info">
          {deal.content}
        </VorplaTextV2>
      </View>
      <View style={styles.award}>
        <SpendTokenIcon width={20} height={20} />
        <VorplaTextV2 dynamicType="Body" fontWeight="bold">
          {highlightOf(deal.title)}
        </VorplaTextV2>
      </View>
    </Pressable>
  );
}

/**
 * A radius of 19 is half of 38, which makes the logo a circle. texts takes the width that logo and
 * award leave.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    paddingVertical: Spacing.EIGTH + Spacing.FOUR,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.divider,
  },
  logo: {
    width: 38,
    height: 38,
    borderRadius: 19,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.borderLight,
  },
  texts: { flex: 1 },
  award: { alignItems: 'center' },
});
