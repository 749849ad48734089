/*
 * Lets the shopper change their PIN and then confirms it in the same modal. The form does the work
 * and reports back through `onSuccess`, which flips one boolean; that swaps the form for the
 * shared success view. Every way out goes through `close`, and the boolean returns to false after
 * the modal has gone.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { dismissKeyboard } from '@/platform/keyboard';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { ModalHost } from '@/components/modals/ModalHost';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { SuccessContainer } from '../profile/SuccessContainer';
import { PINChangeForm } from './PINChangeForm';

type Props = { isVisible: boolean; onClose: () => void };

export function PINChangeSheet({ isVisible, onClose }: Props) {
  const { height } = useWindowDimensions();
  // May be absent. The form then receives empty strings for the phone number and the date of
  // birth, never undefined.
  const profile = useAppSelector(selectProfile);
  // Cleared in `onModalHide` rather than in `close`: the success view stays in place while the
  // sheet animates out, and the next opening starts with the form.
  const [isChanged, setIsChanged] = useState(false);
  // Only asks the parent to hide the sheet. `isVisible` belongs to the parent, so nothing
  // disappears until it changes that.
  const close = () => {
    dismissKeyboard();
    onClose();
  };
  return (
    <ModalHost
      isVisible={isVisible}
      onClose={close}
      avoidKeyboard
      animationOutTiming={300}
      onModalHide={() => setIsChanged(false)}
    >
      {isChanged ? (
        <SuccessContainer
          title={i18n.t('securityView.PINChangeModal.success')}
          subtitle={i18n.t('securityView.PINChangeModal.successSubtitle')}
          onDonePress={close}
          onClose={close}
        />
      ) : (
        <SliceUpModal
          title={i18n.t('securityView.changePIN')}
          actionRight={{ type: 'icon', icon: 'close', iconSize: 24, onPress: close }}
          onSwipeDown={close}
          containerStyle={{ maxHeight: height * 0.85 }}
        >
          <ScrollView keyboardShouldPersistTaps="handled">
            <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.subtitle}>
              {i18n.t('securityView.PINChangeModal.subtitle')}
            </VorplaTextV2>
            <PINChangeForm
              phoneNumber={profile?.phone ?? ''}
              dateOfBirth={profile?.dob ?? ''}
              onSuccess={() => {
                // The form and its focused input are about to be replaced by a view without
                // inputs, so the keyboard is put away first.
                dismissKeyboard();
                setIsChanged(true);
              }}
            />
          </ScrollView>
        </SliceUpModal>
      )}
    </ModalHost>
  );
}

const styles = StyleSheet.create({
  subtitle: { textAlign: 'center', marginHorizontal: Spacing.TWENTYFOUR },
});
