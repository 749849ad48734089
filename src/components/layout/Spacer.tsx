import { type StyleProp, View, type ViewStyle } from 'react-native';

/** Takes the room that is left. */
export function Spacer({ flex, style }: { flex?: number; style?: StyleProp<ViewStyle> }) {
  return <View style={[{ flex: flex || 1 }, style]} />;
}
