/*
 * Shows a strip that invites suitable shoppers to the credit building programme, and remembers
 * when it was closed. Whether the shopper is invited comes from the store; whether the strip was
 * closed comes from the phone's storage, which answers later. The strip therefore starts hidden
 * and appears only after both agree. Pressing it opens the introduction, while the cross hides it
 * and stores that choice.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { captureException } from '@/platform/crashReporting';
import { ConfigMap } from '@/core/config/configMap';
import { selectOrdersInviteToCreditBuilding } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import {
  getOrdersScreenVorplaUpBannerShown,
  setOrdersScreenVorplaUpBannerShown,
} from '@/core/storage/appStorage';
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsPremium } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BaseButton } from '@/components/buttons/BaseButton';
import { CreditScore } from '@/components/illustrations/CreditScore';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { isDebitOrCreditCard } from '@/features/shopper/paymentMethods/model/accountTypeHelpers';
import { selectDownDefaultMethod } from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import { useCheckVorplaUp, useCheckVorplaUpEnabled } from '../model/membershipRules';
import { selectVorplaUp } from '../model/vorplaUpSelectors';

/** Premium members who pay by card and haven't joined. Until the status is known, nobody: it could be a member. */
function useIsInvited(): boolean {
  const status = useAppSelector(selectVorplaUp);
  // Both hooks sit in an array so that both run on every render. Joined with `&&`, the second
  // would be skipped at times, which breaks React's rule that hooks run in the same order.
  const hasJoined = [useCheckVorplaUp(status), useCheckVorplaUpEnabled(status)].every(Boolean);
  const method = useAppSelector(selectDownDefaultMethod);
  // The check returns several values; the first one is used as the answer.
  const isPremium = useAppSelector((state) => checkIfUserIsPremium(selectCohorts(state))[0]);
  // The payment method matters only for US users. There, having no default method counts as not
  // paying by card; elsewhere this part is true without a look at the method.
  const paysByCard = !ConfigMap.isUserUS() || (!!method && isDebitOrCreditCard(method));
  return paysByCard && isPremium && !!status && !hasJoined;
}

/** Invites from the orders tab. Once closed, it stays away on this phone. */
export function VorplaUpBanner() {
  const navigation = useNavigation();
  const isInvited = useIsInvited();
  const isOn = useAppSelector(selectOrdersInviteToCreditBuilding);
  // Hidden until storage has answered, so a strip that was closed before doesn't flash up.
  const [isShown, setIsShown] = useState(false);

  useEffect(() => {
    // Storage isn't read, and no event is logged, for shoppers who wouldn't see the strip.
    if (!isInvited || !isOn) return undefined;
    // Cleared by the cleanup below. An answer that comes after unmounting, or after the conditions
    // changed, is then dropped.
    let isCurrent = true;
    getOrdersScreenVorplaUpBannerShown().then((wasClosed) => {
      // 'yes' is what `close` stores. Any other answer, also an empty one, counts as not closed.
      if (!isCurrent || wasClosed === 'yes') return;
      // Logged here rather than during rendering, so drawing the strip again doesn't count as
      // another showing.
      GAEventCatalog.VorplaUpBanner.ShownOnOrdersScreen();
      setIsShown(true);
    }, captureException);
    return () => {
      isCurrent = false;
    };
  }, [isInvited, isOn]);
  // `isInvited` is checked again because `isShown` stays true once set: a shopper who joins
  // meanwhile loses the strip at once.
  if (!isShown || !isInvited) return null;

  const open = () => {
    GAEventCatalog.VorplaUpBanner.ClickedOnOrdersScreen();
    navigation.navigate('VorplaUp', { screen: 'VorplaUpIntro' });
  };
  const close = () => {
    // Hidden first, without waiting for storage. If saving fails, the error is reported and the
    // strip can come back the next time it mounts.
    setIsShown(false);
    setOrdersScreenVorplaUpBannerShown('yes').catch(captureException);
  };
  // The gradient runs from bottom to top: y goes from 1 to 0.
  return (
    <LinearGradient
      colors={theme.colors.vorplaUpBackgroundGradient}
      start={{ x: 0, y: 1 }}
      end={{ x: 0, y: 0 }}
      style={styles.strip}
      testID="credit-banner"
    >
      <TouchableOpacity accessibilityRole="button" onPress={open} style={styles.invitation}>
        <CreditScore height={36} />
        <VorplaTextV2 dynamicType="Footnote" style={styles.text}>
          {i18n.t('stepsToJoin.introViewTitle')}
        </VorplaTextV2>
      </TouchableOpacity>
      <BaseButton
        type="icon"
        icon="close"
        iconSize={20}
        color={theme.colors.action}
        onPress={close}
        style={styles.close}
      />
    </LinearGradient>
  );
}

/**
 * The cross is 20 wide but its button is 44 by 44, which makes it easier to hit.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: GUTTER,
    marginTop: Spacing.SIXTEEN,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: theme.colors.borderLight,
  },
  invitation: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    padding: Spacing.EIGTH,
  },
  text: { flex: 1 },
  close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
