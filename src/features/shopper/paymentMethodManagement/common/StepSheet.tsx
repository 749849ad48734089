/*
 * Frames a flow of several steps in one modal, so that the sheet stays in place while its content
 * changes. The host owns the current step and passes its content, foot and back action; the frame
 * adds the close icon, the swipe and the scrolling.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { ModalHost } from '@/components/modals/ModalHost';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';

type Props = {
  isVisible: boolean;
  /** What a screen reader calls the sheet. */
  name: string;
  /** Another step starts at its top. */
  step: string;
  onClose: () => void;
  /**
   * Left out, there is no back arrow, as on a first step.
   */
  onBack?: () => void;
  onModalHide?: () => void;
  foot?: ReactNode;
  children: ReactNode;
};

/** A sheet whose content changes from step to step. Each step brings its own heading. */
export function StepSheet({ name, step, onBack, foot, children, ...host }: Props) {
  // Caps the sheet at 90% of the window: 720 of 800. Longer content scrolls, while the foot stays
  // outside the scroll area.
  const { height } = useWindowDimensions();
  // The step is the scroll view's key. A new step mounts it afresh, which puts it at the top but
  // also drops the local state of the content inside, so anything that must outlive a step belongs
  // in the host.
  return (
    <ModalHost {...host} avoidKeyboard accessibilityLabel={name}>
      <SliceUpModal
        fsClass="fs-mask"
        containerStyle={{ maxHeight: height * 0.9 }}
        onSwipeDown={host.onClose}
        actionLeft={onBack && { type: 'icon', icon: 'arrow-back-ios', iconSize: 22, onPress: onBack }}
        actionRight={{ type: 'icon', icon: 'close', iconSize: 26, onPress: host.onClose }}
        bottomUpperChildren={foot}
        bottomUpperChildrenStyle={styles.foot}
      >
        <ScrollView key={step} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
          {children}
        </ScrollView>
      </SliceUpModal>
    </ModalHost>
  );
}

/**
 * In the foot, paddingTop overrides the gutter on that one side.
 */
const styles = StyleSheet.create({
  body: { paddingBottom: Spacing.SIXTEEN },
  foot: { padding: GUTTER, paddingTop: Spacing.EIGTH },
});
