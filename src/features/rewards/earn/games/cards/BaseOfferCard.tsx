/*
 * Draws the bordered frame that the game and app cards share. The content sits inside a pressable
 * area and the button beside it, not within it, so a press on the button isn't also a press on the
 * card.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';

type Props = {
  children?: ReactNode;
  /** Its button, which stands below what can be pressed. */
  button?: ReactNode;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  borderColor?: string;
  testID?: string;
};

/** The frame of a game or an app on offer. */
export function BaseOfferCard({ children, button, onPress, containerStyle, borderColor, testID }: Props) {
  // containerStyle comes last, so it wins over borderColor; without a borderColor the border stays
  // borderLight.
  return (
    <View
      testID={testID}
      fsClass="fs-unmask"
      style={[styles.card, borderColor !== undefined && { borderColor }, containerStyle]}
    >
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        style={({ pressed }) => [styles.area, pressed && styles.pressed]}
      >
        {children}
      </Pressable>
      {button}
    </View>
  );
}

const { borderLight, card, subTextV2 } = theme.colors;

/**
 * The growing area takes up spare height, which keeps the button at the bottom of a stretched
 * card.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: 10,
    borderWidth: 1,
    borderColor: borderLight,
    backgroundColor: card,
    shadowColor: subTextV2,
    paddingBottom: Spacing.EIGTH,
  },
  area: { flexGrow: 1 },
  pressed: { opacity: 0.5 },
});
