/*
 * Lets the shopper name and create a wishlist in a sheet, then takes the new list further.
 * `CreateListStep` owns the text, the error and the creation, and hands the list to `onDone`.
 * `CreateList` decides there whether to open the list's screen or add the products itself. Opening
 * waits for the sheet to hide, so the decision is kept in refs between the two callbacks.
 */
import { useRef, useState } from 'react';
import { causeOf } from '@/core/http/failureCause';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { isUnanswered, refusalOf } from '@/core/utils/errors';
import { adviceFor } from '@/core/utils/failureAdvice';
import { TextInput } from '@/components/inputs/TextInput';
import { PageButton } from '@/components/page/PageButton';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import type { WishlistGroup } from '@/features/storeDirectory/products/productTypes';
import { useHasRoute } from '@/navigation/routes/useHasRoute';
import { useAddProductsToWishlist, useCreateWishlist } from '../hooks/wishlistChanges';
import { useNavigateToWishlistScreen } from '../hooks/wishlistNavigation';
import { useSayListFailed } from './useSayListFailed';
import { WishlistModal, type WishlistSheetProps } from './WishlistModal';

/**
 * Unanswered requests are sorted out first, since only an answer has a body to read. There,
 * `DUPLICATE_NAME` gets its own text and other refusals the general one.
 */
function refusalText(error: unknown): string {
  if (isUnanswered(error)) return `${i18n.t('createWishlistFlow.failed')} ${adviceFor(causeOf(error))}`;
  const isDuplicate = refusalOf(error).body.message === 'DUPLICATE_NAME';
  return i18n.t(isDuplicate ? 'createWishlistFlow.errorDuplicateList' : 'badRequest');
}

export function CreateListStep({
  onDone,
  onModalHide,
  ...sheet
}: WishlistSheetProps & { onDone: (list: WishlistGroup) => void }) {
  const [name, setName] = useState('');
  const [error, setError] = useState('');
  const { mutate, isPending } = useCreateWishlist({
    onSuccess: (_, list) => onDone(list),
    onError: (failure) => setError(refusalText(failure)),
  });
  // An edit makes the last refusal out of date, so it goes with the first keystroke.
  const type = (text: string) => {
    setName(text);
    setError('');
  };
  const create = () => {
    // The keyboard's done key also calls this and isn't stopped by the disabled button. A name of
    // three spaces trims to nothing and isn't sent, nor is anything once the sheet is closing.
    if (!name.trim() || !sheet.visible) return;
    setError('');
    void mutate({ name });
  };

  return (
    <WishlistModal
      {...sheet}
      title={i18n.t('createWishlistFlow.newList')}
      onModalHide={() => {
        // Emptied after hiding, so the text doesn't vanish before the shopper's eyes and the next
        // opening starts blank.
        type('');
        onModalHide?.();
      }}
      foot={
        <PageButton
          title={i18n.t('createWishlistFlow.createList')}
          disabled={!name.trim()}
          isLoading={isPending}
          onPress={create}
        />
      }
    >
      <TextInput
        testID="list-name"
        label={i18n.t('createWishlistFlow.listNameTextInput')}
        value={name}
        maxLength={100}
        errorMessage={error}
        returnKeyType="done"
        fsClass="fs-unmask"
        onChangeText={type}
        onSubmitEditing={create}
      />
    </WishlistModal>
  );
}

/** Ends on the new list's screen, which adds the products. Without that screen they are added here. Keep it mounted. */
export function CreateList({
  autoAddProductIds,
  onModalHide,
  ...sheet
}: WishlistSheetProps & { autoAddProductIds?: number[] }) {
  const dispatch = useAppDispatch();
  // A ref, because the callbacks for hiding and for a failed addition read it later and nothing
  // drawn depends on it.
  const created = useRef<WishlistGroup>(undefined);
  const hasScreen = useHasRoute('WishlistScreen');
  const openList = useNavigateToWishlistScreen();
  const sayFailed = useSayListFailed();
  const add = useAddProductsToWishlist({
    onSuccess: (_, { name }) =>
      dispatch(setGlobalSnackBar({ text: i18n.t('wishlist.addedToList', { listName: name }) })),
    onError: (error) => sayFailed(created.current?.name ?? '', error),
  });
  // True between a creation that should end on the list's screen and the hiding of the sheet.
  const isDue = useRef(false);

  return (
    <CreateListStep
      {...sheet}
      onDone={(list) => {
        // Set before the addition starts, as its error message takes the list's name from here.
        created.current = list;
        // A shopper who closed the sheet while the request ran isn't taken to another screen. With
        // products 7 and 9 they are then added right here, as they are when the screen doesn't
        // exist.
        isDue.current = hasScreen && sheet.visible;
        if (!isDue.current && autoAddProductIds?.length)
          void add.mutate({ productIds: autoAddProductIds, wishlistId: list.id });
        // Closing comes after `isDue` is set, because hiding the sheet reads it.
        sheet.closeModal();
      }}
      onModalHide={() => {
        if (isDue.current && created.current)
          openList({ wishlist: created.current, autoAddProductIds, showAddToListModal: true });
        // Reset, or closing the sheet next time without creating anything would open the previous
        // list again.
        isDue.current = false;
        onModalHide?.();
      }}
    />
  );
}
