import { use, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { onKeyboard } from '@/platform/keyboard';
import { useInsets } from '../containers/useInsets';
import { SheetHostContext } from '../modals/SheetHostContext';

/** How much of a page's lower end is hidden by the keyboard, or else belongs to the phone's own bar. */
export function useBottomRoom(): number {
  const { bottom } = useInsets();
  const tabBarHeight = use(BottomTabBarHeightContext) ?? 0;
  const isInModal = Boolean(use(SheetHostContext));
  const [keyboard, setKeyboard] = useState(0);
  useEffect(() => onKeyboard({ shown: setKeyboard, hidden: () => setKeyboard(0) }), []);

  // Android leaves its navigation bar out of the keyboard's height.
  const hidden = Platform.OS === 'android' ? keyboard + bottom : Math.max(keyboard, bottom);
  return Math.max(0, hidden - (isInModal ? 0 : tabBarHeight));
}
