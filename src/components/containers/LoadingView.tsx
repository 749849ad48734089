/*
 * Shows pulsing dots with an optional title below, grouped as one progress indicator for screen
 * readers.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { i18n } from '@/core/i18n/i18n';

import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import { VorplaTextV2 } from '../text/VorplaTextV2';
import { LoadingDots } from './LoadingDots';

/**
 * An empty title counts as none, and a size of 0 falls back to 16.
 */
type LoadingViewProps = { title?: string; size?: number; containerStyle?: StyleProp<ViewStyle> };

export function LoadingView({ title, size, containerStyle }: LoadingViewProps) {
  const { colors } = useAppTheme();
  // The dots have no text of their own, so without a title the label is the translated word for
  // loading. `containerStyle` comes last and can replace the card colour.
  return (
    <View
      role="progressbar"
      accessible
      aria-label={title || i18n.t('loading')}
      style={[styles.box, { backgroundColor: colors.card }, containerStyle]}
    >
      <LoadingDots size={size || 16} />
      {title ? (
        <VorplaTextV2 dynamicType="Title3" color="primary" style={styles.title}>
          {title}
        </VorplaTextV2>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  title: { textAlign: 'center', marginVertical: Spacing.EIGTH },
});
