/*
 * Shows a looping animation above a title and a subtitle, with sizes taken from the frame's width
 * and the window's height.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { i18n } from '@/core/i18n/i18n';
import { VectorAnimation } from '@/platform/animation';

/** While the app is made ready for the account. */
export function LoginLoadingView() {
  // The animation is a square of half this width: 195 for a frame of 390.
  const width = useFrameWidth();
  const { height } = useWindowDimensions();
  // A window 800 high gives 800 * 0.9 * 0.95 = 684. `SHEET_SHARE` is declared further down, which
  // works because it is read at render time, after the module has run.
  return (
    <View role="progressbar" style={[styles.column, { height: height * SHEET_SHARE * 0.95 }]}>
      <VectorAnimation
        source={require('@/assets/animations/splash.json')}
        autoPlay
        loop
        style={{ width: width / 2, height: width / 2 }}
      />
      <VorplaTextV2 dynamicType="Title2" fontWeight="bold" style={styles.title}>
        {i18n.t('loginWithBottomsheet.loadingView.title')}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Caption1" color="info">
        {i18n.t('loginWithBottomsheet.loadingView.subtitle')}
      </VorplaTextV2>
    </View>
  );
}

/** How much of the window the sheet may take. */
const SHEET_SHARE = 0.9;

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: Spacing.SIXTEEN },
});
