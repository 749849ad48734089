/*
 * Wraps its children in a touchable and, while open, draws them a second time in a modal with a
 * menu beside them. The caller owns the visibility; this component keeps only the measured place
 * and whether the modal was ever mounted. Opening and closing both go through `toggle`, which
 * measures the anchor first and reports the new visibility afterwards. The place and a computed
 * menu height then go to `getMenuCoordinates`, which picks the corner.
 */
import { BlurView } from 'expo-blur';
import { Fragment, type ReactNode, useRef, useState } from 'react';
import {
  Modal,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { i18n } from '@/core/i18n/i18n';
import { vibrationSuccess } from '@/platform/haptics';

import { Divider } from '../modals/Divider';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import { FocusableMenuItem, type FocusableMenuItemProps } from './FocusableMenuItem';
import { getMenuCoordinates } from './getMenuCoordinates';

type FocusableMenuProps = {
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  /** What is pressed for long, and lifted above the blurred screen while the menu is open. */
  children: ReactNode;
  width?: number;
  /**
   * Goes on the touchable and on its lifted copy, so that both look alike. In the copy it comes
   * last, so a position or size in it would override the measured one.
   */
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  onPress?: () => void;
  /**
   * The texts serve as React keys, so they must differ within one menu.
   */
  menuData: readonly FocusableMenuItemProps[];
  menuEnabled?: boolean;
};

/**
 * These three must agree with what is drawn, because the menu's height is summed from them and not
 * measured: ROW is the minimum height of an item, GAP the space around a divider.
 */
const ROW = 24;
const GAP = 16;
const PADDING = 12;

/** A long press on the children opens a menu beside them. */
export function FocusableMenu({
  isVisible,
  setIsVisible,
  children,
  width = 200,
  style,
  disabled = false,
  onPress,
  menuData,
  menuEnabled = true,
}: FocusableMenuProps) {
  const { colors } = useAppTheme();
  const anchor = useRef<View>(null);
  // The anchor's place in the window when `toggle` last measured it. The copy and the menu don't
  // follow if the layout moves while they are open.
  const [place, setPlace] = useState({ x: 0, y: 0, width: 0, height: 0 });
  // Even a closed modal is costly to mount, and a list has many of these. Once opened it stays, to fade out.
  const [wasOpened, setOpened] = useState(isVisible);
  if (isVisible && !wasOpened) setOpened(true);

  // Does nothing while the anchor isn't mounted. The state changes in the callback, so the place
  // is set along with the visibility.
  const toggle = () =>
    anchor.current?.measureInWindow((x, y, anchorWidth, height) => {
      setPlace({ x, y, width: anchorWidth, height });
      if (!isVisible) vibrationSuccess();
      setIsVisible(!isVisible);
    });

  // In a browser the menu key and the right mouse button do what a long press does.
  const browserMenu = Platform.OS === 'web' && {
    onContextMenu: (event: { preventDefault: () => void }) => {
      // Keeps the browser's own menu from showing over this one.
      event.preventDefault();
      if (!isVisible) toggle();
    },
  };

  // Three entries give 3 * 24 + 2 * 16 + 2 * 12 = 128.
  const menuHeight = menuData.length * ROW + (menuData.length - 1) * GAP + 2 * PADDING;
  // In a window of 400 by 800, an anchor at (20, 700) of 100 by 50 has more room above and to the
  // right, so that menu of 128 starts at (20, 572).
  const corner = getMenuCoordinates({ ...place, menuWidth: width, menuHeight });
  return (
    <>
      <View ref={anchor} collapsable={false} {...(menuEnabled && !disabled && browserMenu)}>
        <TouchableOpacity
          accessibilityRole="button"
          // Screen readers offer the long press by name.
          accessibilityActions={
            menuEnabled ? [{ name: 'longpress', label: i18n.t('focusableMenu.open') }] : undefined
          }
          onAccessibilityAction={toggle}
          disabled={disabled}
          onPress={onPress}
          onLongPress={menuEnabled ? toggle : undefined}
          style={style}
        >
          {children}
        </TouchableOpacity>
      </View>
      {wasOpened && (
        <Modal
          transparent
          statusBarTranslucent
          navigationBarTranslucent
          visible={isVisible}
          animationType="fade"
          onRequestClose={toggle}
        >
          <BlurView intensity={30} tint="light" style={StyleSheet.absoluteFill} />
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={i18n.t('close')}
            onPress={toggle}
            style={StyleSheet.absoluteFill}
          />
          <View
            aria-hidden
            style={[
              styles.lifted,
              { left: place.x, top: place.y, width: place.width, height: place.height },
              style,
            ]}
          >
            {children}
          </View>
          <View
            role="menu"
            style={[styles.menu, { left: corner.x, top: corner.y, width, backgroundColor: colors.card }]}
          >
            {menuData.map((entry, index) => (
              <Fragment key={entry.text}>
                {index > 0 && <Divider style={styles.divider} />}
                <FocusableMenuItem
                  {...entry}
                  onPress={() => {
                    // This handler replaces the entry's own, which the spread passed before it, so
                    // the entry's has to be called here.
                    toggle();
                    entry.onPress?.();
                  }}
                />
              </Fragment>
            ))}
          </View>
        </Modal>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  lifted: { position: 'absolute', overflow: 'visible', pointerEvents: 'none' },
  menu: {
    position: 'absolute',
    borderRadius: 10,
    paddingVertical: PADDING,
    boxShadow: '0px 2px 5px rgba(0, 0, 0, 0.1)',
  },
  divider: { marginVertical: Spacing.EIGTH },
});
