/*
 * Shows a coloured box with an icon, a title, a description and a set of text buttons. The
 * orientation picks one of two layouts: 'horizontal' sets icon and description side by side, and
 * any other value puts a title row above the description. Icon and description are built once,
 * before that choice, and placed by whichever layout is used. The buttons come last in both, and
 * disabled reaches the icon as well as the buttons.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { IconWithTextButton, type IconWithTextButtonProps } from '../buttons/IconWithTextButton';
import { VorplaIcon, type VorplaIconProps } from '../icons/VorplaIcon';
import { useFrameWidth } from '../page/frame';
import { Spacing } from '../styles/spacing';
import { type ColorVariant, useBackgroundColor, useColor } from '../styles/theme';
import type { DynamicType, FontWeightName } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';

export type BannerProps = {
  /** Tints border, background and title. */
  color?: ColorVariant;
  iconProps?: VorplaIconProps;
  title?: string;
  /**
   * The banner's own color wins over the color given here, which counts only when the banner has
   * none.
   */
  titleProps?: {
    dynamicType?: DynamicType;
    fontWeight?: FontWeightName;
    color?: ColorVariant;
    style?: StyleProp<TextStyle>;
  };
  subTitle?: ReactNode;
  /**
   * Applies to a string subTitle only; a node brings its own text style.
   */
  subTitleProps?: { dynamicType?: DynamicType; color?: ColorVariant };
  /** "horizontal" puts the icon beside the description and shows no title. */
  orientation?: 'horizontal' | 'vertical';
  actions?: readonly IconWithTextButtonProps[];
  /**
   * Anything but 'horizontal' stacks the buttons along the right edge; 'horizontal' sets them in a
   * row that wraps.
   */
  buttonsOrientation?: 'horizontal' | 'vertical';
  /**
   * Adds to the flags of the icon and the actions: an action with disabled false is still off when
   * the banner is disabled.
   */
  disabled?: boolean;
  hasBorder?: boolean;
  /**
   * Without a value it follows hasBorder: 10 with a border, 0 without.
   */
  borderRadius?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A boxed piece of information, with text buttons if it asks for something. */
export function Banner({
  color,
  iconProps,
  title,
  titleProps,
  subTitle,
  subTitleProps,
  orientation,
  actions,
  buttonsOrientation,
  disabled = false,
  hasBorder = false,
  borderRadius = hasBorder ? 10 : 0,
  containerStyle,
}: BannerProps) {
  const borderColor = useColor(color);
  const backgroundColor = useBackgroundColor(color);
  const windowWidth = useFrameWidth();
  const isHorizontal = orientation === 'horizontal';

  // The size stands before the spread, so iconProps can change it; disabled and containerStyle
  // stand after it, so they are merged with the caller's values instead of being replaced by them.
  const icon = iconProps && (
    <VorplaIcon
      size="small"
      {...iconProps}
      disabled={disabled || iconProps.disabled}
      containerStyle={[styles.icon, iconProps.containerStyle]}
    />
  );
  // The margin parts the description from what surrounds it, so an empty subTitle gets none. A
  // subTitle alone gets it only if orientation is literally 'vertical'; leaving orientation out
  // lays the banner out the same way, but without this margin unless there is a title.
  const hasMargin = Boolean(subTitle) && (orientation === 'vertical' || Boolean(title));
  // The width is the frame less 96, so a frame of 390 gives 294.
  const description = (
    <View
      style={[styles.description, { width: windowWidth - 96, marginVertical: hasMargin ? Spacing.EIGTH : 0 }]}
    >
      {typeof subTitle === 'string' && subTitle ? (
        <VorplaTextV2
          dynamicType={subTitleProps?.dynamicType ?? 'Subhead'}
          color={subTitleProps?.color ?? (isHorizontal ? 'default' : 'info')}
        >
          {subTitle}
        </VorplaTextV2>
      ) : (
        subTitle
      )}
    </View>
  );

  // Outside the horizontal layout the icon belongs to the title row, so without a title iconProps
  // has no visible effect. containerStyle comes last and can override border, background and
  // radius.
  return (
    <View
      style={[
        styles.box,
        { borderWidth: hasBorder ? 1 : 0, borderColor, backgroundColor, borderRadius },
        containerStyle,
      ]}
    >
      {isHorizontal ? (
        <View style={styles.row}>
          {icon}
          {description}
        </View>
      ) : (
        <>
          {title ? (
            <View style={[styles.row, styles.centred]}>
              {icon}
              <VorplaTextV2
                dynamicType={titleProps?.dynamicType ?? 'Headline'}
                fontWeight={titleProps?.fontWeight}
                color={color ?? titleProps?.color ?? 'default'}
                accessibilityLabel={title}
                style={[styles.title, titleProps?.style]}
              >
                {title}
              </VorplaTextV2>
            </View>
          ) : null}
          {description}
        </>
      )}
      <View style={styles.buttons}>
        {actions ? (
          <View style={buttonsOrientation === 'horizontal' ? styles.buttonRow : styles.buttonColumn}>
            {actions.map((action, index) => (
              <IconWithTextButton
                key={index}
                {...action}
                disabled={disabled || action.disabled}
                containerStyle={[styles.button, action.containerStyle]}
              />
            ))}
          </View>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: Spacing.SIXTEEN, maxWidth: '100%' },
  row: { flexDirection: 'row' },
  centred: { alignItems: 'center' },
  icon: { marginRight: Spacing.FOUR },
  title: { flexShrink: 1 },
  // The component sets its width by the app's frame; these two let it shrink in a narrower banner.
  description: { flexShrink: 1, maxWidth: '100%' },
  buttons: { flexDirection: 'row', marginTop: Spacing.EIGTH },
  buttonRow: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  buttonColumn: { flex: 1, alignItems: 'flex-end' },
  button: { margin: Spacing.FOUR },
});
