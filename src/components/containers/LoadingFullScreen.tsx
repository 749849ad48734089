/*
 * Fills a screen with pulsing dots, a title and a subtitle, and colours the status bar to match.
 * The inner content is exported as well, for use without the screen and its status bar.
 */
import { StatusBar, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsFocused } from '@react-navigation/native';
import { useAppDispatch } from '@/core/store/hooks';
import { useSetStatusBarColor } from '@/core/store/statusBar';
import { Spacing } from '../styles/spacing';
import { theme } from '../styles/theme';
import { VorplaTextV2 } from '../text/VorplaTextV2';
import { LoadingDots } from './LoadingDots';

type Texts = { title: string; subTitle: string };

/**
 * Read once from the fixed theme, not through the hook, so it doesn't follow a theme change. Bar
 * and screen share it.
 */
const background = theme.colors.backgroundSecondary;

/** A wait that takes the whole screen, up into the status bar, and says what it is for. */
export function LoadingFullScreen({ customStyle, ...texts }: Texts & { customStyle?: StyleProp<ViewStyle> }) {
  // A screen can stay mounted beneath another one. Without this check its status bar settings
  // would still apply there.
  const isFocused = useIsFocused();
  useSetStatusBarColor(background, 0, useAppDispatch());
  return (
    <View style={[customStyle, styles.screen]}>
      {isFocused && <StatusBar backgroundColor={background} barStyle="dark-content" />}
      <LoadingContent {...texts} />
    </View>
  );
}

export function LoadingContent({ title, subTitle }: Texts) {
  // Grouped into one element, so that a screen reader reads title and subtitle together.
  return (
    <View role="status" accessible style={styles.column}>
      <LoadingDots size={24} style={styles.animation} />
      <VorplaTextV2 dynamicType="Title2" style={styles.text}>
        {title}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.text}>
        {subTitle}
      </VorplaTextV2>
    </View>
  );
}

/**
 * `screen` is applied after `customStyle`, so its background and centring can't be overridden.
 */
const styles = StyleSheet.create({
  screen: { flexGrow: 1, justifyContent: 'center', backgroundColor: background },
  column: {
    alignItems: 'center',
    gap: Spacing.SIXTEEN,
    padding: Spacing.SIXTEEN,
    paddingTop: Spacing.TWENTYFOUR,
  },
  animation: { width: 140, height: 140 },
  text: { textAlign: 'center' },
});
