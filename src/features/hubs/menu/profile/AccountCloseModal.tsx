/*
 * Asks the shopper to confirm closing the account and dispatches the request. The outer component
 * supplies the modal host, and the inner one holds the typed PIN and its error. One flag decides
 * whether a PIN is needed, and the text, the input field and the request all follow it. `onClose`
 * serves the close icon, the swipe, the cancel button and the host, and is also handed to the
 * action.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { useIsSimpleSignupUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { ModalHost } from '@/components/modals/ModalHost';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { PINTextInput } from '@/features/shopper/login/pin/PINTextInput';
import { closeAccount } from '@/features/shopper/profile/model/profileActions';
import { selectIsClosingAccount } from '@/features/shopper/profile/model/profileSelectors';

type Props = { isVisible: boolean; onClose: () => void };

/** Closes the account for good, with the shopper's PIN where they have one. */
export function AccountCloseModal({ isVisible, onClose }: Props) {
  return (
    <ModalHost isVisible={isVisible} onClose={onClose} avoidKeyboard animationOutTiming={300}>
      <CloseAccountSliceUpModal closeModal={onClose} />
    </ModalHost>
  );
}

function CloseAccountSliceUpModal({ closeModal }: { closeModal: () => void }) {
  const dispatch = useAppDispatch();
  const { colors } = useAppTheme();
  // Follows the window, so the sheet's limit adapts when the device turns: a height of 800 allows
  // 680.
  const { height } = useWindowDimensions();
  // Read once for the subtitle, the PIN field and the payload. These must agree, or a shopper
  // could be asked for a PIN that they cannot type.
  const hasNoPin = useIsSimpleSignupUser();
  // Comes from the store rather than from local state, so the button shows progress for as long as
  // the store says that closing is under way.
  const isClosingAccount = useAppSelector(selectIsClosingAccount);
  const [pin, setPin] = useState('');
  // Shown by the PIN field. It is set only where a PIN is required, which is also where that field
  // is drawn.
  const [error, setError] = useState('');

  // An empty PIN stops here with a message and nothing is dispatched. Otherwise the action gets `{
  // pin }`, or `{}` for a shopper without one, together with `closeModal`, so that the action and
  // not this function decides when the sheet goes away.
  const submit = () => {
    // Checks only that something was typed. The length and correctness of the PIN are not judged
    // here.
    if (!hasNoPin && !pin) setError(i18n.t('accountCloseModalPinError'));
    else dispatch(closeAccount(hasNoPin ? {} : { pin }, closeModal));
  };
  return (
    <SliceUpModal
      actionRight={{ type: 'icon', icon: 'close', iconSize: 24, onPress: closeModal }}
      onSwipeDown={closeModal}
      containerStyle={{ maxHeight: height * 0.85 }}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <MaterialIcon name="error-outline" size={80} color={colors.errorAction} />
        <VorplaTextV2 dynamicType="Title3" accessibilityRole="header" style={styles.text}>
          {i18n.t('accountCloseModalTitle')}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Subhead" style={styles.text}>
          {i18n.t(hasNoPin ? 'accountCloseModalSubtitleSimpleSignup' : 'accountCloseModalSubtitle')}
        </VorplaTextV2>
        {hasNoPin ? null : (
          <PINTextInput
            label={i18n.t('pinInputText')}
            autoFocus
            value={pin}
            errorMessage={error}
            onChangeText={(typed) => {
              setPin(typed);
              // The message belongs to the previous attempt, so the first new keystroke removes
              // it.
              setError('');
            }}
            containerStyle={styles.wide}
          />
        )}
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.CONTAINED_RED}
          title={i18n.t('accountCloseModalSubmitButton')}
          isLoading={isClosingAccount}
          onPress={submit}
          containerStyle={styles.wide}
          testID="closeAccount"
        />
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.FLAT_DARKPURPLE}
          title={i18n.t('accountCloseModalCancelButton')}
          onPress={closeModal}
        />
      </ScrollView>
    </SliceUpModal>
  );
}

/**
 * `content` centres its children at their own width; `wide` lets the PIN field and the submit
 * button span the sheet in spite of that.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Spacing.SIXTEEN, padding: Spacing.SIXTEEN, paddingTop: 0 },
  text: { textAlign: 'center' },
  wide: { alignSelf: 'stretch' },
});
