/*
 * Draws a text button with an optional arrow or chevron before or after its title. The type
 * decides both the side and the glyph, and without a type only the title is shown. Loading greys
 * the title and adds a spinner at the end of the row, but leaves the press handler working.
 */
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  useWindowDimensions,
  View,
} from 'react-native';

import { Glyph } from '../icons/Glyph';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import { VorplaTextV2, type VorplaTextV2Props } from '../text/VorplaTextV2';

export type ArrowButtonProps = Omit<TouchableOpacityProps, 'children'> & {
  title?: string;
  /** Chevrons, or arrows for the kinds that end in 2. */
  type?: 'forward' | 'backward' | 'forward2' | 'backward2';
  /** Set of the chevrons. */
  iconType?: 'FontAwesome' | 'MaterialIcons';
  /**
   * Replaces the built-in size of the glyph, 10 for chevrons and 15 for arrows, and is used as
   * given, without the font scale that 'forward2' otherwise applies.
   */
  iconSize?: number;
  /** Of the glyph only. */
  color?: string;
  /** Presses still go through. */
  isLoading?: boolean;
  textStyle?: StyleProp<TextStyle>;
  fsClass?: VorplaTextV2Props['fsClass'];
};

export function ArrowButton({
  title,
  type,
  iconType = 'FontAwesome',
  iconSize,
  color,
  isLoading = false,
  textStyle,
  style,
  fsClass,
  ...touchableProps
}: ArrowButtonProps) {
  const { colors } = useAppTheme();
  const { fontScale } = useWindowDimensions();
  // The glyph takes this colour too unless color is given, so a glyph with its own colour doesn't
  // turn grey while loading. textStyle comes later in the title's style and can override it there.
  const textColor = isLoading ? colors.border : colors.primary;
  const chevrons = iconType === 'FontAwesome' ? 'FontAwesome' : 'MaterialIcons';
  // Called as a plain function, not rendered as a component: a component created anew on each
  // render would be a new type to React and be mounted again every time.
  const glyph = (family: typeof chevrons | 'Feather', name: string, size: number) => (
    <View style={styles.glyph}>
      <Glyph family={family} name={name} size={iconSize ?? size} color={color ?? textColor} />
    </View>
  );
  // For 'forward2' the arrow grows with the user's text size: at a font scale of 1.2 it is 15 *
  // 1.2 = 18.
  return (
    <TouchableOpacity
      activeOpacity={0.6}
      accessibilityRole="button"
      aria-busy={isLoading}
      style={[styles.box, style]}
      {...touchableProps}
    >
      <View style={styles.row}>
        {type === 'backward' && glyph(chevrons, 'chevron-left', 10)}
        {type === 'backward2' && glyph('Feather', 'arrow-left', 15)}
        <VorplaTextV2 fsClass={fsClass} style={[styles.text, { color: textColor }, textStyle]}>
          {title}
        </VorplaTextV2>
        {type === 'forward' && glyph(chevrons, 'chevron-right', 10)}
        {type === 'forward2' && glyph('Feather', 'arrow-right', 15 * fontScale)}
        {isLoading && <ActivityIndicator size="small" color={colors.action} style={styles.spinner} />}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { padding: Spacing.EIGTH },
  row: { flexDirection: 'row', alignItems: 'center' },
  glyph: { paddingHorizontal: Spacing.FOUR },
  spinner: { marginLeft: Spacing.FOUR },
  text: { fontSize: 14, includeFontPadding: false, flexShrink: 1 },
});
