import { Pressable, StyleSheet } from 'react-native';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { OfferCardImage } from './OfferCardImage';
import { cardStyles, SavingsText, type OfferCardProps } from './cardParts';

type Props = Pick<
  OfferCardProps,
  'title' | 'logoUrl' | 'savingsText' | 'chipText' | 'containerStyle' | 'onPress'
>;

/** A gift card that pays back. */
export function EarnGiftCard({ title, logoUrl, savingsText, chipText, containerStyle, onPress }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.card, containerStyle, pressed && cardStyles.pressed]}
    >
      <OfferCardImage imageSource={logoUrl} imageStyle={styles.picture} />
      <VorplaTextV2 dynamicType="Body" fontWeight="bold" numberOfLines={1}>
        {title}
      </VorplaTextV2>
      {savingsText ? <SavingsText text={savingsText} dynamicType="Body" /> : null}
      {chipText ? (
        <Chip
          content={chipText}
          chipType={CHIP_TYPE.CHIP_LABEL_GREEN}
          chipTextSize="xSmall"
          fontWeight="bold"
          textTransform="none"
          style={styles.chip}
        />
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { width: 160, gap: Spacing.FOUR },
  picture: {
    width: 160,
    height: 100,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: theme.colors.borderLight,
  },
  chip: { alignSelf: 'flex-start', backgroundColor: theme.colors.successBackground },
});
