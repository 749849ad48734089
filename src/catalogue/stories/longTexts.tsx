/*
 * Puts long French wording into a form sheet and a pop-up, where wrapping and crowding can be
 * seen. FormSheet keeps its own open flag, which its button sets and its closing controls clear,
 * while its save button dispatches a snack bar to the store. The pop-up gets its close callback
 * from Reopenable and keeps no state here. Both use the same title and explanation, so editing
 * either text changes both stories.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { BaseButton } from '@/components/buttons/BaseButton';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { CheckBoxWithInput } from '@/components/inputs/CheckBoxWithInput';
import { TextInput } from '@/components/inputs/TextInput';
import { CenterView } from '@/components/layout/CenterView';
import { Alert } from '@/components/messages/Alert';
import { ModalHost } from '@/components/modals/ModalHost';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { PopupSideBySideModal } from '@/components/popups/PopupSideBySideModal';
import { Select } from '@/components/select/Select';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { useAppDispatch } from '@/core/store/hooks';

import { Reopenable } from '../Reopenable';
import type { StoryGroup } from '../storyTypes';

/**
 * Serves as the sheet's visible title, its accessibility label and the pop-up's header, so the
 * three stay the same.
 */
const title = 'Modifier le mode de paiement par défaut';
const explanation =
  'Vos prochains versements seront prélevés sur ce compte, à moins que vous n’en choisissiez un autre avant leur échéance.';

/** A sheet as screens have it: it can be dragged away, makes room for the keyboard, and lies under the app's messages. */
function FormSheet() {
  const dispatch = useAppDispatch();
  // Starts true, so the sheet is up as soon as the story is shown and the button is needed only
  // after a close.
  const [isOpen, setIsOpen] = useState(true);
  const close = () => setIsOpen(false);
  // Leaves isOpen alone: the snack bar is sent while the sheet is still up, so the two can be seen
  // together. Calling close here would end that overlap.
  const confirm = () =>
    dispatch(
      setGlobalSnackBar({
        text: 'Votre mode de paiement par défaut a été modifié.',
        action: { label: 'Rétablir' },
      }),
    );
  // With keyboardShouldPersistTaps set to "handled", a tap on a control in the form reaches it
  // while the keyboard is open; by default the first tap would only dismiss the keyboard.
  return (
    <CenterView>
      <BaseButton text="Show Sheet" onPress={() => setIsOpen(true)} />
      <ModalHost isVisible={isOpen} onClose={close} avoidKeyboard accessibilityLabel={title}>
        <SliceUpModal
          title={title}
          actionRight={{ type: 'icon', icon: 'close', iconSize: 26, onPress: close }}
          buttonsOrientation="sideBySide"
          sideBySizeButtonsProps={{
            leftButtonProps: {
              buttonType: BUTTON_TYPE.OUTLINED_DARKPURPLE,
              title: 'Pas maintenant',
              onPress: close,
            },
            rightButtonProps: {
              buttonType: BUTTON_TYPE.CONTAINED_DARKPURPLE,
              title: 'Enregistrer le compte',
              onPress: confirm,
            },
          }}
        >
          <ScrollView contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
            <Alert color="info" subTitle={explanation} />
            <TextInput
              mandatory
              label="Numéro de transit de votre succursale"
              errorMessage="Le numéro de transit doit comporter exactement cinq chiffres."
            />
            <Select
              isOverlay
              label="Sélectionnez le type de votre compte bancaire"
              items={[
                { label: 'Compte-chèques', value: 'checking' },
                { label: 'Compte d’épargne', value: 'savings' },
              ]}
            />
            <CheckBoxWithInput contentText="J’autorise les prélèvements automatiques sur ce compte." />
          </ScrollView>
        </SliceUpModal>
      </ModalHost>
    </CenterView>
  );
}

/** French is the longest of the app's languages. */
export const longTextStories: StoryGroup = {
  title: 'Long Texts',
  stories: [
    { name: 'Sheet with a form', render: () => <FormSheet /> },
    {
      name: 'Pop-up',
      // The explanation is joined to itself, which makes this subtext twice as long as the one in
      // the sheet.
      render: () => (
        <Reopenable
          button="Show Modal"
          dialog={(close) => (
            <PopupSideBySideModal
              headerTitle={title}
              headerSubtext={`${explanation} ${explanation}`}
              leftButtonTitle="Pas maintenant"
              rightButtonTitle="Enregistrer le compte"
              onLeftButtonPress={close}
              onRightButtonPress={close}
            />
          )}
        />
      ),
    },
  ],
};

/**
 * Applied to the scrolled content, so the padding moves with the form and the gap falls only
 * between its children. FormSheet reads it while rendering, after the module has loaded, so it can
 * stand below its use.
 */
const styles = StyleSheet.create({ form: { padding: 16, gap: 8 } });
