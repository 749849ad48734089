/*
 * Draws an account card that advertises one larger plan and leads either to its join screen or to
 * the comparison modal. The offer from useOrbixUpgrade picks the logo, texts and benefits, and
 * without an offer nothing is drawn. Two local switches control the rest: one unfolds the benefit
 * list, the other mounts the modal.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { IconWithTextButton } from '@/components/buttons/IconWithTextButton';
import { Card } from '@/components/containers/Card';
import { PageButton } from '@/components/page/PageButton';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CenteredText } from '@/components/text/CenteredText';
import { BenefitsFlatList } from '../benefits/BenefitsFlatList';
import { useAccountBenefits } from '../benefits/useAccountBenefits';
import { PlanLogo } from '../common/PlanLogo';
import { OrbixCompareModal } from './OrbixCompareModal';
import { useOrbixUpgrade } from './useOrbixUpgrade';

/**
 * How many benefits the folded card shows; a shorter list is shown whole.
 */
const FIRST_ROW = 3;

/** Invites a member of Orbix to the larger plan that they may join. */
export function OrbixUpgradeCard() {
  const { offered, join } = useOrbixUpgrade();
  const [isExpanded, setIsExpanded] = useState(false);
  const [isComparing, setIsComparing] = useState(false);
  // Everything but a plain 'premium' offer counts as Lumivo, so 'lumivo_premium' does too. So does
  // undefined, which merely gives the hooks below a plan to work with.
  const isLumivo = offered !== 'premium';
  const plan = isLumivo ? 'lumivo' : 'premium';
  const benefits = useAccountBenefits(plan);
  // Orbix benefits that the larger plan doesn't list, matched by id: if Orbix has a and b and the
  // larger plan has a and c, b is left. While the larger plan's list is empty, all of Orbix's
  // pass.
  const kept = useAccountBenefits('orbix').filter(({ id }) => benefits.every((other) => other.id !== id));
  // Must stay below the hooks: React needs the same hooks in the same order on every render, also
  // when the offer comes or goes.
  if (!offered) return null;
  return (
    <Card shadow="none" contentStyle={styles.card}>
      <PlanLogo plan={plan} />
      <CenteredText type="Footnote">
        {i18n.t(
          isLumivo
            ? 'orbix.accountView.upgradeBannerTextLumivo'
            : 'orbix.accountView.upgradeBannerTextPremium',
        )}
      </CenteredText>
      <BenefitsFlatList benefits={isExpanded ? benefits : benefits.slice(0, FIRST_ROW)} isLumivo={isLumivo} />
      {isExpanded ? (
        <>
          <VorplaTextV2 dynamicType="Subhead" style={styles.kept}>
            {i18n.t('orbix.accountView.kept')}
          </VorplaTextV2>
          <BenefitsFlatList benefits={kept} isOrbix />
        </>
      ) : null}
      <IconWithTextButton
        iconPosition="right"
        icon={isExpanded ? 'keyboard-arrow-up' : 'keyboard-arrow-down'}
        iconSize={24}
        color="default"
        title={i18n.t(
          isExpanded ? 'orbix.accountView.viewLessBenefits' : 'orbix.accountView.viewAllBenefits',
        )}
        titleProps={{ dynamicType: 'Caption1' }}
        containerStyle={styles.more}
        onPress={() => {
          // The same event is logged whether the press unfolds the list or folds it.
          setIsExpanded(!isExpanded);
          GAEventCatalog.Orbix.ViewAllBenefitsButtonPressed();
        }}
      />
      <PageButton
        title={i18n.t(isLumivo ? 'orbix.accountView.joinLumivo' : 'orbix.accountView.joinPremium')}
        onPress={join}
      />
      <PageButton
        kind="quiet"
        title={i18n.t('orbix.accountView.compareSubscriptions')}
        onPress={() => {
          // Mounting the modal on demand makes it log its showing and start at its list each time.
          setIsComparing(true);
          GAEventCatalog.Orbix.CompareSubscriptionsButtonPressed();
        }}
      />
      {isComparing ? <OrbixCompareModal isVisible onClose={() => setIsComparing(false)} /> : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  kept: { marginTop: 12 },
  more: { alignSelf: 'center', minHeight: 44 },
});
