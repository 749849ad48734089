/*
 * Draws a pill with a logo or icon and an optional label, puts the name under it if there is one,
 * and blinks the pill once when it becomes selected. The props decide all of the look; the only
 * state kept here is the opacity that the blink moves. The memo wrapper skips a new drawing while
 * the props are shallowly equal, so a callback made anew on each render of the parent would defeat
 * it.
 */
import { memo, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { offerIconOf } from '../cards/offerIcons';
import { MarkerLogo } from './MarkerLogo';
import { MarkerName } from './MarkerName';

type Props = {
  /** What the offer saves. */
  label: string;
  /** Under the pill; left out where markers crowd. */
  name?: string;
  logoIcon?: string;
  category: string;
  isSelected?: boolean;
  /** Loading the logo has ended, even if it failed. Never called without `logoIcon`, nor in the browser. */
  onLogoLoaded?: () => void;
};

const BLINK = 200;

/** An offer's picture on a map. */
export const EarnMarker = memo(function EarnMarker({
  label,
  name,
  logoIcon,
  category,
  isSelected = false,
  onLogoLoaded,
}: Props) {
  const Icon = offerIconOf(category);
  // The initializer runs once, so one animated value lasts as long as the marker and a new render
  // doesn't interrupt a running blink.
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (!isSelected) return undefined;
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: BLINK, useNativeDriver: true });
    // Down to 0.7 in 200 ms and back to 1 in another 200, so a blink takes 400 ms.
    const blink = Animated.sequence([fadeTo(0.7), fadeTo(1)]);
    blink.start();
    // A marker deselected halfway would stay dimmed, say at 0.8, because stopping leaves the value
    // where it is; hence the reset to 1.
    return () => {
      blink.stop();
      opacity.setValue(1);
    };
  }, [isSelected, opacity]);

  return (
    <View style={styles.marker}>
      <Animated.View style={[styles.pill, isSelected && styles.selected, { opacity }]}>
        {logoIcon ? <MarkerLogo uri={logoIcon} onLoadEnd={onLogoLoaded} /> : <Icon width={24} height={24} />}
        {label ? (
          <VorplaTextV2
            dynamicType="Caption1"
            fontWeight="medium"
            color={isSelected ? 'contrast' : 'default'}
          >
            {label}
          </VorplaTextV2>
        ) : null}
      </Animated.View>
      {name ? <MarkerName name={name} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  marker: { maxWidth: 96, alignItems: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.FOUR,
    minWidth: 40,
    height: 30,
    paddingHorizontal: Spacing.FOUR,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: theme.colors.borderLight,
    backgroundColor: theme.colors.card,
  },
  selected: { borderColor: theme.colors.text, backgroundColor: theme.colors.text },
});
