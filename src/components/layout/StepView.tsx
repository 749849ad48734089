/*
 * Sets a bullet beside a title and a description, with the bullet kept at the top when the text
 * grows taller. Bullet and text can each be replaced by the caller's own node, independently of
 * the other. Plain strings get the step's typography, while nodes pass through untouched.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import type { DynamicType, FontWeightName } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';

/**
 * Applies to strings only; a title or description given as a node ignores it.
 */
type TextLook = { dynamicType?: DynamicType; fontWeight?: FontWeightName };

type StepViewProps = {
  /**
   * Shown inside the default bullet, so it has no effect beside a `customBullet`.
   */
  step?: number | string;
  /**
   * Replaces the bullet unless it is null or undefined; false therefore leaves the step without a
   * bullet. `customContent` follows the same rule.
   */
  customBullet?: ReactNode;
  title?: ReactNode;
  titleProps?: TextLook;
  description?: ReactNode;
  descriptionProps?: TextLook;
  /** In place of title and description. */
  customContent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Diameter at a font scale of 1.
 */
const BULLET = 24;

/** One numbered step of an explanation. */
export function StepView({
  step,
  customBullet,
  title,
  titleProps,
  description,
  descriptionProps,
  customContent,
  containerStyle,
}: StepViewProps) {
  const { colors } = useAppTheme();
  // The circle grows with the user's font size so that the number keeps fitting: at a scale of 1.5
  // it is 36 wide with a radius of 18.
  const size = BULLET * useWindowDimensions().fontScale;
  return (
    <View style={[styles.row, containerStyle]}>
      {customBullet ?? (
        <View
          style={[
            styles.bullet,
            { width: size, height: size, borderRadius: size / 2, backgroundColor: colors.actionTransparent },
          ]}
        >
          <VorplaTextV2 dynamicType="Footnote" color="secondary">
            {step}
          </VorplaTextV2>
        </View>
      )}
      <View style={styles.texts}>
        {customContent ?? (
          <>
            {typeof title === 'string' ? (
              <VorplaTextV2
                dynamicType={titleProps?.dynamicType ?? 'Subhead'}
                fontWeight={titleProps?.fontWeight}
                style={styles.title}
              >
                {title}
              </VorplaTextV2>
            ) : (
              title
            )}
            {typeof description === 'string' ? (
              <VorplaTextV2
                dynamicType={descriptionProps?.dynamicType ?? 'Footnote'}
                fontWeight={descriptionProps?.fontWeight}
                color="info"
                style={styles.description}
              >
                {description}
              </VorplaTextV2>
            ) : (
              description
            )}
          </>
        )}
      </View>
    </View>
  );
}

/**
 * The row aligns to the top, but the texts centre themselves. A single short line thus sits level
 * with the middle of the bullet, while a long text sets the row's height and leaves the bullet at
 * its first line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: Spacing.EIGTH },
  bullet: { alignItems: 'center', justifyContent: 'center' },
  texts: {
    flex: 1,
    alignSelf: 'center',
    justifyContent: 'center',
    marginHorizontal: Spacing.SIXTEEN,
    marginBottom: Spacing.EIGTH,
  },
  title: { marginRight: Spacing.SIXTEEN, marginBottom: Spacing.EIGTH },
  description: { marginRight: Spacing.SIXTEEN },
});
