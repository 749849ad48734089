/*
 * Presents a finished result as a mark, a title and a text, all supplied by the caller, so success
 * and failure can share one layout. The only thing left to do is close: the host, a drag down, the
 * cross and the button all call the same `onClose`.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { ModalHost } from '@/components/modals/ModalHost';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type PayLaterResultModalProps = {
  isVisible: boolean;
  /**
   * Drawn as given above the title, without a wrapper, so it brings its own size and alignment.
   */
  mark: ReactNode;
  /**
   * Used twice, as the visible heading and as the accessibility label of the modal.
   */
  title: string;
  text: string;
  onClose: () => void;
};

/** The sheet on which both ways of splitting an order end. */
export function PayLaterResultModal({ isVisible, mark, title, text, onClose }: PayLaterResultModalProps) {
  return (
    <ModalHost isVisible={isVisible} onClose={onClose} animationOutTiming={300} accessibilityLabel={title}>
      <SliceUpModal
        fsClass="fs-unmask"
        containerStyle={styles.sheet}
        onSwipeDown={onClose}
        actionRight={{ type: 'icon', icon: 'close', iconSize: 26, onPress: onClose }}
      >
        <ScrollView contentContainerStyle={styles.content}>
          {mark}
          <VorplaTextV2 dynamicType="Headline" accessibilityRole="header" style={styles.text}>
            {title}
          </VorplaTextV2>
          <VorplaTextV2 dynamicType="Body" style={styles.text}>
            {text}
          </VorplaTextV2>
          <VorplaButtonsV2
            buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
            title={i18n.t('done')}
            onPress={onClose}
            containerStyle={styles.button}
          />
        </ScrollView>
      </SliceUpModal>
    </ModalHost>
  );
}

/**
 * The sheet's height is capped, which is why its content sits in a scroll view: a long text or
 * large type can still be scrolled down to the button. `alignSelf` stretches that button across
 * the content.
 */
const styles = StyleSheet.create({
  sheet: { maxHeight: 415 },
  content: { gap: Spacing.SIXTEEN, paddingHorizontal: Spacing.TWENTYFOUR, paddingBottom: Spacing.TWENTYFOUR },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
