import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Key } from './Key';

type Props = {
  /** Gets the digit, "bottomLeft" or "bottomRight". */
  onPress: (value: string) => void;
  /** A corner without content is no key. Content without words needs a label of its own. */
  bottomLeftComponent?: ReactElement;
  bottomRightComponent?: ReactElement;
  containerStyle?: StyleProp<ViewStyle>;
};

const rows = ['123', '456', '789'].map((digits) => digits.split(''));

/** Ten digits, laid out as on a phone. */
export function Keypad({ onPress, bottomLeftComponent, bottomRightComponent, containerStyle }: Props) {
  const digit = (text: string) => (
    <View key={text} style={styles.cell}>
      <Key text={text} value={text} onPress={onPress} />
    </View>
  );
  const corner = (value: string, content?: ReactElement) => (
    <View style={styles.cell}>
      {content ? (
        <Key value={value} onPress={onPress}>
          {content}
        </Key>
      ) : null}
    </View>
  );
  return (
    <View style={containerStyle}>
      {rows.map((digits) => (
        <View key={digits[0]} style={styles.row}>
          {digits.map(digit)}
        </View>
      ))}
      <View style={styles.row}>
        {corner('bottomLeft', bottomLeftComponent)}
        {digit('0')}
        {corner('bottomRight', bottomRightComponent)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 50 },
  cell: { flex: 1, paddingHorizontal: 20 },
});
