import { type ReactNode, useState } from 'react';
import {
  Modal,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';

type PopoverProps = {
  /** Where on the screen the explained view is. */
  place: { x: number; y: number; width: number; height: number };
  onClose: () => void;
  /** Half the frame, unless told otherwise. */
  width?: number;
  /** Of the bubble. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const GAP = Spacing.EIGTH;

/** A bubble under a view, or above one that is low on the screen. Any press closes it. Open while it is mounted. */
export function Popover({ place, onClose, width: ownWidth, style, children }: PopoverProps) {
  const { colors } = useAppTheme();
  const window = useWindowDimensions();
  const [height, setHeight] = useState(0);
  const frameWidth = useFrameWidth();
  const width = ownWidth ?? frameWidth / 2;
  const below = place.y + place.height + GAP;
  const top = below + height + GAP > window.height ? place.y - height - GAP : below;
  const left = Math.min(Math.max(GAP, place.x + place.width / 2 - width / 2), window.width - width - GAP);
  return (
    <Modal
      transparent
      visible
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onClose}
    >
      <Pressable
        accessibilityRole="button"
        onPress={onClose}
        style={[styles.layer, { backgroundColor: colors.borderTransparent }]}
      >
        <View
          role="alert"
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          style={[
            styles.bubble,
            { top, left, width, backgroundColor: colors.card, opacity: height ? 1 : 0 },
            style,
          ]}
        >
          {children}
        </View>
      </Pressable>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1 },
  bubble: { position: 'absolute', padding: Spacing.SIXTEEN, borderRadius: 10, gap: Spacing.FOUR },
});
