/*
 * Draws the lasting card with the caller's rows below it, and decides by the shopper's standing in
 * the plan whether logo and gradient go around them. The banner reads the same standing, but asks
 * whether the shopper may join.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { lightRainbowColors } from '@/components/styles/gradients';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { GradientFrame } from '@/features/paying/plans/common/GradientFrame';
import { PlanLogo } from '@/features/paying/plans/common/PlanLogo';
import { VorplaLumivoBanner } from '@/features/paying/plans/common/VorplaLumivoBanner';
import { useLumivoStanding } from '@/features/paying/plans/model/useLumivoStanding';
import { VorplaVirtualCard } from '@/features/paying/virtualCards/card/VorplaVirtualCard';
import type { MultiUseCardFace } from '../model/useMultiUseCardFace';

/** The lasting card's face with what belongs under it. Members of the plan get its frame. */
export function MultiUseCardFrame({ face, children }: { face: MultiUseCardFace; children: ReactNode }) {
  // The same width is taken off with and without the gradient, so the card keeps its size when the
  // membership changes.
  const width = useFrameWidth() - 2 * GUTTER - Spacing.TWENTYFOUR;
  const isFramed = useLumivoStanding().isMember;
  const content = (
    <View style={styles.area}>
      {isFramed && (
        <View style={styles.logo}>
          <PlanLogo plan="lumivo" />
        </View>
      )}
      <VorplaVirtualCard {...face} width={width} payInFullCardDimensions />
      {children}
    </View>
  );
  // Gaining or losing the frame changes the root element, so React mounts the content anew and any
  // state held inside `children` starts over.
  return isFramed ? <GradientFrame colors={lightRainbowColors}>{content}</GradientFrame> : content;
}

/** For those who may join the plan. */
export function MultiUsePlanBanner() {
  return useLumivoStanding().mayJoin && <VorplaLumivoBanner />;
}

const styles = StyleSheet.create({
  area: {
    gap: Spacing.EIGTH,
    padding: Spacing.EIGTH + Spacing.TWO,
    paddingTop: Spacing.FOUR,
    borderRadius: 10,
    backgroundColor: theme.colors.actionLightBackground,
  },
  logo: { alignItems: 'center', paddingTop: Spacing.EIGTH },
});
