/*
 * Offers another code once a pause has run out: by text or call for a phone, by email for an
 * email. Controls shows the countdown and then the buttons. A press notes the chosen way in a ref
 * and dispatches the request, and an effect waits until the store reports that nothing is being
 * sent. If that went well, onSent shows a toast and changes the key of Controls, which mounts it
 * anew and so starts the countdown again.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BaseButton } from '@/components/buttons/BaseButton';
import { useTimerCountdown } from '@/components/hooks/useTimerCountdown';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  type OTPChannel,
  resendOTPRequest,
  resendVoiceOTPRequest,
} from '@/features/shopper/auth/model/steps/oneTimePasswordSlice';
import { showToast } from '@/platform/dialogs';
import {
  selectHasCodeCallFailed,
  selectHasCodeFailed,
  selectIsCodeBeingSent,
  selectIsCodeCallBeingMade,
} from '@/features/shopper/auth/model/steps/stepSelectors';

/** Seconds that a code may take to arrive before another one can be asked for. */
const PAUSE = 30;

/** Ways to get a code that hasn't come. */
export function ResendControls({ otpType }: { otpType: OTPChannel }) {
  // Starts at 1 for the code that was sent before this view opened. The number serves only as a
  // key and is never shown.
  const [sentCodes, setSentCodes] = useState(1);
  const onSent = (way: TextKey) => {
    showToast(i18n.t('otpView.alertTitle', { otpType: i18n.t(way) }), 'center');
    setSentCodes((count) => count + 1);
  };
  // A failed resend leaves the key as it is, so the buttons stay and can be pressed again without
  // another pause.
  return <Controls key={sentCodes} otpType={otpType} onSent={onSent} />;
}

type ControlsProps = { otpType: OTPChannel; onSent: (way: TextKey) => void };

function Controls({ otpType, onSent }: ControlsProps) {
  const dispatch = useAppDispatch();
  const { minutesTimer, secondsTimer } = useTimerCountdown({ hours: 0, minutes: 0, seconds: PAUSE });
  const isSending = useAppSelector(selectIsCodeBeingSent);
  const isCalling = useAppSelector(selectIsCodeCallBeingMade);
  const hasFailed = useAppSelector((state) => selectHasCodeFailed(state) || selectHasCodeCallFailed(state));

  // Holds the way from a press until its request has ended, and is undefined otherwise. Without
  // it, any idle render of the effect would pass for a code that was just sent.
  const awaited = useRef<TextKey | undefined>(undefined);
  const isBusy = isSending || isCalling;
  // Setting the ref renders nothing, so the effect waits for the store: it stops here when isBusy
  // turns true and goes on when it turns false.
  useEffect(() => {
    if (isBusy || !awaited.current) return;
    const way = awaited.current;
    // Has to be cleared after a failure too. OneTimePasswordForm soon takes the failure flag back,
    // this effect then runs again with hasFailed false, and a way that was still noted would be
    // announced as sent.
    awaited.current = undefined;
    if (!hasFailed) onSent(way);
  }, [hasFailed, isBusy, onSent]);

  if (secondsTimer > 0 || minutesTimer > 0) {
    // The seconds are padded to two digits, so 0 minutes and 5 seconds read "0:05".
    const time = `${minutesTimer}:${String(secondsTimer).padStart(2, '0')}`;
    return (
      <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.timer}>
        {i18n.t('otpView.timerResend', { time })}
      </VorplaTextV2>
    );
  }
  const isPhone = otpType === 'phone';
  return (
    <View style={styles.controls}>
      <BaseButton
        type="text"
        text={i18n.t(isPhone ? 'otpView.smsResend' : 'otpView.emailResend')}
        disabled={isBusy}
        style={styles.control}
        onPress={() => {
          // Noted before the dispatch, so that it is in place when the store begins to change.
          awaited.current = isPhone ? 'otpView.byText' : 'otpView.byEmail';
          dispatch(resendOTPRequest({ type: otpType }));
        }}
      />
      {isPhone ? (
        <BaseButton
          type="text"
          text={i18n.t('otpView.voiceCode')}
          disabled={isBusy}
          style={styles.control}
          onPress={() => {
            awaited.current = 'otpView.byCall';
            dispatch(resendVoiceOTPRequest());
          }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  timer: { textAlign: 'center', minHeight: 44, paddingVertical: Spacing.EIGTH + Spacing.FOUR },
  controls: { alignItems: 'center' },
  control: { minHeight: 44, paddingHorizontal: Spacing.SIXTEEN },
});
