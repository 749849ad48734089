/*
 * Draws a round badge with the shopper's initial, or with a guest icon in its place. NameIcon only
 * draws what it is given and becomes a button when it gets a handler. AccountNameIcon feeds it
 * from the store and the guest flag and opens the account page on a tap.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import Svg, { Circle, Path } from 'react-native-svg';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { ColorsV2 } from '@/components/styles/colors';
import { pillShortcutsGradient } from '@/components/styles/gradients';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectNameInitial } from './model/profileSelectors';

type Props = {
  /**
   * Not shown when isGuestUser is set.
   */
  nameInitial?: string;
  /** Without it the badge can't be pressed. */
  onTap?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  isGuestUser?: boolean;
  /**
   * Goes to the touchable only, so it has no effect on a badge without onTap.
   */
  testID?: string;
};

/** The shopper's initial in a circle. */
export function NameIcon({ nameInitial, onTap, containerStyle, isGuestUser = false, testID }: Props) {
  // The outermost element takes containerStyle: the circle when it stands alone, otherwise the
  // touchable. Giving it to both would apply a margin twice.
  const circle = (
    <LinearGradient
      colors={pillShortcutsGradient}
      start={{ x: 0.2, y: 0.2 }}
      end={{ x: 1, y: 1 }}
      style={[styles.circle, !onTap && containerStyle]}
    >
      {isGuestUser ? (
        <GuestIcon width={20} height={20} />
      ) : (
        <VorplaTextV2
          dynamicType="Headline"
          fontWeight="medium"
          color="contrast"
          maxFontSizeMultiplier={1.2}
          style={styles.letter}
        >
          {nameInitial}
        </VorplaTextV2>
      )}
    </LinearGradient>
  );
  if (!onTap) return circle;
  // The circle is 36 wide and hitSlop adds 4 on each side, which makes a touch area of 44.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={i18n.t('nameIcon.account')}
      hitSlop={4}
      onPress={onTap}
      testID={testID}
      style={containerStyle}
    >
      {circle}
    </TouchableOpacity>
  );
}

/** The badge of whoever is here, as the way to their account. */
export function AccountNameIcon({ containerStyle }: Pick<Props, 'containerStyle'>) {
  const navigation = useNavigation();
  const initial = useAppSelector(selectNameInitial);
  const isGuest = useIsAGuestUser();
  // A missing initial brings up the guest icon as well, instead of an empty circle.
  return (
    <NameIcon
      nameInitial={initial}
      isGuestUser={isGuest || !initial}
      onTap={() => navigation.navigate('Account')}
      testID="nameIcon"
      containerStyle={containerStyle}
    />
  );
}

/** Always drawn 24 wide and high: the size only bounds what shows of it, from the top left. */
export function GuestIcon({ width = 24, height = 24 }: { width?: number; height?: number }) {
  // The inner Svg has no viewBox, so a smaller size clips the drawing and doesn't scale it. The
  // figure reaches 19 to the right and downwards, and half of the 2 wide stroke takes it to 20.
  // The 20 that NameIcon passes is therefore the smallest size that cuts nothing off.
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" aria-hidden>
      <Svg width={width} height={height} fill="none" stroke={ColorsV2.white100} strokeWidth={2}>
        <Circle cx={12} cy={8} r={3} />
        <Path d="M5 19v-2c0-1.8 4.2-3 7-3s7 1.2 7 3v2z" strokeLinejoin="round" />
      </Svg>
    </Svg>
  );
}

const styles = StyleSheet.create({
  circle: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  letter: { letterSpacing: 0.2 },
});
