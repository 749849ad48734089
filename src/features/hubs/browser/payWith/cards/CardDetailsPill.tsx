/*
 * Draws one value of a card as a rounded pill that calls the caller's handler when pressed, in two
 * layouts. One puts a logo or a caption inside the pill, before the value; the other stacks the
 * caption above it. Both pass their contents to the same private pill, which owns the touch
 * target, the row layout and the spoken label, so a change there reaches both. Nothing is copied
 * or remembered here: that is the handler's work.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { ColorsV2 } from '@/components/styles/colors';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { SmallCard } from './SmallCard';

type PillProps = { onPress: () => void; label: string; children: ReactNode; style?: StyleProp<ViewStyle> };

/** A value that a press copies. */
const Pill = ({ onPress, label, children, style }: PillProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    activeOpacity={0.6}
    onPress={onPress}
    style={[styles.pill, style]}
  >
    {children}
  </TouchableOpacity>
);

type DetailsProps = {
  /**
   * The logo counts only with type 'logo'. The text is needed either way, as the fallback and as
   * part of the spoken label.
   */
  actionLeft: { type: 'logo' | 'text'; text: string; logo?: ReactNode };
  pillText: string;
  onPress: () => void;
};

/**
 * The label joins text and value even when a logo is drawn, so the caption is heard though it
 * isn't seen. With type 'logo' and no logo, the && gives a falsy value and the text is drawn
 * instead.
 */
export function CardDetailsPill({ actionLeft: { type, text, logo }, pillText, onPress }: DetailsProps) {
  return (
    <Pill onPress={onPress} label={`${text} ${pillText}`}>
      {(type === 'logo' && logo) || (
        <VorplaTextV2 color="info" fsClass="fs-exclude">
          {text}
        </VorplaTextV2>
      )}
      <VorplaTextV2 fsClass="fs-exclude">{pillText}</VorplaTextV2>
    </Pill>
  );
}

type VerticalProps = {
  pillTitle: string;
  pillText: string;
  onPress: () => void;
  cardType?: 'single-use' | 'multi-use';
};

/**
 * cardType only decides whether a small card is drawn before the value. The pill has a minimum
 * width, so it keeps a size that can be pressed while pillText is still empty.
 */
export function VerticalCardDetailsPill({ pillTitle, pillText, onPress, cardType }: VerticalProps) {
  return (
    <View style={styles.column}>
      <VorplaTextV2 dynamicType="Footnote" fontWeight="medium" color="info" fsClass="fs-exclude">
        {pillTitle}
      </VorplaTextV2>
      <Pill onPress={onPress} label={`${pillTitle} ${pillText}`} style={styles.value}>
        {cardType ? <SmallCard type={cardType} /> : null}
        <VorplaTextV2 dynamicType="Body" fontWeight="medium" fsClass="fs-exclude">
          {pillText}
        </VorplaTextV2>
      </Pill>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacing.FOUR },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    minHeight: 44,
    paddingHorizontal: Spacing.SIXTEEN,
    borderRadius: 30,
    backgroundColor: ColorsV2.blackTransparent10,
  },
  value: { minWidth: 80 },
});
