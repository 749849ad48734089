/*
 * Fades its children in on yellow, to an opacity of 0.8 over two and a half seconds; `textStyle`
 * is passed on.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { Colors } from '../styles/colors';
import { FadingMessage } from './FadingMessage';

type WarningMessageProps = { children?: ReactNode; icon?: string; textStyle?: StyleProp<TextStyle> };

export function WarningMessage(props: WarningMessageProps) {
  return <FadingMessage {...props} backgroundColor={Colors.warningYellow} opacity={0.8} duration={2500} />;
}
