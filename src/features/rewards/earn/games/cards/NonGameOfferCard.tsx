/*
 * Draws an app on offer inside BaseOfferCard, with its icon on the left and its name and reward on
 * the right. The reward is worked out by RewardAmountDisplay from the campaign alone, and the
 * frame and the button share one onPress.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlaytimeCampaign } from '@/platform/playtime';
import { i18n } from '@/core/i18n/i18n';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { OfferCardImage } from '../../cards/OfferCardImage';
import { BaseOfferCard } from './BaseOfferCard';
import { OfferCardButton, OfferCardChip, RewardAmountDisplay } from './offerCardParts';

type Props = {
  campaign: PlaytimeCampaign;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  chipText?: string;
  showButton?: boolean;
};

/** An app on offer. */
export function NonGameOfferCard({ campaign, onPress, containerStyle, chipText, showButton = true }: Props) {
  // The chip is positioned absolutely, so it takes no room and the row below it stays where it is
  // with or without one. Styles from the caller follow the card's own and can change its width.
  return (
    <BaseOfferCard
      testID="non-game-offer-card"
      onPress={onPress}
      containerStyle={[styles.card, containerStyle]}
      button={showButton && <OfferCardButton buttonText={i18n.t('playtime.downloadNow')} onPress={onPress} />}
    >
      <OfferCardChip chipText={chipText} />
      <View style={styles.row}>
        <OfferCardImage
          imageSource={campaign.iconImage}
          placeholderIcon="cellphone"
          imageStyle={styles.icon}
        />
        <View style={styles.texts}>
          <VorplaTextV2 dynamicType="Subhead" numberOfLines={2} style={styles.name}>
            {campaign.appName}
          </VorplaTextV2>
          <RewardAmountDisplay campaign={campaign} />
        </View>
      </View>
    </BaseOfferCard>
  );
}

/**
 * The texts take the width that the 80 wide icon leaves, so a long name wraps, and is cut after
 * two lines, instead of widening the card.
 */
const styles = StyleSheet.create({
  card: { width: 240 },
  row: { flexDirection: 'row', gap: Spacing.EIGTH, padding: Spacing.EIGTH },
  icon: { width: 80, height: 80, borderRadius: 8 },
  texts: { flex: 1, gap: Spacing.FOUR },
  name: { fontSize: 16, fontWeight: '600' },
});
