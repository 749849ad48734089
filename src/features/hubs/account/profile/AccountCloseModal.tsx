/*
 * Asks the shopper to confirm before the account is closed. The outer component supplies only the
 * modal host, while the inner one keeps the typed PIN and its error and dispatches closeAccount.
 * One flag, hasNoPin, decides the check, the payload, the subtitle and whether the input is there,
 * so these must change together. The loading mark on the button comes from the store and not from
 * local state.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useIsSimpleSignupUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { ModalHost } from '@/components/modals/ModalHost';
import { PageButton } from '@/components/page/PageButton';
import { SheetFrame } from '@/components/page/Sheet';
import { useAppTheme } from '@/components/styles/theme';
import { CenteredText } from '@/components/text/CenteredText';
import { PINTextInput } from '@/features/shopper/signIn/pin/PINTextInput';
import { closeAccount } from '@/features/shopper/profile/model/profileActions';
import { selectIsClosingAccount } from '@/features/shopper/profile/model/profileSelectors';

type Props = { isVisible: boolean; onClose: () => void };

/** Closes the account for good, with the shopper's PIN where they have one. */
export function AccountCloseModal({ isVisible, onClose }: Props) {
  return (
    <ModalHost
      isVisible={isVisible}
      onClose={onClose}
      avoidKeyboard
      accessibilityLabel={i18n.t('accountCloseModalTitle')}
    >
      <CloseAccountSliceUpModal closeModal={onClose} />
    </ModalHost>
  );
}

function CloseAccountSliceUpModal({ closeModal }: { closeModal: () => void }) {
  const dispatch = useAppDispatch();
  const { colors } = useAppTheme();
  const hasNoPin = useIsSimpleSignupUser();
  const isClosingAccount = useAppSelector(selectIsClosingAccount);
  const [pin, setPin] = useState('');
  // Set only by submit, when a PIN is needed and none was typed.
  const [error, setError] = useState('');

  const submit = () => {
    // Only an empty PIN is stopped here; submit checks neither length nor correctness, so '1' goes
    // out as { pin: '1' }. A shopper without a PIN skips the check and sends {}. The modal is not
    // closed here: closeModal is handed to the action along with the payload.
    if (!hasNoPin && !pin) setError(i18n.t('accountCloseModalPinError'));
    else dispatch(closeAccount(hasNoPin ? {} : { pin }, closeModal));
  };
  return (
    <SheetFrame
      title={i18n.t('accountCloseModalTitle')}
      isTitleHidden
      onClose={closeModal}
      foot={
        <>
          <PageButton
            buttonType={BUTTON_TYPE.CONTAINED_RED}
            title={i18n.t('accountCloseModalSubmitButton')}
            isLoading={isClosingAccount}
            onPress={submit}
            testID="closeAccount"
          />
          <PageButton kind="quiet" title={i18n.t('accountCloseModalCancelButton')} onPress={closeModal} />
        </>
      }
    >
      <MaterialIcon name="error-outline" size={80} color={colors.errorAction} style={styles.icon} />
      <CenteredText type="Title3">{i18n.t('accountCloseModalTitle')}</CenteredText>
      <CenteredText type="Subhead">
        {i18n.t(hasNoPin ? 'accountCloseModalSubtitleSimpleSignup' : 'accountCloseModalSubtitle')}
      </CenteredText>
      {hasNoPin ? null : (
        <PINTextInput
          label={i18n.t('pinInputText')}
          autoFocus
          value={pin}
          errorMessage={error}
          onChangeText={(typed) => {
            setPin(typed);
            // Typing takes the message away at once, so it does not stand under a PIN that is no
            // longer empty.
            setError('');
          }}
        />
      )}
    </SheetFrame>
  );
}

const styles = StyleSheet.create({ icon: { alignSelf: 'center' } });
