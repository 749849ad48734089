/*
 * Runs the menu of a list and the three steps that it leads to: adding products, renaming and
 * deleting. One state names the current step and thereby decides which of the four sheets is
 * visible, so there is never more than one. Choosing an action replaces the step, and closing
 * clears it. Once a sheet has slid out and no step is left, the owner hears of it through onGone.
 * Renaming and deleting send their own requests and tell the owner before they close.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { PageButton } from '@/components/page/PageButton';
import { resetGlobalSnackBar, setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { WishlistGroup } from '@/features/stores/products/model/productTypes';
import { AddToList } from '../addProducts/AddToList';
import { ListNameSheet } from '../common/ListNameSheet';
import { useSayNotDeleted } from '../common/useSayNotDeleted';
import { WishlistModal, type WishlistSheetProps } from '../common/WishlistModal';
import { useDeleteWishlist, useUpdateWishlist } from '../model/wishlistChanges';

export const EDIT_WISHLIST_STEP = {
  ADD_PRODUCTS: 'ADD_PRODUCTS',
  DELETE_LIST: 'DELETE_LIST',
  MANAGE_LIST: 'MANAGE_LIST',
  RENAME_LIST: 'RENAME_LIST',
} as const;

type Step = keyof typeof EDIT_WISHLIST_STEP;
const { ADD_PRODUCTS, DELETE_LIST, MANAGE_LIST, RENAME_LIST } = EDIT_WISHLIST_STEP;

type Props = {
  wishlist: WishlistGroup;
  onRenamed?: (wishlist: WishlistGroup) => void;
  onDeleted: () => void;
  /** The last sheet has slid out. */
  onGone: () => void;
};

/** The menu of a list, and the step that is chosen there. Closing any of them closes all. */
export function EditList({ wishlist, onRenamed, onDeleted, onGone }: Props) {
  // Starts with the menu, so mounting the component is what opens it. Undefined means that
  // everything is closed or closing.
  const [step, setStep] = useState<Step | undefined>(MANAGE_LIST);
  // Builds the props that tie one sheet to the shared step, so the sheets need to know nothing of
  // each other.
  const sheet = (name: Step) => ({
    visible: step === name,
    closeModal: () => setStep(undefined),
    // The menu also slides out when an action is chosen, but by then the step is, say,
    // RENAME_LIST, and nothing is reported. When the rename sheet is closed, the step is undefined
    // and its sliding out calls onGone.
    onModalHide: () => !step && onGone(),
  });
  // The messages of AddToList speak of a list that was just created, which doesn't fit here, so
  // they are suppressed. No product ids are passed either, which makes it show the saved products
  // to pick from.
  return (
    <>
      <ManageList {...sheet(MANAGE_LIST)} setStep={setStep} />
      <AddToList {...sheet(ADD_PRODUCTS)} wishlist={wishlist} suppressSuccessMessage />
      <RenameListStep {...sheet(RENAME_LIST)} wishlist={wishlist} onRenamed={onRenamed} />
      <DeleteWishlistStep {...sheet(DELETE_LIST)} wishlist={wishlist} onDeleted={onDeleted} />
    </>
  );
}

/**
 * The order here is the order in the menu. The step serves as the key of its entry as well, so it
 * may appear only once.
 */
const actions = [
  { step: ADD_PRODUCTS, icon: 'add', text: 'editWishlistFlow.actions.addProducts' },
  { step: RENAME_LIST, icon: 'edit', text: 'editWishlistFlow.actions.rename' },
  { step: DELETE_LIST, icon: 'delete-outline', text: 'editWishlistFlow.actions.delete' },
] as const;

/**
 * Never closes itself on a choice: naming another step makes the menu invisible and the chosen
 * sheet visible in one update.
 */
function ManageList({ setStep, ...sheet }: WishlistSheetProps & { setStep: (step: Step) => void }) {
  return (
    <WishlistModal {...sheet} title={i18n.t('editWishlistFlow.manageList')}>
      <View>
        {actions.map(({ step, icon, text }, index) => {
          const color = step === DELETE_LIST ? theme.colors.errorAction : theme.colors.text;
          return (
            <Pressable
              key={step}
              accessibilityRole="button"
              onPress={() => setStep(step)}
              style={[styles.action, index > 0 && styles.divided]}
            >
              <MaterialIcon name={icon} size={22} color={color} />
              <VorplaTextV2 dynamicType="Callout" style={{ color }}>
                {i18n.t(text)}
              </VorplaTextV2>
            </Pressable>
          );
        })}
      </View>
    </WishlistModal>
  );
}

function RenameListStep({
  wishlist,
  onRenamed,
  ...sheet
}: WishlistSheetProps & Pick<Props, 'wishlist' | 'onRenamed'>) {
  const dispatch = useAppDispatch();
  // The name before the change, which is the one that the success message is given.
  const { uuid, name: wishlistName } = wishlist;
  const rename = useUpdateWishlist({
    // If the answer brings no list, the default stands in: the old list with the submitted name,
    // its outer blanks removed, so ' Gifts ' becomes 'Gifts'. It applies to undefined only, not to
    // null.
    onSuccess({ name }, renamed = { ...wishlist, name: name.trim() }) {
      // The owner gets the renamed list while the sheet is still open, so the new name can be in
      // place before the sheet slides away.
      onRenamed?.(renamed);
      dispatch(setGlobalSnackBar({ text: i18n.t('editWishlistFlow.rename.successMsg', { wishlistName }) }));
      sheet.closeModal();
    },
  });
  return (
    <ListNameSheet
      {...sheet}
      purpose="rename"
      change={rename}
      onSubmit={(name) => rename.mutate({ uuid, name })}
    />
  );
}

function DeleteWishlistStep({
  wishlist,
  onDeleted,
  ...sheet
}: WishlistSheetProps & Pick<Props, 'wishlist' | 'onDeleted'>) {
  const dispatch = useAppDispatch();
  const sayNotDeleted = useSayNotDeleted();
  const { deleteWishlist, inProgress } = useDeleteWishlist({
    onSuccess() {
      // What a first try said no longer holds.
      dispatch(resetGlobalSnackBar());
      // Told before the sheet closes; onGone follows later, when it has slid out. An owner can
      // thus act on the deletion first and remove this component afterwards.
      onDeleted();
      sheet.closeModal();
    },
    onFailure: sayNotDeleted,
  });
  // Nothing closes the sheet after a failure, so the shopper can try again from it. The check of
  // visible ignores a press on the red button while the sheet slides out, for example right after
  // a cancel, when a deletion is no longer wanted.
  return (
    <WishlistModal
      {...sheet}
      title={i18n.t('editWishlistFlow.actions.delete')}
      foot={
        <>
          <PageButton
            buttonType={BUTTON_TYPE.CONTAINED_RED}
            title={i18n.t('editWishlistFlow.delete.action')}
            isLoading={inProgress}
            onPress={() => sheet.visible && deleteWishlist(wishlist)}
          />
          <PageButton kind="quiet" title={i18n.t('cancel')} onPress={sheet.closeModal} />
        </>
      }
    >
      <VorplaTextV2 dynamicType="Headline">
        {i18n.t('editWishlistFlow.delete.title', { listName: wishlist.name })}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Body">{i18n.t('editWishlistFlow.delete.subtitle')}</VorplaTextV2>
    </WishlistModal>
  );
}

/**
 * A minimum height instead of a fixed one lets an entry grow with larger text. The dividing line
 * is a top border that the first entry doesn't get.
 */
const styles = StyleSheet.create({
  action: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  divided: { borderTopWidth: 1, borderColor: theme.colors.divider },
});
