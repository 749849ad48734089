/*
 * Puts the app's picture into a box that centres it and cuts it to a circle. The props only choose
 * between the classic and the current picture and adjust the two boxes around it.
 */
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import { AppIconPicture } from './AppIconPicture';

interface Props extends Pick<ViewProps, 'fsClass'> {
  /** Size of the current icon; the classic one always fills the circle. */
  width?: number;
  height?: number;
  /**
   * When set, width and height aren't passed on.
   */
  classicIcon?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
}

/** The app's icon in a circle. */
export function VorplaLogoIcon({ width, height, classicIcon, containerStyle, iconStyle, fsClass }: Props) {
  return (
    <View style={[styles.circle, containerStyle]} nativeID="__FS_NATIVEID" fsClass={fsClass}>
      <View style={[styles.icon, iconStyle]}>
        {classicIcon ? <AppIconPicture classic /> : <AppIconPicture width={width} height={height} />}
      </View>
    </View>
  );
}

/**
 * The radius is half of 90, and overflow does the cutting. A containerStyle with another size
 * needs its own radius to stay round.
 */
const styles = StyleSheet.create({
  circle: {
    width: 90,
    height: 90,
    borderRadius: 45,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { alignItems: 'center', justifyContent: 'center' },
});
