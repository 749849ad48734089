/*
 * Joins a pressable header to a body that slides open and shut. It holds the state itself, follows
 * `isCollapsed` when that prop changes, and can leave the decision to the caller altogether. A
 * press goes to the state first and then to `onPress`; the new state reaches both the header's
 * chevron and `Collapsible`, which does the sliding.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import { VorplaTextV2 } from '../text/VorplaTextV2';
import { CollapseHeader, type CollapseHeaderProps } from './CollapseHeader';
import { Collapsible } from './Collapsible';

export type CollapseProps = {
  /**
   * The two omitted props are set by `Collapse` itself, so that the chevron can't disagree with
   * the body.
   */
  collapseHeaderProps?: Omit<CollapseHeaderProps, 'isCollapsed' | 'disabled'>;
  /** Fills the header in place of a `CollapseHeader`. */
  headerContent?: ReactNode;
  content?: ReactNode;
  /**
   * Goes to a text when `content` is a string and to a view otherwise, hence the joined type.
   */
  contentContainerStyle?: StyleProp<ViewStyle & TextStyle>;
  /** The state at the start (default: collapsed). When this changes later, the state follows. */
  isCollapsed?: boolean;
  /** A press changes nothing by itself: the caller sets `isCollapsed`. */
  disableToggle?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  onAnimationEnd?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** The body opens above the header. */
  openReverse?: boolean;
  accessibilityLabel?: string;
  testID?: string;
};

/** A header, and a body that a press on it shows and hides. */
export function Collapse({
  collapseHeaderProps,
  headerContent,
  content,
  contentContainerStyle,
  isCollapsed: wanted,
  disableToggle = false,
  onPress,
  disabled = false,
  onAnimationEnd,
  containerStyle,
  openReverse = false,
  accessibilityLabel,
  testID,
}: CollapseProps) {
  const { colors } = useAppTheme();
  const [isCollapsed, setIsCollapsed] = useState(wanted ?? true);
  // Holds the prop as last seen, so that a change can be told from a mere render. If the caller
  // passes true and the user opens the section, further renders with true leave it open; a change
  // to false and back to true shuts it.
  const [followed, setFollowed] = useState(wanted);
  if (wanted !== followed) {
    setFollowed(wanted);
    // A prop that is withdrawn leaves the section as it stands.
    if (wanted !== undefined) setIsCollapsed(wanted);
  }

  // Built once and placed before or after the body, depending on `openReverse`. `containerStyle`
  // applies to this header, not to the whole section.
  const header = (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-expanded={!isCollapsed}
      disabled={disabled}
      onPress={() => {
        // `onPress` is called in either case, so a caller that uses `disableToggle` can change
        // `isCollapsed` from there.
        if (!disableToggle) setIsCollapsed(!isCollapsed);
        onPress?.();
      }}
      style={containerStyle}
      testID={testID}
    >
      {headerContent ?? (
        <CollapseHeader {...collapseHeaderProps} isCollapsed={isCollapsed} disabled={disabled} />
      )}
    </Pressable>
  );
  return (
    <View>
      {!openReverse && header}
      <Collapsible isCollapsed={isCollapsed} onAnimationEnd={onAnimationEnd}>
        {typeof content === 'string' ? (
          <VorplaTextV2
            dynamicType="Footnote"
            style={[styles.text, { color: colors.subTextV2 }, contentContainerStyle]}
          >
            {content}
          </VorplaTextV2>
        ) : (
          <View style={contentContainerStyle}>{content}</View>
        )}
      </Collapsible>
      {openReverse && header}
    </View>
  );
}

/**
 * Used for plain string content; other content brings its own spacing.
 */
const styles = StyleSheet.create({ text: { marginBottom: Spacing.EIGTH } });
