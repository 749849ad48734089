/*
 * Runs the e-mail change in two steps within one modal. The form comes first; when it reports a
 * changed address, that address is kept in state, and its presence switches the sheet to the
 * prompt about confirming it. Both steps share the same frame and the same way of closing.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { dismissKeyboard } from '@/platform/keyboard';
import { i18n } from '@/core/i18n/i18n';
import { ModalHost } from '@/components/modals/ModalHost';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { EmailEditForm } from './EmailEditForm';

type Props = {
  isVisible: boolean;
  email: string;
  onClose: () => void;
  /** The back end has the new address, and waits for the shopper to confirm it. */
  onChanged: () => void;
};

/** Takes a new e-mail address, then tells the shopper to look for the link that was sent there. */
export function EmailSheet({ isVisible, email, onClose, onChanged }: Props) {
  const { height } = useWindowDimensions();
  // Null means that the form is shown; an address means the prompt, which also displays it. It is
  // reset only once the modal is fully hidden. Resetting it in `close` would bring the form back
  // into view during the 300 ms closing animation.
  const [changedTo, setChangedTo] = useState<string | null>(null);
  // Used by every way out, so the keyboard never stays up after the sheet has been told to close.
  const close = () => {
    dismissKeyboard();
    onClose();
  };
  // Spread into both sheets. `as const` keeps `'icon'` and `'close'` as literal types; without it
  // they would widen to `string`.
  const frame = {
    actionRight: { type: 'icon', icon: 'close', iconSize: 24, onPress: close },
    onSwipeDown: close,
    containerStyle: { maxHeight: height * 0.85 },
  } as const;
  return (
    <ModalHost
      isVisible={isVisible}
      onClose={close}
      avoidKeyboard
      animationOutTiming={300}
      onModalHide={() => setChangedTo(null)}
    >
      {changedTo === null ? (
        <SliceUpModal {...frame} title={i18n.t('emailHeaderTitle')}>
          <EmailEditForm
            email={email}
            onChanged={(changed) => {
              // The prompt has no input, so the keyboard goes before the form is replaced.
              dismissKeyboard();
              setChangedTo(changed);
              // Tells the parent at once, not when the prompt is dismissed, so it learns of the
              // change however the shopper leaves.
              onChanged();
            }}
          />
        </SliceUpModal>
      ) : (
        <SliceUpModal
          {...frame}
          stackedButtonsProps={{
            primaryAction: true,
            primaryActionTitle: i18n.t('emailVerificationPromptDismissTitle'),
            primaryButtonOnPress: close,
          }}
        >
          <View style={styles.prompt}>
            <VorplaTextV2 dynamicType="Title3" accessibilityRole="header" fsClass="fs-mask">
              {i18n.t('emailVerificationPromptTitle')}
            </VorplaTextV2>
            <VorplaTextV2 dynamicType="Subhead" fsClass="fs-exclude">
              {i18n.t('emailVerificationPromptBody', { email: changedTo })}
            </VorplaTextV2>
          </View>
        </SliceUpModal>
      )}
    </ModalHost>
  );
}

const styles = StyleSheet.create({
  prompt: { paddingHorizontal: 20, paddingBottom: 20, gap: Spacing.EIGTH },
});
