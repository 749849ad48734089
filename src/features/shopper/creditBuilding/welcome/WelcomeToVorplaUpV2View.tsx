/*
 * Greets a new member in the newer design: looping celebration, new limit, credit bureaus, a link
 * to the help pages and the recommended next steps. It sends no request of its own but reads the
 * limit from the store, and draws that part as soon as the amounts are there. The header's close
 * action is the way out; unlike the older design, no sheet about the limit comes in between.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LegalText } from '@/components/links/LegalText';
import { VorplaLogo } from '@/components/logos/VorplaLogo';
import { LeadingFact } from '@/components/page/LeadingFact';
import { Page } from '@/components/page/Page';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { BureauLogos } from '../common/BureauLogos';
import { useWaysOut } from '../common/StepPage';
import { selectVorplaUp } from '../model/vorplaUpSelectors';
import { Celebration } from './Celebration';
import { NextSteps } from './NextSteps';
import { useMemberLinks } from './useMemberLinks';

export function WelcomeToVorplaUpV2View() {
  const { close } = useWaysOut();
  const { openHelp } = useMemberLinks();
  // Without a status or a limit both amounts are undefined. The limit is drawn if both are truthy,
  // so a boost of 0 hides it too: with a boost of 5000 and a limit of 50000 it shows, with 0 and
  // 50000 it doesn't.
  const { total_credit_limit_boost_in_cents: boost, total_credit_limit_in_cents: limit } =
    useAppSelector(selectVorplaUp)?.credit_limit ?? {};
  // The empty list keeps this at one report per visit, though the screen renders again when the
  // limit arrives.
  useEffect(() => GAEventCatalog.VorplaUpV2.WelcomeToVorplaUpSeen(), []);

  const readFAQ = () => {
    GAEventCatalog.VorplaUpV2.ReadFAQPressed();
    openHelp();
  };
  return (
    <Page header={{ centerElement: <VorplaLogo isVorplaUp />, actionRight: close }} fsClass="fs-unmask">
      <Celebration height={170} loop />
      <VorplaTextV2 dynamicType="Title2" accessibilityRole="header" style={styles.centred}>
        {i18n.t('welcomeToVorplaUpV2View.title')}
      </VorplaTextV2>
      {boost && limit ? (
        <LeadingFact
          label={i18n.t('welcomeToVorplaUpV2View.newLimit')}
          value={i18n.formatCents(limit)}
          note={i18n.t('creditBoost.creditBoost', { amount: i18n.formatCents(boost) })}
        />
      ) : null}
      <VorplaTextV2 dynamicType="Subhead" style={styles.centred}>
        {i18n.t('welcomeToVorplaUpV2View.creditBureaus')}
      </VorplaTextV2>
      <BureauLogos />
      <LegalText
        dynamicType="Caption1"
        style={styles.centred}
        parts={[
          `${i18n.t('welcomeToVorplaUpV2View.takeUpDays1')} `,
          { text: i18n.t('welcomeToVorplaUpV2View.takeUpDays2'), onPress: readFAQ },
        ]}
      />
      <NextSteps />
    </Page>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
