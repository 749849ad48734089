/*
 * Draws what a shopper sees before the card is activated, in two variants. The first is complete
 * by itself, with artwork, texts and button in one column. The on-demand one is split into a view
 * to read and a panel with the agreement and the button, so a host has to place both. Nothing here
 * sends a request or keeps state: a press goes to the host's `onPress`, and the host's
 * `isActivating` comes back to the button as `isLoading`.
 */
import { StyleSheet } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { ConfigMap } from '@/core/config/configMap';
import { useWebBankFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { getUrl } from '@/core/utils/links';
import { LegalText } from '@/components/links/LegalText';
import { GUTTER } from '@/components/page/frame';
import { PageButton } from '@/components/page/PageButton';
import { vcOnDemandGradient } from '@/components/styles/gradients';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { Column } from '@/components/layout/Column';
import { InfoNote } from '@/components/messages/InfoNote';
import { CenteredText } from '@/components/text/CenteredText';
import { CardArtwork } from '@/features/paying/virtualCards/card/CardArtwork';

/** For a shopper who may activate the card. */
export function OnboardingVirtualCardIntro({
  programToken,
  onPress,
  isActivating,
}: {
  /**
   * Without a token only the artwork is left out. The button stays, so the host has to expect
   * `onPress` before it has a token.
   */
  programToken?: string;
  onPress: () => void;
  isActivating?: boolean;
}) {
  return (
    <Column fsClass="fs-mask">
      <CenteredText type="Title3">{i18n.t('onBoardingVirtualCardIntro.getVorplacard')}</CenteredText>
      <CenteredText color="info">{i18n.t('onBoardingVirtualCardIntro.digitalcardInstore')}</CenteredText>
      {programToken ? <CardArtwork programToken={programToken} /> : null}
      <CenteredText type="Caption1" color="info">
        {i18n.t('onBoardingVirtualCardIntro.creditscoreisnot')}
      </CenteredText>
      <CenteredText color="info">
        {i18n.t('onBoardingVirtualCardIntro.checkshoppingtab.detail1')}
        <VorplaTextV2 dynamicType="Callout">
          {i18n.t('onBoardingVirtualCardIntro.checkshoppingtab.detail2')}
        </VorplaTextV2>
        {i18n.t('onBoardingVirtualCardIntro.checkshoppingtab.detail3')}
      </CenteredText>
      <PageButton
        title={i18n.t('onBoardingVirtualCardIntro.button')}
        isLoading={isActivating}
        onPress={onPress}
      />
    </Column>
  );
}

/** The same for a card that spends approved amounts. Its button is in the `ActivationPanel`. */
export function VCOnDemandIntroView({ programToken }: { programToken?: string }) {
  // The gradient doesn't depend on the token: without artwork the stage is only as high as its
  // padding.
  return (
    <Column fsClass="fs-unmask">
      <LinearGradient colors={vcOnDemandGradient} style={styles.stage}>
        {programToken ? <CardArtwork programToken={programToken} /> : null}
      </LinearGradient>
      <CenteredText type="Title3">{i18n.t('vcOnDemandIntroView.title')}</CenteredText>
      <CenteredText color="info">{i18n.t('vcOnDemandIntroView.subTitle')}</CenteredText>
      <InfoNote text={i18n.t('vcOnDemandIntroView.banner')} />
    </Column>
  );
}

/**
 * Text keys in reading order, the link in the middle; `ActivationPanel` takes them apart by
 * position. `as const` keeps each list a tuple of literal keys instead of a plain `string[]`.
 */
const agreements = {
  bank: [
    'vcOnDemandIntroView.webBankLegalText.part1',
    'vcOnDemandIntroView.webBankLegalText.part2',
    'vcOnDemandIntroView.webBankLegalText.part3',
  ],
  own: ['vcOnDemandIntroView.agreement1', 'vcOnDemandIntroView.agreement2', 'vcOnDemandIntroView.agreement3'],
} as const;

export function ActivationPanel({ onPress, isActivating }: { onPress: () => void; isActivating: boolean }) {
  // The hook stands in the condition, not in a branch, so it runs on each render. Only the wording
  // follows the flag; the address below is the same for both.
  const [before, link, after] = useWebBankFeature() ? agreements.bank : agreements.own;
  const url = getUrl(ConfigMap.getCurrent().legalUrls.userAgreementUrl);
  return (
    <>
      <LegalText
        dynamicType="Footnote"
        parts={[i18n.t(before), { text: i18n.t(link), url }, i18n.t(after)]}
      />
      <PageButton title={i18n.t('vcOnDemandIntroView.activate')} isLoading={isActivating} onPress={onPress} />
    </>
  );
}

/**
 * The negative margin draws the gradient out over the page's gutter at the top and the sides.
 * `marginBottom: 0` overrides it for the lower edge, or the title would slide up over the
 * gradient.
 */
const styles = StyleSheet.create({
  stage: { margin: -GUTTER, marginBottom: 0, paddingHorizontal: 20, paddingVertical: Spacing.TWENTYFOUR },
});
