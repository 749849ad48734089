/*
 * Leads through a redemption in one sheet: the question, the wait, then success or failure. The
 * stage isn't stored but worked out from `hasSent`, kept here, and from the progress and failure
 * in the store. `redeem` sets the first and dispatches the request; once the store is no longer
 * redeeming, the outcome replaces the question. Hiding the sheet resets it and loads the points
 * anew if something was sent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { FailureCross } from '@/components/illustrations/FailureCross';
import { Gift } from '@/components/illustrations/Gift';
import { SuccessCheck } from '@/components/illustrations/SuccessCheck';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import {
  selectIsRedeemingLessonPoints,
  selectLessonPoints,
  selectLessonRedemptionFailure,
} from '@/features/shopper/profile/model/menuSelectors';
import { getZogoXPRequest, redeemZogoXPRequest } from '@/features/shopper/profile/model/menuSlice';

/**
 * The parent owns the visibility; the sheet can only ask to be closed.
 */
type Props = { isVisible: boolean; onClose: () => void };

/** Asks once more, then tells what became of the points. */
export function RedeemSheet({ isVisible, onClose }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const held = useAppSelector(selectLessonPoints);
  const isRedeeming = useAppSelector(selectIsRedeemingLessonPoints);
  const failure = useAppSelector(selectLessonRedemptionFailure);
  // Starts as true if a redemption is already running on mounting, so its outcome is shown
  // although this sheet didn't send it.
  const [hasSent, setSent] = useState(isRedeeming);
  const isDone = hasSent && !isRedeeming;

  // The question also stays up during the wait, when only the button changes.
  let view = {
    Picture: Gift,
    title: i18n.t('educationView.confirm', { points: held?.points ?? '' }),
    text: i18n.t('educationView.confirmText'),
  };
  // `failure` counts only after sending, so one left over from an earlier attempt doesn't replace
  // the question. It also ends the text key, so each possible value needs a text under
  // "educationView".
  if (isDone && failure) {
    view = {
      Picture: FailureCross,
      title: i18n.t(`educationView.${failure}`),
      text: i18n.t('educationView.lookFirst'),
    };
  } else if (isDone) {
    // A missing amount and an amount of 0 both lead to the text without a sum.
    const cents = held?.redeemed_amount_in_cents;
    view = {
      Picture: SuccessCheck,
      title: cents
        ? i18n.t('educationView.redeemed', { amount: i18n.formatCents(cents) })
        : i18n.t('educationView.redeemedAll'),
      text: i18n.t('educationView.redeemedText'),
    };
  }

  const redeem = () => {
    setSent(true);
    dispatch(redeemZogoXPRequest());
  };
  // Asks for the sheet to close before moving on, so it isn't left open on this screen.
  const seeSpend = () => {
    onClose();
    navigation.navigate('VorplaSpend', { screen: 'VorplaSpendHistory' });
  };

  return (
    <Sheet
      testID="redeem-sheet"
      isVisible={isVisible}
      title={view.title}
      isTitleHidden
      onClose={onClose}
      onModalHide={() => {
        // Reset only once hidden, or the question would flash up while the sheet closes. The check
        // below still sees the old `hasSent`, as setting state doesn't change the value of the
        // current render.
        setSent(false);
        // Also after an answer that got lost.
        if (hasSent) dispatch(getZogoXPRequest());
      }}
      foot={
        isDone ? (
          <PageButton
            title={i18n.t(failure ? 'close' : 'educationView.seeSpend')}
            onPress={failure ? onClose : seeSpend}
          />
        ) : (
          <PageButton
            title={i18n.t('educationView.confirmButton')}
            isLoading={isRedeeming}
            onPress={redeem}
          />
        )
      }
    >
      <View style={styles.body}>
        <view.Picture width={180} />
        <VorplaTextV2 dynamicType="Title2" accessibilityRole="header" style={styles.text}>
          {view.title}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" color="info" style={styles.text}>
          {view.text}
        </VorplaTextV2>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: Spacing.EIGTH },
  text: { textAlign: 'center' },
});
