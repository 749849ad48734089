/*
 * Shows one of two contents in the same sheet: the e-mail form, or the prompt to look for the
 * link. changedTo decides which, and also controls the title and the button in the foot. A save
 * moves from the first to the second without closing the sheet.
 */
import { useState } from 'react';
import { dismissKeyboard } from '@/platform/keyboard';
import { i18n } from '@/core/i18n/i18n';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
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
  // Null while the form is shown, afterwards the address that was saved. It is reset in
  // onModalHide and not in close, so that closing does not itself swap the prompt back to the
  // form.
  const [changedTo, setChangedTo] = useState<string | null>(null);
  const close = () => {
    dismissKeyboard();
    onClose();
  };
  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t('emailHeaderTitle')}
      isTitleHidden={changedTo !== null}
      onClose={close}
      onModalHide={() => setChangedTo(null)}
      foot={
        changedTo === null ? null : (
          <PageButton title={i18n.t('emailVerificationPromptDismissTitle')} onPress={close} />
        )
      }
    >
      {changedTo === null ? (
        <EmailEditForm
          email={email}
          onChanged={(changed) => {
            dismissKeyboard();
            setChangedTo(changed);
            // Tells the parent at once and not on closing; the profile page reloads its data on
            // this.
            onChanged();
          }}
        />
      ) : (
        <>
          <VorplaTextV2 dynamicType="Title3" accessibilityRole="header" fsClass="fs-mask">
            {i18n.t('emailVerificationPromptTitle')}
          </VorplaTextV2>
          <VorplaTextV2 dynamicType="Subhead" fsClass="fs-exclude">
            {i18n.t('emailVerificationPromptBody', { email: changedTo })}
          </VorplaTextV2>
        </>
      )}
    </Sheet>
  );
}
