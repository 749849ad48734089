/*
 * Draws a row of titled pills that scrolls sideways, one for each kind of card it is given, with a
 * picture and a button that calls that pill's own handler. The button is exported too, for other
 * rows that repeat one word. The caller decides which kinds there are, their order and what a
 * press does; no state is kept here.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CardPicture } from '@/features/paying/giftCards/common/CardPicture';
import { SmallCard } from './SmallCard';

/**
 * The title is also the React key, so two pills in one row must not share it. pillType draws the
 * small card for the two virtual kinds; a gift card shows its logo instead, or no picture when
 * there is no URI.
 */
type TitlePill = {
  pillType: 'gift-card' | 'single-use' | 'multi-use';
  title: string;
  giftCardLogoUri?: string;
  onPress: () => void;
};

/** The kinds of cards that the shopper can pay with here. */
export const HorizontalTitlePills = ({ pills }: { pills: TitlePill[] }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    fsClass="fs-mask"
    contentContainerStyle={styles.row}
  >
    {pills.map(({ pillType, title, giftCardLogoUri, onPress }) => (
      <View key={title} style={styles.pill}>
        {pillType !== 'gift-card' ? <SmallCard type={pillType} /> : null}
        {giftCardLogoUri ? <CardPicture source={giftCardLogoUri} width={30} /> : null}
        <VorplaTextV2 dynamicType="Subhead">{title}</VorplaTextV2>
        <View style={styles.divider} />
        <PillButton title={i18n.t('payWithGiftCard.viewButton')} of={title} onPress={onPress} />
      </View>
    ))}
  </ScrollView>
);

/**
 * "of" names what the button acts on and is only heard: a title "View" with of "Gift cards" shows
 * "View" and is read as "View Gift cards".
 */
type ButtonProps = { title: string; of: string; color?: string; onPress: () => void };

/** One of several with the same word: a screen reader also hears what it is for. */
export const PillButton = ({ title, of, color, onPress }: ButtonProps) => (
  <BaseButton
    text={title}
    accessibilityLabel={`${title} ${of}`}
    textProps={{ dynamicType: 'Subhead' }}
    color={color}
    onPress={onPress}
    style={styles.button}
  />
);

/**
 * The pill sets no height or vertical padding of its own. The button's least height of 44 is what
 * gives the row its height.
 */
const styles = StyleSheet.create({
  row: { gap: Spacing.EIGTH, paddingHorizontal: Spacing.SIXTEEN },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    paddingHorizontal: Spacing.EIGTH + Spacing.FOUR,
    borderWidth: 1,
    borderColor: theme.colors.borderLight,
    borderRadius: 5,
  },
  divider: { width: 1, height: 20, backgroundColor: theme.colors.dividerV2 },
  button: { minWidth: 44, minHeight: 44 },
});
