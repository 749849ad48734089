import { Pressable, StyleSheet, View } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { cardStyles, SavingsText, type OfferCardProps } from './cardParts';
import { OfferLogo } from './OfferLogo';

type Props = Pick<
  OfferCardProps,
  'logoUrl' | 'distance' | 'savingsText' | 'category' | 'containerStyle' | 'onPress'
> & {
  /** Read out: the logo is all that shows it. */
  title?: string;
};

/** A logo with what its store gives back. */
export function CircularOfferCard(props: Props) {
  const { title, logoUrl, distance, savingsText, category, containerStyle, onPress } = props;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[title, savingsText, distance].filter(Boolean).join(', ')}
      onPress={onPress}
      style={({ pressed }) => [styles.card, containerStyle, pressed && cardStyles.pressed]}
    >
      <View style={styles.logo}>
        <OfferLogo logoUrl={logoUrl} category={category} size={68} />
      </View>
      {savingsText ? <SavingsText text={savingsText} dynamicType="Body" /> : null}
      {distance ? (
        <View style={styles.distance}>
          <MaterialIcon name="near-me" size={12} color={theme.colors.action} />
          <VorplaTextV2 dynamicType="Caption1" fontWeight="medium" style={styles.miles}>
            {distance}
          </VorplaTextV2>
        </View>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: Spacing.FOUR },
  logo: {
    borderRadius: 34,
    backgroundColor: theme.colors.background,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.12)',
  },
  distance: { flexDirection: 'row', alignItems: 'center', gap: Spacing.TWO },
  miles: { color: theme.colors.action },
});
