/*
 * Lays out a centred dialog: a title and optional subtext that scroll, a line, then two text
 * buttons. The buttons stand side by side or one above the other, and that one choice also sets
 * their style and the direction of the line between them. Nothing here holds open or closed state,
 * so whoever renders the frame ends it by unmounting it.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { BaseButton } from '../buttons/BaseButton';
import { Divider } from '../modals/Divider';
import { ModalHost } from '../modals/ModalHost';
import { useFrameWidth } from '../page/frame';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import type { DynamicType, FontWeightName } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';

export type PopupTexts = {
  /**
   * Also the dialog's name for screen readers.
   */
  headerTitle?: string;
  /**
   * When missing or empty, its text element is left out, margin included.
   */
  headerSubtext?: string;
  /** Without it the backdrop doesn't close the pop-up. */
  onBackdropPress?: () => void;
  fsClass?: string;
};

export type PopupButtonProps = { dynamicType?: DynamicType; fontWeight?: FontWeightName };

type PopupButton = {
  title?: string;
  /**
   * A press runs just this; the pop-up stays until its parent stops rendering it.
   */
  onPress?: () => void;
  textProps?: PopupButtonProps;
  /**
   * Swaps the `action` colour for `errorAction`; the button behaves the same.
   */
  isErrorAction?: boolean;
};

type PopupFrameProps = PopupTexts & {
  /**
   * True forces the buttons one above the other. False leaves it to the font scale, so it doesn't
   * promise a row.
   */
  isStacked: boolean;
  /**
   * Comes before `second` in both layouts: at the start of the row, or on top.
   */
  first: PopupButton;
  second: PopupButton;
};

/** Beyond it, half the card is narrower than a long word. */
const LARGEST_FONT_SIDE_BY_SIDE = 1.5;

/** A small dialog with two text buttons. It is open for as long as it is mounted. */
export function PopupFrame({
  headerTitle,
  headerSubtext,
  onBackdropPress,
  fsClass,
  isStacked: isAlwaysStacked,
  first,
  second,
}: PopupFrameProps) {
  const { colors } = useAppTheme();
  // The card is 96 narrower than this: 294 in a window of 390, and never more than 384, as the
  // frame's width stops at 480.
  const width = useFrameWidth();
  const { fontScale } = useWindowDimensions();
  // The limit itself still counts as side by side: a scale of 1.5 keeps the row, 1.6 stacks.
  const isStacked = isAlwaysStacked || fontScale > LARGEST_FONT_SIDE_BY_SIDE;

  // The orientation is that of the line, not of the buttons: stacked buttons need a horizontal one
  // between them, buttons in a row a vertical one.
  const line = (orientation: 'horizontal' | 'vertical'): ReactNode => (
    <Divider
      orientation={orientation}
      style={[orientation === 'horizontal' ? styles.across : styles.down, { borderColor: colors.dividerV2 }]}
    />
  );
  // `half` has `flex: 1`, so both buttons get equal widths however long their titles are. Stacked,
  // that would share out height instead, hence a style without it.
  const button = ({ title, onPress, textProps, isErrorAction }: PopupButton) => (
    <BaseButton
      type="text"
      text={title}
      onPress={onPress}
      textProps={textProps}
      textStyle={styles.buttonText}
      color={isErrorAction ? colors.errorAction : colors.action}
      style={isStacked ? styles.stackedButton : styles.half}
    />
  );
  return (
    <ModalHost
      isVisible
      position="center"
      animationOutTiming={300}
      onClose={onBackdropPress}
      accessibilityLabel={headerTitle}
    >
      <View fsClass={fsClass} style={[styles.card, { width: width - 96, backgroundColor: colors.card }]}>
        {/* With a large font the texts scroll, and the buttons stay within reach. */}
        <ScrollView style={styles.scroll} contentContainerStyle={styles.texts} bounces={false}>
          <VorplaTextV2 dynamicType="Headline" accessibilityRole="header" style={styles.title}>
            {headerTitle}
          </VorplaTextV2>
          {headerSubtext ? (
            <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.subtext}>
              {headerSubtext}
            </VorplaTextV2>
          ) : null}
        </ScrollView>
        {line('horizontal')}
        <View style={!isStacked && styles.row}>
          {button(first)}
          {line(isStacked ? 'horizontal' : 'vertical')}
          {button(second)}
        </View>
      </View>
    </ModalHost>
  );
}

/**
 * `card` and `scroll` must both be able to shrink. When the texts are too tall for the screen, the
 * card gives way and the scroll view takes the loss, because the buttons' row doesn't shrink by
 * default in React Native. `flexGrow: 0` keeps the scroll view no taller than short texts need.
 */
const styles = StyleSheet.create({
  card: { flexShrink: 1, borderRadius: 16, boxShadow: '0px 2px 5px rgba(0, 0, 0, 0.2)' },
  scroll: { flexGrow: 0, flexShrink: 1 },
  texts: { paddingBottom: Spacing.TWENTYFOUR, paddingHorizontal: Spacing.SIXTEEN },
  title: { textAlign: 'center', marginTop: Spacing.SIXTEEN },
  subtext: { textAlign: 'center', marginTop: Spacing.EIGTH, marginHorizontal: Spacing.SIXTEEN },
  across: { marginVertical: 0, borderWidth: 0.2 },
  down: { alignSelf: 'stretch', marginVertical: 0, borderWidth: 0.3 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  half: { flex: 1, paddingVertical: 12, paddingHorizontal: Spacing.FOUR },
  stackedButton: { paddingVertical: 12 },
  buttonText: { textAlign: 'center' },
});
