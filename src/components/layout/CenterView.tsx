/*
 * Lays out centred content in one of two ways: the caller's own children alone, or a fixed column
 * of upper part, title, subtitle, button and lower part. Both share the same outer view, so
 * `containerStyle` and `fsClass` work alike in either.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { BaseButton } from '../buttons/BaseButton';
import { Spacing } from '../styles/spacing';
import type { DynamicType, FontWeightName } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';

export type CenterViewProps = {
  /** In place of everything below. */
  children?: ReactNode;
  upperChildren?: ReactNode;
  title?: string;
  /**
   * Falls back to a medium 'Title3'. The style comes last in the list, so it can override the
   * title's margins and alignment.
   */
  titleProps?: { dynamicType?: DynamicType; fontWeight?: FontWeightName; style?: StyleProp<TextStyle> };
  /**
   * A string gets the subtitle's look and margins; an element is rendered as it is and brings its
   * own.
   */
  subTitle?: ReactNode;
  /**
   * Decides whether the button is there; `optionalButtonOnPress` without a title shows none.
   */
  optionalButtonTitle?: string;
  optionalButtonOnPress?: () => void;
  lowerChildren?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  fsClass?: string;
};

/** A page's content in its middle. */
export function CenterView({
  children,
  upperChildren,
  title,
  titleProps,
  subTitle,
  optionalButtonTitle,
  optionalButtonOnPress,
  lowerChildren,
  containerStyle,
  fsClass,
}: CenterViewProps) {
  // Tests for a truthy value, so null, false or an empty string leads to the column below.
  if (children) {
    return (
      <View style={[styles.body, containerStyle]} fsClass={fsClass}>
        <View style={styles.children}>{children}</View>
      </View>
    );
  }
  // The title drops its bottom margin when a subtitle follows, since a string subtitle has a
  // vertical margin of its own and the two would add up. The header role depends on a title, so an
  // empty text isn't announced as a heading.
  return (
    <View style={[styles.body, containerStyle]} fsClass={fsClass}>
      {upperChildren ? <View style={styles.upper}>{upperChildren}</View> : null}
      <VorplaTextV2
        dynamicType={titleProps?.dynamicType ?? 'Title3'}
        fontWeight={titleProps?.fontWeight ?? 'medium'}
        accessibilityRole={title ? 'header' : undefined}
        style={[styles.title, { marginBottom: subTitle ? 0 : Spacing.EIGTH }, titleProps?.style]}
      >
        {title}
      </VorplaTextV2>
      {typeof subTitle === 'string' && subTitle ? (
        <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.subTitle}>
          {subTitle}
        </VorplaTextV2>
      ) : (
        subTitle
      )}
      {optionalButtonTitle ? (
        <BaseButton type="text" text={optionalButtonTitle} onPress={optionalButtonOnPress} />
      ) : (
        // Keeps the room of the button, but is none to keyboard and screen reader.
        <VorplaTextV2 dynamicType="Body" aria-hidden />
      )}
      {lowerChildren ? <View style={styles.lower}>{lowerChildren}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  children: { maxWidth: '100%' },
  upper: { marginBottom: Spacing.TWENTYFOUR },
  title: { marginHorizontal: Spacing.SIXTEEN, textAlign: 'center' },
  subTitle: { textAlign: 'center', marginHorizontal: Spacing.SIXTEEN, marginVertical: Spacing.EIGTH },
  lower: { marginHorizontal: Spacing.SIXTEEN },
});
