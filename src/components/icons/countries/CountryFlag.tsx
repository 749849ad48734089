/*
 * Draws the flag of a code, hidden from screen readers; an unknown code leaves an empty box of
 * equal size.
 */
import { View } from 'react-native';
import { countryFlags } from './countryFlags';

type Props = { code: string; width?: number; height?: number };

export function CountryFlag({ code, width = 24, height = 16 }: Props) {
  const Flag = countryFlags[code];
  return (
    <View aria-hidden style={{ width, height }}>
      {Flag && <Flag width={width} height={height} />}
    </View>
  );
}
