/*
 * Asks for a list's name in a sheet, for a new list as well as for renaming one. It sends nothing
 * itself: the typed name goes to the caller's onSubmit, and the caller's change supplies the
 * progress and the error that are shown. An error stays at the field until the shopper types again
 * or the sheet has slid out.
 */
import { useState } from 'react';
import { causeOf } from '@/core/http/failureCause';
import { i18n } from '@/core/i18n/i18n';
import { isUnanswered, refusalOf } from '@/core/utils/errors';
import { adviceFor } from '@/core/utils/failureAdvice';
import { TextInput } from '@/components/inputs/TextInput';
import { PageButton } from '@/components/page/PageButton';
import { WishlistModal, type WishlistSheetProps } from './WishlistModal';

/**
 * The keys form the Purpose type, so another entry is at once another purpose. It needs the same
 * five texts, because the sheet and refusalText read them by name.
 */
const wordings = {
  create: {
    title: 'createWishlistFlow.newList',
    label: 'createWishlistFlow.listNameTextInput',
    action: 'createWishlistFlow.createList',
    duplicate: 'createWishlistFlow.errorDuplicateList',
    failed: 'createWishlistFlow.failed',
  },
  rename: {
    title: 'editWishlistFlow.rename.title',
    label: 'editWishlistFlow.rename.listNameTextInput',
    action: 'editWishlistFlow.rename.title',
    duplicate: 'editWishlistFlow.rename.errorDuplicateList',
    failed: 'editWishlistFlow.rename.failed',
  },
} as const;

type Purpose = keyof typeof wordings;

/**
 * The unanswered case has to come first, as the other one reads the body of an answer. A duplicate
 * name has its own text for each purpose, and other refusals share a general one.
 */
function refusalText(error: unknown, purpose: Purpose): string {
  const { failed, duplicate } = wordings[purpose];
  if (isUnanswered(error)) return `${i18n.t(failed)} ${adviceFor(causeOf(error))}`;
  return i18n.t(refusalOf(error).body.message === 'DUPLICATE_NAME' ? duplicate : 'badRequest');
}

type Props = WishlistSheetProps & {
  purpose: Purpose;
  /** The change that takes the name. */
  change: { isPending: boolean; error: unknown; reset: () => void };
  onSubmit: (name: string) => void;
};

/** Asks for a list's name. It starts empty each time. */
export function ListNameSheet({ purpose, change, onSubmit, onModalHide, ...sheet }: Props) {
  const [name, setName] = useState('');
  const { title, label, action } = wordings[purpose];
  // Also called with an empty text once the sheet has slid out, which clears the field and an old
  // error together. Without an error, nothing is reset.
  const type = (text: string) => {
    setName(text);
    if (change.error) change.reset();
  };
  // The keyboard's done key gets here without passing the disabled button, so a name of blanks is
  // stopped here as well. The name is handed on as typed: ' Gifts ' keeps its blanks. The check of
  // visible ignores a press while the sheet slides out.
  const submit = () => {
    if (name.trim() && sheet.visible) onSubmit(name);
  };

  return (
    <WishlistModal
      {...sheet}
      title={i18n.t(title)}
      onModalHide={() => {
        type('');
        onModalHide?.();
      }}
      foot={
        <PageButton
          title={i18n.t(action)}
          disabled={!name.trim()}
          isLoading={change.isPending}
          onPress={submit}
        />
      }
    >
      <TextInput
        testID="list-name"
        label={i18n.t(label)}
        value={name}
        maxLength={100}
        errorMessage={change.error ? refusalText(change.error, purpose) : ''}
        returnKeyType="done"
        fsClass="fs-unmask"
        onChangeText={type}
        onSubmitEditing={submit}
      />
    </WishlistModal>
  );
}
