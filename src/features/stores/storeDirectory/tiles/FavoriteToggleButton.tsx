/*
 * Draws a heart button that bounces when its state changes. FavoriteToggleButton holds no favorite
 * state of its own: it shows what it is given and reports presses. StoreHeart connects it to a
 * store, so a press goes to the toggle hook, and the heart changes when the favorite hook returns
 * the new value.
 */
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { markChosen } from '@/platform/chosen';
import { i18n } from '@/core/i18n/i18n';
import { chipShadow } from '@/components/messages/chipTypes';
import { ColorsV2 } from '@/components/styles/colors';
import type { Store } from '../model/types';
import { useIsFavorite, useToggleFavorite } from '../model/useFavoriteStore';

type Props = {
  isFavorite: boolean;
  /** What the heart belongs to, for screen readers. */
  name: string;
  /**
   * Only reports the press; the heart stays as it is until isFavorite changes.
   */
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Drawn on a 24 by 24 grid, which the viewBox below has to match.
 */
const HEART =
  'M12 20.3C6.4 16.4 3 13.2 3 9.2 3 6.5 5.1 4.5 7.6 4.5c1.8 0 3.4 1 4.4 2.6 1-1.6 2.6-2.6 4.4-2.6C18.9 4.5 21 6.5 21 9.2c0 4-3.4 7.2-9 11.1z';

export function FavoriteToggleButton({ isFavorite, name, onPress, containerStyle }: Props) {
  // The initializer runs once, so the same animated value lasts through later renders and a
  // running spring isn't lost.
  const [scale] = useState(() => new Animated.Value(1));
  // Remembers the state last drawn. The effect also runs after the first render, and without this
  // check each heart would bounce as soon as its list appears.
  const shown = useRef(isFavorite);
  useEffect(() => {
    if (shown.current === isFavorite) return;
    shown.current = isFavorite;
    scale.setValue(0.3);
    // The native driver is left off on the web, where there is no native side to run the
    // animation. The low friction lets the heart overshoot before it settles at 1.
    Animated.spring(scale, { toValue: 1, friction: 4, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [isFavorite, scale]);

  const color = isFavorite ? ColorsV2.watermelon100 : ColorsV2.darkPurple100;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={i18n.t('stores.favoriteLabel', { name })}
      {...markChosen('button', isFavorite)}
      onPress={onPress}
      style={[styles.target, containerStyle]}
    >
      <View style={styles.disc}>
        <Animated.View style={{ transform: [{ scale }] }}>
          <Svg width={20} height={20} viewBox="0 0 24 24">
            <Path
              d={HEART}
              fill={isFavorite ? color : 'none'}
              stroke={color}
              strokeWidth={1.8}
              strokeLinejoin="round"
            />
          </Svg>
        </Animated.View>
      </View>
    </Pressable>
  );
}

type StoreHeartProps = { store: Store; location?: string; style?: StyleProp<ViewStyle> };

/** A store's heart, which keeps and saves its own state. */
export function StoreHeart({ store, location, style }: StoreHeartProps) {
  const isFavorite = useIsFavorite(store);
  const toggle = useToggleFavorite();
  return (
    <FavoriteToggleButton
      isFavorite={isFavorite}
      name={store.name}
      onPress={() => toggle(store, location)}
      containerStyle={style}
    />
  );
}

/**
 * The press area is 44 wide and high, around a visible disc of 32. Layouts that leave room for the
 * heart have to count the 44.
 */
const styles = StyleSheet.create({
  target: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ColorsV2.white100,
    ...chipShadow,
  },
});
