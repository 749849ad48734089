/*
 * A card to press that says by how much the shopper's spending power may grow, in the words of
 * `IncreaseSentence`. It fades in once when it mounts, and what a press does is left to `onPress`.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { IncreaseSentence } from './IncreaseSentence';

type Props = {
  increasedSpendingPowerInCents: number;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Read on mount only: a later change neither starts nor stops a fade.
   */
  displayAnimation?: boolean;
};

const { colors } = theme;

/** Announces a counter offer. */
export function SpendingPowerIncreaseBanner({
  increasedSpendingPowerInCents,
  onPress,
  containerStyle,
  displayAnimation = true,
}: Props) {
  // The lazy initialiser makes one value for the banner's whole life, so a re-render doesn't throw
  // it back to 0. Without animation it starts at 1, and the fade below runs unseen from 1 to 1.
  const [opacity] = useState(() => new Animated.Value(displayAnimation ? 0 : 1));
  useEffect(() => {
    // The web has no native driver, so there the fade runs in JavaScript.
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: 600,
      useNativeDriver: Platform.OS !== 'web',
    });
    fade.start();
    return () => fade.stop();
  }, [opacity]);

  return (
    <Animated.View testID="increase-banner" style={[{ opacity }, containerStyle]}>
      <Card hasBorder color="secondary" shadow="none" onPress={onPress}>
        <View style={styles.title}>
          <MaterialIcon name="bolt" size={24} color={colors.warningAction} />
          <VorplaTextV2 dynamicType="Headline" style={styles.words}>
            {i18n.t('spendingPowerIncreaseBanner.title')}
          </VorplaTextV2>
          <MaterialIcon name="chevron-right" size={24} color={colors.grayIcon} />
        </View>
        <IncreaseSentence texts="spendingPowerIncreaseBanner" cents={increasedSpendingPowerInCents} />
      </Card>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacing.FOUR, marginBottom: Spacing.FOUR },
  words: { flex: 1 },
});
