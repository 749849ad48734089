/*
 * Prompts for shoppers who have a step to take before they can have the card: one with fixed
 * texts, one whose wording follows the state of the account. Both only draw and hand the press to
 * the host. The callback carries no argument, so the host of the second has to work out for itself
 * whether the press means an account or a payment card.
 */
import { StyleSheet, View } from 'react-native';
import { useIsAGuestUser, useIsSimpleSignupUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { OnboardingVirtualCard } from '@/components/illustrations/OnboardingVirtualCard';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { Column } from '@/components/layout/Column';
import { CenteredText } from '@/components/text/CenteredText';

export function AddCardToSeeVirtualCard({ onPress }: { onPress: () => void }) {
  return (
    <Card shadow="none">
      <Column gap={Spacing.EIGTH}>
        <CenteredText type="Title3">{i18n.t('addCardTitle')}</CenteredText>
        <CenteredText color="info">{i18n.t('addCardDescription')}</CenteredText>
        <PageButton title={i18n.t('addCardButtonTitle')} onPress={onPress} />
      </Column>
    </Card>
  );
}

/** What the card is good for, and the first step to it: an account, or else a card to pay with. */
export function AddCardOrSignInToSeeVirtualCardV2({ onCTAPress }: { onCTAPress: () => void }) {
  const isGuest = useIsAGuestUser();
  // The hook stands left of `||` so that it runs on each render. The other way round, a guest
  // would skip it and the order of hooks would change.
  const isVisitor = useIsSimpleSignupUser() || isGuest;
  // A key prefix: `title`, `subtitle` and `cta` have to exist under both names.
  const texts = isVisitor ? 'guestUserVcView' : 'unlockVcView';
  return (
    <Column>
      <View style={styles.picture}>
        <OnboardingVirtualCard width={260} />
      </View>
      <CenteredText type="Title3">{i18n.t(`${texts}.title`)}</CenteredText>
      <CenteredText color="info">{i18n.t(`${texts}.subtitle`)}</CenteredText>
      <PageButton title={i18n.t(`${texts}.cta`)} onPress={onCTAPress} />
      {!isVisitor && (
        <CenteredText type="Caption2" color="info">
          {i18n.t('unlockVcView.disclaimer')}
        </CenteredText>
      )}
    </Column>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center', paddingTop: Spacing.SIXTEEN } });
