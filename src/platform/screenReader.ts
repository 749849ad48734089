/*
 * Has the phone's own screen reader speak a text.
 */
import { AccessibilityInfo } from 'react-native';

export function announceForAccessibility(text: string): void {
  AccessibilityInfo.announceForAccessibility(text);
}
