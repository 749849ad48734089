/*
 * Draws an offer as one pressable card: the picture on top, then a line with title, distance and
 * opening status, then savings and a chip where there are any. All of it comes from the props, and
 * the card keeps no state. Memo compares props shallowly, so an onPress or containerStyle made
 * anew on each render of the parent makes the card render again as well.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Glyph } from '@/components/icons/Glyph';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { cardStyles, SavingsText, type OfferCardProps } from './cardParts';
import { HubView } from './HubView';

/**
 * logoUrl, category, uuid and hubViewUrl aren't read by the card itself; they reach HubView
 * through the spread of props. Its width and isRound stand after the spread, so they win over
 * props of the same name.
 */
type Props = Pick<
  OfferCardProps,
  | 'title'
  | 'logoUrl'
  | 'openCloseStatus'
  | 'distance'
  | 'savingsText'
  | 'chipText'
  | 'category'
  | 'containerStyle'
  | 'onPress'
> & { uuid: string; hubViewUrl?: string; hubviewImageWidth?: number };

/** The large card without a frame. */
export const LargeOfferCardV2 = memo(function LargeOfferCardV2(props: Props) {
  // The dot stands only between two values: a distance of '2 mi' with a status gives '2 mi • ' and
  // the status, while either one alone has no dot. The status is also the end of the translation
  // key, so a new value needs a text under offerCard, and all but 'openStatus' take the error
  // colour.
  const { title, openCloseStatus, distance, savingsText, chipText, containerStyle, onPress } = props;
  // The pressed style comes last, so it wins over containerStyle for as long as the finger is
  // down.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.card, containerStyle, pressed && cardStyles.pressed]}
    >
      <HubView {...props} width={props.hubviewImageWidth} isRound />
      <View style={styles.line}>
        <VorplaTextV2 dynamicType="Body" fontWeight="bold" numberOfLines={1} style={styles.title}>
          {title}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Caption1" color="info">
          {distance ? `${distance}${openCloseStatus ? ' • ' : ''}` : ''}
          {openCloseStatus ? (
            <VorplaTextV2
              dynamicType="Caption1"
              color={openCloseStatus === 'openStatus' ? 'success' : 'error'}
            >
              {i18n.t(`offerCard.${openCloseStatus}`)}
            </VorplaTextV2>
          ) : null}
        </VorplaTextV2>
      </View>
      {savingsText ? <SavingsText text={savingsText} dynamicType="Title3" /> : null}
      {chipText ? (
        <View style={styles.chip}>
          <Glyph
            family="MaterialCommunityIcons"
            name="arrow-up"
            size={16}
            color={theme.colors.successActionDark}
          />
          <VorplaTextV2 dynamicType="Caption1" fontWeight="medium" style={styles.chipText}>
            {chipText}
          </VorplaTextV2>
        </View>
      ) : null}
    </Pressable>
  );
});

/**
 * The title may shrink, so a long one is cut off before it pushes distance and status out of the
 * line. The chip's alignSelf keeps it as wide as its content, since a column stretches its
 * children by default.
 */
const styles = StyleSheet.create({
  chipText: { color: theme.colors.successActionDark },
  card: { gap: Spacing.FOUR },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH, paddingTop: Spacing.SIXTEEN },
  title: { flexShrink: 1 },
  chip: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: Spacing.FOUR,
    paddingHorizontal: Spacing.EIGTH,
    paddingVertical: Spacing.FOUR,
    borderRadius: 20,
    backgroundColor: theme.colors.lightGreenBackground,
  },
});
