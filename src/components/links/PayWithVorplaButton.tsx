/*
 * Draws a pill-shaped button with a translated caption, the orange letter mark and, to their
 * right, whatever the caller passes in. It keeps no state: a press goes straight to the caller's
 * `onPress`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { i18n } from '@/core/i18n/i18n';

import { VorplaOrangeV } from '../logos/VorplaOrangeV';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import { VorplaTextV2 } from '../text/VorplaTextV2';

type PayWithVorplaButtonProps = {
  onPress: () => void;
  /**
   * Sits in the same row as the caption and the mark, so it is centred with them and widens the
   * pill.
   */
  rightElement?: ReactNode;
  /**
   * Comes last in the pill's style list, so it can replace the background and the radius. It does
   * not reach the row or the text.
   */
  style?: StyleProp<ViewStyle>;
};

export function PayWithVorplaButton({ onPress, rightElement, style }: PayWithVorplaButtonProps) {
  const { colors } = useAppTheme();
  // `onPress` is called through a wrapper, so the touch event isn't handed to the caller's
  // function as an argument.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => onPress()}
      style={[styles.pill, { backgroundColor: colors.backgroundDarkPurple }, style]}
    >
      <View style={styles.row}>
        <VorplaTextV2 dynamicType="Caption1" fontWeight="medium" color="contrast" style={styles.text}>
          {i18n.t('paywithvc')}
        </VorplaTextV2>
        <VorplaOrangeV width={16} height={20} />
        {rightElement}
      </View>
    </TouchableOpacity>
  );
}

/**
 * The radius need not match the height: the ends stay fully round as long as the pill is no more
 * than 200 high.
 */
const styles = StyleSheet.create({
  pill: { alignItems: 'center', justifyContent: 'center', borderRadius: 100 },
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 12, marginVertical: Spacing.FOUR },
  text: { marginHorizontal: Spacing.FOUR, marginVertical: Spacing.EIGTH },
});
