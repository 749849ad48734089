import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** Names of the Material set complete themselves in the editor; names that come as data are taken too. */
export type IconName = keyof typeof MaterialIcons.glyphMap | (string & {});

type MaterialIconProps = {
  name: IconName;
  size?: number;
  color?: string;
  /** Without one the glyph is decoration, and screen readers skip it. */
  accessibilityLabel?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** A glyph in a box of its size, so that nothing moves when the icon font arrives. */
export function MaterialIcon({
  name,
  size = 17,
  color,
  accessibilityLabel,
  testID,
  style,
}: MaterialIconProps) {
  return (
    <View
      testID={testID}
      style={[styles.box, { width: size, height: size }, style]}
      role={accessibilityLabel ? 'img' : undefined}
      accessible={Boolean(accessibilityLabel)}
      aria-label={accessibilityLabel}
      aria-hidden={!accessibilityLabel}
    >
      <MaterialIcons name={name as keyof typeof MaterialIcons.glyphMap} size={size} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
});
