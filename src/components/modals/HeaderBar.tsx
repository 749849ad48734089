/*
 * Draws a header row with something at either end and, between them, a title or the caller's own
 * element. The ends lie in the row's normal flow, while the centre is an absolute layer over the
 * whole row, so neither end can push it aside. While there is a title, both ends report their
 * laid-out widths to shared state, and the wider one sets equal padding on the two sides of the
 * centre. Where an end is given both an action and an element, the action is drawn.
 */
import { type ReactNode, useState } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { BaseButton, type BaseButtonProps } from '../buttons/BaseButton';
import { useFrameWidth } from '../page/frame';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import type { DynamicType, FontWeightName } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';
import { Divider } from './Divider';

export type HeaderAction = BaseButtonProps;

export type HeaderBarProps = {
  /** Icons need an `accessibilityLabel`; "close" and "arrow-back" bring their own. */
  actionLeft?: HeaderAction;
  actionRight?: HeaderAction;
  /** In place of `actionLeft`. */
  leftElement?: ReactNode;
  leftElementStyle?: StyleProp<ViewStyle>;
  /**
   * Called only without an `actionLeft`, and then even when there is no `leftElement`, since the
   * wrapper is drawn empty.
   */
  onLeftElementLayout?: (event: LayoutChangeEvent) => void;
  /** In place of `actionRight`. */
  rightElement?: ReactNode;
  rightElementStyle?: StyleProp<ViewStyle>;
  /**
   * An empty string counts as no title: no text is drawn and the ends aren't measured. Text too
   * long for the line shrinks, down to 80% of its size, before it is cut off.
   */
  title?: string;
  /**
   * Replaces the default as a whole: with only `fontWeight` given, the default `dynamicType` is
   * gone too.
   */
  titleProps?: { dynamicType?: DynamicType; fontWeight?: FontWeightName };
  titleTextStyle?: StyleProp<TextStyle>;
  /** Of the title: a colour value. */
  color?: string;
  /** In place of the title. */
  centerElement?: ReactNode;
  divider?: boolean;
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Comes last on the outer bar, so it can override width and background. `containerStyle` goes to
   * the row inside.
   */
  headerBarStyle?: StyleProp<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
  fsClass?: ViewProps['fsClass'];
};

/** An action at each end and a title in the middle of the screen, whatever the ends hold. */
export function HeaderBar({
  actionLeft,
  actionRight,
  leftElement,
  leftElementStyle,
  onLeftElementLayout,
  rightElement,
  rightElementStyle,
  title,
  titleProps = { dynamicType: 'Body', fontWeight: 'medium' },
  titleTextStyle,
  color,
  centerElement,
  divider = false,
  backgroundColor,
  containerStyle,
  headerBarStyle,
  onLayout,
  fsClass,
}: HeaderBarProps) {
  const { colors } = useAppTheme();
  const width = useFrameWidth();
  const hasLeft = Boolean(actionLeft || leftElement);
  const hasRight = Boolean(actionRight || rightElement);
  // The title stays in the middle, so the wider end decides how much room it has.
  const [sideWidths, setSideWidths] = useState({ left: 0, right: 0 });
  // Makes the layout handler for one side. For an unchanged width it returns the same state
  // object, which spares a render. The centre's padding has no effect on the ends, so measuring
  // can't feed itself.
  const measure =
    (side: 'left' | 'right') =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      const measured = nativeEvent.layout.width;
      setSideWidths((known) => (known[side] === measured ? known : { ...known, [side]: measured }));
    };
  const widest = Math.max(sideWidths.left, sideWidths.right);
  // The measured width leaves out the row's own horizontal padding, so the spacing added here has
  // to cover that as well as the gap to the title. Ends of 90 and 30 both count as 90, plus
  // Spacing.TWENTYFOUR, unless Spacing.FIFTYSIX is larger.
  const paddingHorizontal = Math.max(Spacing.FIFTYSIX, widest + Spacing.TWENTYFOUR);
  // A missing end is still an empty view in the row, so a lone right end needs 'flex-end' to reach
  // its edge.
  const justifyContent = hasLeft && hasRight ? 'space-between' : hasLeft ? 'flex-start' : 'flex-end';
  return (
    <View
      onLayout={onLayout}
      fsClass={fsClass}
      style={[styles.bar, { width, backgroundColor: backgroundColor ?? colors.card }, headerBarStyle]}
    >
      <View style={[styles.row, { justifyContent }, containerStyle]}>
        {actionLeft ? (
          <BaseButton
            {...actionLeft}
            style={[styles.side, actionLeft.type === 'icon' && styles.leftIcon, actionLeft.style]}
            onLayout={title ? measure('left') : undefined}
          />
        ) : (
          <View
            style={[styles.side, leftElementStyle]}
            onLayout={(event) => {
              if (title) measure('left')(event);
              onLeftElementLayout?.(event);
            }}
          >
            {leftElement}
          </View>
        )}
        <View style={[styles.centre, { paddingHorizontal }]} pointerEvents="box-none">
          {centerElement ??
            (title ? (
              <VorplaTextV2
                {...titleProps}
                accessibilityRole="header"
                numberOfLines={1}
                adjustsFontSizeToFit
                minimumFontScale={0.8}
                style={[styles.title, { color: color ?? colors.textV2 }, titleTextStyle]}
              >
                {title}
              </VorplaTextV2>
            ) : null)}
        </View>
        {actionRight ? (
          <BaseButton
            {...actionRight}
            style={[styles.side, actionRight.type === 'icon' && styles.rightIcon, actionRight.style]}
            onLayout={title ? measure('right') : undefined}
          />
        ) : (
          <View style={[styles.side, rightElementStyle]} onLayout={title ? measure('right') : undefined}>
            {rightElement}
          </View>
        )}
      </View>
      {divider && <Divider style={styles.divider} />}
    </View>
  );
}

/**
 * `centre` covers the whole row: the ends need their higher `zIndex` to stay above it and take
 * presses. Icon buttons are at least 44 by 44, with the icon aligned to the outer edge.
 */
const styles = StyleSheet.create({
  bar: { maxWidth: '100%' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: Spacing.FORTYEIGHT,
    paddingHorizontal: Spacing.SIXTEEN,
  },
  side: { zIndex: 1, maxWidth: '40%' },
  leftIcon: { minWidth: 44, minHeight: 44, alignItems: 'flex-start' },
  rightIcon: { minWidth: 44, minHeight: 44, alignItems: 'flex-end' },
  centre: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    zIndex: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { textAlign: 'center' },
  divider: {
    marginTop: Spacing.EIGTH + Spacing.FOUR,
    marginBottom: 0,
    alignSelf: 'stretch',
    boxShadow: '0px 2px 5px rgba(0, 0, 0, 0.2)',
  },
});
