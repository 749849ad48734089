import type { ReactNode, RefAttributes } from 'react';
import { ScrollView, type ScrollViewProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { EntranceShield } from '@/platform/dialogs/EntranceShield';
import { backAction, closeAction } from '../modals/headerActions';
import type { HeaderAction } from '../modals/HeaderBar';
import { ModalHost, type ModalHostProps } from '../modals/ModalHost';
import { SliceUpModal } from '../modals/SliceUpModal';
import { Spacing } from '../styles/spacing';
import { GUTTER, InPageContext } from './frame';

type SheetFrameProps = {
  title: string;
  /** The body has a heading of its own: the title only names the sheet for screen readers. */
  isTitleHidden?: boolean;
  /** The way to the step before. */
  onBack?: () => void;
  /** In place of the way back. */
  actionLeft?: HeaderAction;
  onClose: () => void;
  /** For whoever tells the close button apart from the backdrop and a swipe. */
  onCloseButtonPress?: () => void;
  /** On a dark sheet. */
  closeColor?: string;
  /** Its colour, or a height of its own. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** Pinned below the body and above the keyboard. */
  foot?: ReactNode;
  /** The body was scrolled to within half its height of the end. */
  onEndReached?: () => void;
  /** For a body that scrolls itself to what is new. */
  scroll?: Pick<ScrollViewProps, 'onContentSizeChange'> & RefAttributes<ScrollView>;
  /** The body brings a list of its own, from edge to edge. */
  isFlush?: boolean;
  fsClass?: string;
};

type SheetProps = SheetFrameProps & Pick<ModalHostProps, 'isVisible' | 'onModalHide' | 'testID'>;

/**
 * A bottom sheet laid out like a page: title and close button, a body that scrolls, a foot. Keep it mounted. Escape, the
 * phone's back button, a drag, the backdrop and the close button all close it; while a button in it is loading, none does.
 */
export function Sheet({ isVisible, onModalHide, testID, ...frame }: SheetProps) {
  return (
    <ModalHost
      {...{ isVisible, onModalHide, testID }}
      onClose={frame.onClose}
      avoidKeyboard
      accessibilityLabel={frame.title}
    >
      <SheetFrame {...frame} />
    </ModalHost>
  );
}

/** A sheet without its host: for a flow whose views follow each other in one `ModalHost`. */
export function SheetFrame({
  title,
  isTitleHidden,
  onBack,
  actionLeft = onBack && backAction(onBack),
  onClose,
  onCloseButtonPress = onClose,
  closeColor,
  style,
  children,
  foot,
  onEndReached,
  scroll,
  isFlush,
  fsClass,
}: SheetFrameProps) {
  return (
    <InPageContext value>
      <SliceUpModal
        title={isTitleHidden ? undefined : title}
        actionLeft={actionLeft}
        fsClass={fsClass}
        actionRight={closeAction(onCloseButtonPress, { color: closeColor })}
        onSwipeDown={onClose}
        containerStyle={style}
        bottomUpperChildren={foot}
        bottomUpperChildrenStyle={styles.foot}
      >
        {isFlush ? (
          children
        ) : (
          <ScrollView
            {...scroll}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.body}
            scrollEventThrottle={100}
            onScroll={
              onEndReached &&
              (({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
                if (contentOffset.y + 1.5 * layoutMeasurement.height >= contentSize.height) onEndReached();
              })
            }
          >
            {children}
          </ScrollView>
        )}
      </SliceUpModal>
      <EntranceShield />
    </InPageContext>
  );
}

const styles = StyleSheet.create({
  body: { gap: Spacing.SIXTEEN, padding: GUTTER, paddingTop: Spacing.EIGTH },
  foot: { gap: Spacing.EIGTH, padding: GUTTER, paddingTop: Spacing.EIGTH },
});
