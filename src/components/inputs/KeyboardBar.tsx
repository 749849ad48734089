/*
 * Puts a bar above the iOS keyboard, with a button that dismisses it or with the caller's
 * elements.
 */
import type { ReactNode } from 'react';
import {
  Button,
  InputAccessoryView,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { i18n } from '@/core/i18n/i18n';
import { dismissKeyboard } from '@/platform/keyboard';

import { useAppTheme } from '../styles/theme';

/**
 * `id` must equal the `inputAccessoryViewID` of the input that the bar serves. Null `elements`
 * give the button; `false` leaves the bar empty.
 */
type KeyboardBarProps = { id: string; elements?: ReactNode; style?: StyleProp<ViewStyle> };

/** iOS keyboards of digits have no key to close them: this bar above them has one. */
export function KeyboardBar({ id, elements, style }: KeyboardBarProps) {
  // Stays above the early return, since hooks must run on every render.
  const { colors } = useAppTheme();
  if (Platform.OS !== 'ios') return null;
  return (
    <InputAccessoryView nativeID={id}>
      <View style={[styles.bar, { backgroundColor: colors.backgroundGrayTransparent }, style]}>
        {elements ?? <Button title={i18n.t('done')} onPress={dismissKeyboard} />}
      </View>
    </InputAccessoryView>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 8,
  },
});
