/*
 * Draws the header row of a collapsible section: an optional icon and the title at the left, an
 * optional divider and the chevron at the right. It handles no presses and doesn't decide whether
 * the section is open; the caller tells it through `isCollapsed`. Its one piece of state is the
 * measured height of the row, from which the divider gets its length.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { type IconName, MaterialIcon } from '../icons/MaterialIcon';
import { Divider } from '../modals/Divider';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import type { DynamicType, FontWeightName } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';

export type CollapseHeaderProps = {
  /**
   * A string is drawn with the title styles below. Other nodes are rendered as they are, so the
   * title props, `numberOfLines`, `fsClass` and the disabled colour have no effect on them.
   */
  headerTitle?: ReactNode;
  /** In place of `headerTitle` while the section is open. */
  headerTitleOpen?: ReactNode;
  headerTitleProps?: {
    dynamicType?: DynamicType;
    fontWeight?: FontWeightName;
    adjustsFontSizeToFit?: boolean;
  };
  headerTitleStyle?: StyleProp<TextStyle>;
  headerContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Left out, it counts as open: the chevron points up and `headerTitleOpen` is used.
   */
  isCollapsed?: boolean;
  /**
   * Takes away the whole right side, the divider included.
   */
  isHideDropDown?: boolean;
  icon?: IconName;
  iconSize?: number;
  /**
   * Gives way to the disabled colour while `disabled` is set.
   */
  iconColor?: string;
  disabled?: boolean;
  verticalDivider?: boolean;
  verticalDividerStyle?: StyleProp<ViewStyle>;
  /**
   * Lifts the line limit altogether, so `numberOfLines` is then ignored.
   */
  multiline?: boolean;
  numberOfLines?: number;
  fsClass?: string;
};

/** Title and chevron of a section that opens and closes. */
export function CollapseHeader({
  headerTitle,
  headerTitleOpen,
  headerTitleProps,
  headerTitleStyle,
  headerContainerStyle,
  isCollapsed = false,
  isHideDropDown = false,
  icon,
  iconSize = 17,
  iconColor,
  disabled = false,
  verticalDivider = false,
  verticalDividerStyle,
  multiline = false,
  numberOfLines = 1,
  fsClass,
}: CollapseHeaderProps) {
  const { colors } = useAppTheme();
  // Known after the first layout. The divider is 16 shorter than the row: a row of 44 gives 28. At
  // the initial 0 the difference would be -16, which `Math.max` turns into 0.
  const [height, setHeight] = useState(0);
  // `headerTitleStyle` comes later in the title's style list, so a colour set there wins, even
  // over the disabled one.
  const color = disabled ? colors.disableAction : colors.textV2;
  // Without a title for the open state, the same one serves both states.
  const title = isCollapsed ? headerTitle : (headerTitleOpen ?? headerTitle);
  return (
    <View
      style={[styles.row, headerContainerStyle]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <View style={styles.left}>
        {icon ? (
          <MaterialIcon
            name={icon}
            size={iconSize}
            color={disabled ? colors.disableAction : (iconColor ?? colors.textV2)}
          />
        ) : null}
        {typeof title === 'string' ? (
          <VorplaTextV2
            dynamicType={headerTitleProps?.dynamicType ?? 'Subhead'}
            fontWeight={headerTitleProps?.fontWeight ?? 'bold'}
            adjustsFontSizeToFit={headerTitleProps?.adjustsFontSizeToFit ?? false}
            numberOfLines={multiline ? undefined : numberOfLines}
            fsClass={fsClass}
            style={[styles.title, { color, marginLeft: icon ? Spacing.EIGTH : 0 }, headerTitleStyle]}
          >
            {title}
          </VorplaTextV2>
        ) : (
          title
        )}
      </View>
      {!isHideDropDown && (
        <View style={styles.right}>
          {verticalDivider && (
            <Divider
              orientation="vertical"
              style={[styles.divider, { height: Math.max(height - 16, 0) }, verticalDividerStyle]}
            />
          )}
          <MaterialIcon
            name={isCollapsed ? 'expand-more' : 'expand-less'}
            size={24}
            color={disabled ? colors.disableAction : colors.action}
          />
        </View>
      )}
    </View>
  );
}

/**
 * `flexShrink` on both the left side and the title makes a long title give way, so that the
 * chevron keeps its place.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  left: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  title: { flexShrink: 1 },
  right: { flexDirection: 'row', alignItems: 'center' },
  divider: { width: 1, marginHorizontal: Spacing.EIGTH },
});
