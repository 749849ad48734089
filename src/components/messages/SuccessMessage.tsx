/*
 * Fades its children in on light green, to full opacity over four seconds; callers can't change
 * these values.
 */
import type { ReactNode } from 'react';

import { Colors } from '../styles/colors';
import { FadingMessage } from './FadingMessage';

type SuccessMessageProps = { children?: ReactNode; icon?: string };

export function SuccessMessage(props: SuccessMessageProps) {
  return <FadingMessage {...props} backgroundColor={Colors.lightGreen} opacity={1} duration={4000} />;
}
