import { Dimensions } from 'react-native';

type Anchor = { x: number; y: number; width: number; height: number };

/** Top left corner of a menu beside its anchor: on the side with more room, in line with one of its edges. */
export function getMenuCoordinates({
  x,
  y,
  width,
  height,
  menuWidth,
  menuHeight,
}: Anchor & { menuWidth: number; menuHeight: number }): { x: number; y: number } {
  // Not the screen: in a browser that is the whole monitor.
  const window = Dimensions.get('window');
  const centreX = x + width / 2;
  const centreY = y + height / 2;
  const isAbove = centreY >= window.height - centreY;
  const isRightwards = window.width - centreX >= centreX;
  return {
    x: isRightwards ? x : x - (menuWidth - width),
    y: isAbove ? y - menuHeight : y + height,
  };
}
