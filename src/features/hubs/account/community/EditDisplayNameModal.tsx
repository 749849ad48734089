/*
 * Edits one of the two names in a sheet, sends it through the store and shows how that went. The
 * local step says whether the shopper is typing, confirming or has sent. Once it is 'sent', the
 * slice's updating and updateSuccess decide what is drawn, and updateErrors fills the field's
 * message. The button and the keyboard's submit key both run goOn, which puts a confirmation
 * before a username and sends a display name at once.
 */
import { useState } from 'react';
import { dismissKeyboard } from '@/platform/keyboard';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { TextInput } from '@/components/inputs/TextInput';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { type CommunityName, MODAL_STATES } from './communityConstants';
import {
  updateSocialDisplayNameRequest,
  updateSocialUsernameRequest,
} from '../model/community/socializationSlice';

const { EDITING, CONFIRMING, SAVING, SUCCESS } = MODAL_STATES;

type Props = {
  name: CommunityName;
  /** What it is when the sheet opens. */
  current: string;
  closeModal: () => void;
};

/** Changes one of the two community names. Others find the shopper by the username, so that one is confirmed first. */
export function EditDisplayNameModal({ name, current, closeModal }: Props) {
  const dispatch = useAppDispatch();
  const { updating, updateSuccess, updateErrors } = useAppSelector((state) => state.socializationSlice);
  const [isVisible, setIsVisible] = useState(true);
  // Read at mount only: a later change of current doesn't overwrite what was typed.
  const [typed, setTyped] = useState(current);
  // What the state holds of an outcome is this sheet's only once it has sent something.
  const [step, setStep] = useState<typeof EDITING | typeof CONFIRMING | 'sent'>(EDITING);
  // updating is asked first, so an older success can't show while a new request runs. With neither
  // set, the field comes back, with its error if there is one.
  const outcome = updating ? SAVING : updateSuccess ? SUCCESS : EDITING;
  const state = step === 'sent' ? outcome : step;

  const isUsername = name === 'username';
  const value = isUsername ? typed.trim().replace(/^@/, '') : typed.trim();
  const shown = isUsername ? `@${value}` : value;
  // Only hides the sheet. The parent hears of it through onModalHide, once the sheet is gone.
  const close = () => {
    dismissKeyboard();
    setIsVisible(false);
  };
  const goOn = () => {
    // The submit key doesn't pass through the button's disabled state, so the unchanged value is
    // caught here too.
    if (updating || (state === EDITING && value === current)) return;
    // After a refusal state is EDITING again, so each further username is confirmed anew. An empty
    // one has nothing to confirm and goes straight to the request.
    if (isUsername && state === EDITING && value) return setStep(CONFIRMING);
    setStep('sent');
    dispatch(
      isUsername
        ? updateSocialUsernameRequest({ username: value })
        : updateSocialDisplayNameRequest({ displayName: value }),
    );
  };

  const foot =
    state === SUCCESS ? (
      <PageButton title={i18n.t('socializationFeatures.doneCTA')} onPress={close} />
    ) : (
      <>
        <PageButton
          title={i18n.t('socializationFeatures.updateCTA')}
          isLoading={updating}
          disabled={value === current}
          onPress={goOn}
        />
        {state === CONFIRMING ? (
          <PageButton kind="secondary" title={i18n.t('cancel')} onPress={() => setStep(EDITING)} />
        ) : null}
      </>
    );
  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t(`${name}Title`)}
      onClose={close}
      onModalHide={closeModal}
      foot={foot}
      fsClass="fs-exclude"
    >
      {state === SUCCESS ? <SuccessIcon /> : null}
      {state === SUCCESS || state === CONFIRMING ? (
        <VorplaTextV2 dynamicType="Headline" role="status" style={centred}>
          {i18n.t(
            state === SUCCESS
              ? `socializationFeatures.${name}Saved`
              : 'socializationFeatures.confirmUsername',
            { name: shown },
          )}
        </VorplaTextV2>
      ) : (
        <>
          <VorplaTextV2 dynamicType="Body" color="info">
            {i18n.t(`socializationFeatures.${name}Subtitle`)}
          </VorplaTextV2>
          <TextInput
            autoFocus
            label={i18n.t(`${name}Title`)}
            value={typed}
            editable={state !== SAVING}
            errorMessage={step === 'sent' ? updateErrors[name] : undefined}
            onChangeText={(text) => {
              setTyped(text);
              // Leaving 'sent' also takes the old error off the field.
              setStep(EDITING);
            }}
            onSubmitEditing={goOn}
            autoCapitalize={isUsername ? 'none' : 'words'}
            autoCorrect={false}
            testID="communityName"
          />
        </>
      )}
    </Sheet>
  );
}

const centred = { textAlign: 'center' } as const;
