/*
 * Lays out a centred dialog inside `ModalHost`: an optional header button, texts and a body that
 * scroll together, and below them a row or stack of buttons that stays in place.
 * `buttonsOrientation` decides which group of button props is used; the others are ignored. The
 * component holds no state of its own, so closing is up to the parent, which reacts to the
 * callbacks by no longer rendering it.
 */
import type { ReactNode } from 'react';
import {
  type LayoutChangeEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { BaseButton, type BaseButtonProps } from '../buttons/BaseButton';
import { StackedButtons, type StackedButtonsProps } from '../buttons/StackedButtons';
import { useFrameWidth } from '../page/frame';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import type { DynamicType, FontWeightName } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';
import { ModalHost } from './ModalHost';

type TextLook = { dynamicType?: DynamicType; fontWeight?: FontWeightName };

export type FocusModalProps = {
  headerTitle?: string;
  headerTitleProps?: TextLook;
  headerTitleStyle?: StyleProp<TextStyle>;
  /**
   * A string gets the subtitle's look and alignment; an element is placed as it is, and
   * `headerSubTitleProps` doesn't reach it.
   */
  headerSubTitle?: ReactNode;
  headerSubTitleProps?: TextLook;
  /** Texts at the left instead of in the middle. */
  isLeftTextContent?: boolean;
  /**
   * Stands between the header button and the title.
   */
  upperChildren?: ReactNode;
  upperChildrenStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  childrenViewContainerStyle?: StyleProp<ViewStyle>;
  /** As a rule a close icon. */
  headerRightButtonProps?: BaseButtonProps;
  /** Anything but the first two draws `stackedButtonsProps`. */
  buttonsOrientation?: 'rightSideBySide' | 'bordered' | 'stacked';
  titleSideBySideLeftButton?: string;
  onPressSideBySideLeftButton?: () => void;
  /**
   * Takes the place of the whole left button, so its title and press handler are then unused. The
   * right one works the same way.
   */
  SideBySideLeftButton?: ReactNode;
  titleSideBySideRightButton?: string;
  onPressSideBySideRightButton?: () => void;
  SideBySideRightButton?: ReactNode;
  /** Only for "bordered". */
  sideBySideRightButtonTextProps?: TextLook;
  stackedButtonsProps?: StackedButtonsProps;
  /** Without it the backdrop doesn't close the dialog. */
  onBackdropPress?: () => void;
  modalStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Measures the dialog's box, buttons included, and not the scrolled content.
   */
  onLayout?: (event: LayoutChangeEvent) => void;
  fsClass?: string;
  testID?: string;
};

/** A dialog in the middle of the screen. It is open for as long as it is mounted. */
export function FocusModal({
  headerTitle,
  headerTitleProps,
  headerTitleStyle,
  headerSubTitle,
  headerSubTitleProps,
  isLeftTextContent = false,
  upperChildren,
  upperChildrenStyle,
  children,
  childrenViewContainerStyle,
  headerRightButtonProps,
  buttonsOrientation,
  titleSideBySideLeftButton,
  onPressSideBySideLeftButton,
  SideBySideLeftButton,
  titleSideBySideRightButton,
  onPressSideBySideRightButton,
  SideBySideRightButton,
  sideBySideRightButtonTextProps,
  stackedButtonsProps,
  onBackdropPress,
  modalStyle,
  contentContainerStyle,
  onLayout,
  fsClass,
  testID,
}: FocusModalProps) {
  const { colors } = useAppTheme();
  const width = useFrameWidth();
  // Besides the layout of the buttons this decides the dialog's bottom padding and whether the two
  // buttons share the width.
  const isBordered = buttonsOrientation === 'bordered';
  const textAlign = isLeftTextContent ? 'left' : 'center';
  // The header button's press handler, kept as a second way to close for when there is no
  // `onBackdropPress`.
  const closeButton = headerRightButtonProps?.onPress;

  // Beside a right-aligned button the left one is optional and needs a title to appear. In the
  // bordered layout it is drawn even without a title, because the line between the two halves
  // needs something on both sides.
  const leftButton =
    SideBySideLeftButton ??
    ((isBordered || titleSideBySideLeftButton) && (
      <BaseButton
        text={titleSideBySideLeftButton}
        accessibilityLabel={titleSideBySideLeftButton}
        onPress={onPressSideBySideLeftButton}
        textStyle={styles.buttonText}
        style={isBordered && styles.half}
      />
    ));
  // Has no such condition: both row layouts draw a right button, with or without a title.
  const rightButton = SideBySideRightButton ?? (
    <BaseButton
      text={titleSideBySideRightButton}
      accessibilityLabel={titleSideBySideRightButton}
      onPress={onPressSideBySideRightButton}
      textProps={isBordered ? sideBySideRightButtonTextProps : undefined}
      textStyle={styles.buttonText}
      style={isBordered && styles.half}
    />
  );
  // `onClose` and `onBackdropPress` differ on purpose. With nothing but a header button, `onClose`
  // runs that button's handler, called without arguments, while the backdrop gets null. With
  // `onBackdropPress` given, both run it. In the inner view `contentContainerStyle` comes first,
  // so it can't change the dialog's corners, background, or top and bottom padding; `modalStyle`
  // comes last on the host and can change its width.
  return (
    <ModalHost
      isVisible
      position="center"
      avoidKeyboard
      animationOutTiming={300}
      onClose={onBackdropPress ?? (closeButton && (() => (closeButton as () => void)()))}
      onBackdropPress={onBackdropPress ?? null}
      accessibilityLabel={headerTitle}
      style={[styles.host, { width: width - Spacing.FORTYEIGHT }, modalStyle]}
      testID={testID}
    >
      <View
        onLayout={onLayout}
        fsClass={fsClass}
        style={[
          contentContainerStyle,
          styles.dialog,
          { backgroundColor: colors.card, paddingBottom: isBordered ? 0 : Spacing.SIXTEEN },
        ]}
      >
        <ScrollView
          style={styles.scroll}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          bounces={false}
        >
          {headerRightButtonProps ? (
            <BaseButton
              {...headerRightButtonProps}
              style={[styles.closeButton, headerRightButtonProps.style]}
            />
          ) : null}
          {upperChildren ? <View style={upperChildrenStyle}>{upperChildren}</View> : null}
          {headerTitle ? (
            <VorplaTextV2
              accessibilityRole="header"
              dynamicType={headerTitleProps?.dynamicType ?? 'Headline'}
              fontWeight={headerTitleProps?.fontWeight}
              style={[styles.title, { textAlign }, headerTitleStyle]}
            >
              {headerTitle}
            </VorplaTextV2>
          ) : null}
          {typeof headerSubTitle === 'string' && headerSubTitle ? (
            <VorplaTextV2
              dynamicType={headerSubTitleProps?.dynamicType ?? 'Subhead'}
              fontWeight={headerSubTitleProps?.fontWeight}
              color="info"
              style={[styles.subTitle, { textAlign }]}
            >
              {headerSubTitle}
            </VorplaTextV2>
          ) : (
            headerSubTitle
          )}
          {children ? <View style={[styles.children, childrenViewContainerStyle]}>{children}</View> : null}
        </ScrollView>
        {buttonsOrientation === 'rightSideBySide' ? (
          <View style={styles.rightRow}>
            {leftButton}
            {rightButton}
          </View>
        ) : isBordered ? (
          <View style={[styles.borderedRow, { borderTopColor: colors.dividerV2 }]}>
            {leftButton}
            <View style={[styles.line, { backgroundColor: colors.dividerV2 }]} />
            {rightButton}
          </View>
        ) : stackedButtonsProps ? (
          <StackedButtons {...stackedButtonsProps} />
        ) : null}
      </View>
    </ModalHost>
  );
}

/**
 * `scroll` takes the height of its content and no more, but may shrink: a long text then scrolls
 * while the buttons stay visible. `dialog` clips what it holds, so the bordered buttons, which
 * reach the bottom edge for lack of padding there, follow its round corners. The negative margin
 * of `children` cancels the side padding of `content`; change the two together.
 */
const styles = StyleSheet.create({
  host: { borderRadius: 12 },
  dialog: { borderRadius: 12, paddingTop: Spacing.TWENTYFOUR, flexShrink: 1, overflow: 'hidden' },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: Spacing.TWENTYFOUR },
  closeButton: { alignSelf: 'flex-end' },
  title: { marginTop: Spacing.EIGTH },
  subTitle: { marginVertical: Spacing.EIGTH },
  // The body may use the whole width of the dialog.
  children: { marginHorizontal: -Spacing.TWENTYFOUR, alignItems: 'center' },
  rightRow: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    flexWrap: 'wrap',
    gap: Spacing.TWENTYFOUR,
    paddingHorizontal: Spacing.TWENTYFOUR,
    paddingTop: Spacing.SIXTEEN,
    paddingBottom: Spacing.EIGTH,
  },
  borderedRow: { flexDirection: 'row', marginTop: Spacing.EIGTH, borderTopWidth: 1 },
  line: { width: 1 },
  half: { flex: 1, paddingVertical: Spacing.SIXTEEN, paddingHorizontal: Spacing.EIGTH },
  buttonText: { textAlign: 'center' },
});
