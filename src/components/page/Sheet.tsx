import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { HeaderAction } from '../modals/HeaderBar';
import { ModalHost, type ModalHostProps } from '../modals/ModalHost';
import { SliceUpModal } from '../modals/SliceUpModal';
import { Spacing } from '../styles/spacing';
import { GUTTER, InPageContext } from './frame';

type SheetProps = Pick<ModalHostProps, 'isVisible' | 'onModalHide' | 'testID' | 'children'> & {
  title: string;
  /** The body has a heading of its own: the title only names the sheet for screen readers. */
  isTitleHidden?: boolean;
  actionLeft?: HeaderAction;
  onClose: () => void;
  /** For whoever tells the close button apart from the backdrop and a swipe. */
  onCloseButtonPress?: () => void;
  /** Pinned below the body and above the keyboard. */
  foot?: ReactNode;
  /** The body was scrolled to within half its height of the end. */
  onEndReached?: () => void;
  fsClass?: string;
};

/** A bottom sheet laid out like a page: title and close button, a body that scrolls, a foot. Keep it mounted. */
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
  actionLeft,
  foot,
  onEndReached,
  fsClass,
  onCloseButtonPress,
  children,
  onClose,
}: Omit<SheetProps, 'isVisible' | 'onModalHide' | 'testID'>) {
  return (
    <InPageContext value>
      <SliceUpModal
        title={isTitleHidden ? undefined : title}
        actionLeft={actionLeft}
        fsClass={fsClass}
        actionRight={{
          type: 'icon',
          icon: 'close',
          iconSize: 24,
          onPress: onCloseButtonPress ?? onClose,
          style: styles.close,
        }}
        onSwipeDown={onClose}
        bottomUpperChildren={foot}
        bottomUpperChildrenStyle={styles.foot}
      >
        <ScrollView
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
      </SliceUpModal>
    </InPageContext>
  );
}

const styles = StyleSheet.create({
  close: { minWidth: 44, minHeight: 44, alignItems: 'flex-end' },
  body: { gap: Spacing.SIXTEEN, padding: GUTTER, paddingTop: Spacing.EIGTH },
  foot: { gap: Spacing.EIGTH, padding: GUTTER, paddingTop: Spacing.EIGTH },
});
