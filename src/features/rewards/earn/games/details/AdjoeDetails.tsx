/*
 * Builds the screen of a single game from the campaign in the route params: banner, earnings,
 * carousels of tasks and bonuses, description, support and conditions. The campaign is used as
 * navigation handed it over, and the parts below work out their own amounts and days from it.
 * Without one, the page shows an empty state that leads to the list of games, and the button at
 * the foot is left out.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { canOpenURL } from '@/platform/linking';
import type { PlaytimeCampaign } from '@/platform/playtime';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { openUrl } from '@/core/utils/openUrl';
import { BaseButton } from '@/components/buttons/BaseButton';
import { Gift } from '@/components/illustrations/Gift';
import { EmptyState } from '@/components/page/EmptyState';
import { GUTTER } from '@/components/page/frame';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Section } from '@/components/page/Section';
import { Collapse } from '@/components/select/Collapse';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useRouteParams } from '@/navigation/routes/hooks';
import { daysLeft } from '../cards/offerCardParts';
import { useGameOfferCalculations } from '../campaigns';
import { useOpenGames } from '../useOpenGames';
import { AdjoeArcade } from './AdjoeArcade';
import { AdjoeBanner } from './AdjoeBanner';
import { AdjoeCarousel } from './AdjoeCarousel';

/**
 * Reads the address from the configuration at the moment of the press, not when the screen
 * renders. If the platform reports that it cannot open it, the press does nothing.
 */
async function openFAQ(): Promise<void> {
  const { gamesFAQ } = ConfigMap.getCurrent().urls;
  if (await canOpenURL(gamesFAQ)) await openUrl(gamesFAQ, true);
}

/**
 * Each entry serves as React key and as the last part of a translation key under
 * adjoeDetails.reasonsRewards, so a new one needs a text there too.
 */
const conditions = ['delayed', 'newUser'] as const;

/**
 * Shows a heading and a carousel for each list that has entries; a campaign without an event gets
 * two empty lists and so renders nothing. The headings carry the gutter as a margin, whereas the
 * carousel has it inside its scrolling content, so cards can slide to the screen's edge.
 */
function Rewards({ campaign }: { campaign: PlaytimeCampaign }) {
  // A null daysRemaining means no time limit to show, and the bonus cards then get no timeLeft.
  // The check compares with null, so 0 days still produce a text. For 3 days the text is "3 "
  // followed by what daysLeft returns for 3.
  const { boostFactor, daysRemaining } = useGameOfferCalculations(campaign);
  const { sequentialActions = [], bonusActions = [] } = campaign.event ?? {};
  return (
    <>
      {sequentialActions.length > 0 && (
        <View>
          <Section title={i18n.t('adjoeDetails.tasks')} style={styles.gutter} />
          <AdjoeCarousel
            typeOffer="task"
            sequentialActions={sequentialActions}
            accessibilityLabel={i18n.t('adjoeDetails.tasks')}
            boostFactor={boostFactor}
          />
        </View>
      )}
      {bonusActions.length > 0 && (
        <View>
          <Section title={i18n.t('adjoeDetails.bonusRewards')} style={styles.gutter} />
          <AdjoeCarousel
            typeOffer="bonus"
            sequentialActions={bonusActions}
            accessibilityLabel={i18n.t('adjoeDetails.bonusRewards')}
            boostFactor={boostFactor}
            timeLeft={daysRemaining === null ? undefined : `${daysRemaining} ${daysLeft(daysRemaining)}`}
          />
        </View>
      )}
    </>
  );
}

/** A game on offer: what it pays for, and the way into it. */
export function AdjoeDetails() {
  const navigation = useNavigation();
  // Undefined when the screen is opened without params. Both the empty state and the content hang
  // on this one value, so exactly one of them shows.
  const campaign = useRouteParams<'AdjoeDetails'>()?.adjoeGame;
  // The hook gets no campaign from here; isOpening only drives the loading state of the button at
  // the foot.
  const { openGames, isOpening } = useOpenGames();

  // The back button comes after Page and is absolutely positioned, so it lies over the content and
  // is there with or without a campaign.
  return (
    <View style={styles.screen}>
      <Page
        isFlush
        hasTopEdge
        contentStyle={styles.content}
        empty={
          !campaign && (
            <EmptyState
              picture={<Gift width={180} />}
              title={i18n.t('adjoeDetails.gone')}
              action={{
                title: i18n.t('adjoeDetails.seeGames'),
                // Navigates without params, so the explore page falls back to its default kind of
                // offer and lists all the campaigns it has.
                onPress: () => navigation.navigate('AppOfferExplorePage'),
              }}
            />
          )
        }
        foot={
          campaign && (
            <PageButton
              title={i18n.t('adjoeDetails.CTABtn.default')}
              isLoading={isOpening}
              onPress={openGames}
            />
          )
        }
      >
        {campaign && (
          <>
            <AdjoeBanner item={campaign} />
            <AdjoeArcade item={campaign} />
            <Rewards campaign={campaign} />
            {campaign.appDescription ? (
              <Section title={i18n.t('adjoeDetails.gameDetails')} style={styles.gutter}>
                <VorplaTextV2 dynamicType="Body">{campaign.appDescription}</VorplaTextV2>
              </Section>
            ) : null}
            <Section title={i18n.t('adjoeDetails.support')} style={styles.gutter}>
              <VorplaTextV2 dynamicType="Body">{i18n.t('adjoeDetails.descriptionSupportV1')}</VorplaTextV2>
              <BaseButton
                accessibilityRole="link"
                text={i18n.t('adjoeDetails.checkFAQ')}
                onPress={openFAQ}
                style={styles.link}
              />
            </Section>
            <View style={styles.conditions}>
              <Collapse
                collapseHeaderProps={{ headerTitle: i18n.t('adjoeDetails.rewardsConditions') }}
                contentContainerStyle={styles.lines}
                content={conditions.map((reason) => (
                  <VorplaTextV2 key={reason} dynamicType="Footnote">
                    {`• ${i18n.t(`adjoeDetails.reasonsRewards.${reason}`)}`}
                  </VorplaTextV2>
                ))}
              />
            </View>
          </>
        )}
      </Page>
      <BaseButton
        type="icon"
        icon="arrow-back-ios"
        iconSize={20}
        onPress={() => navigation.goBack()}
        style={styles.back}
      />
    </View>
  );
}

/**
 * Must stand above the styles, which read these constants as soon as the module loads.
 */
const { borderLight, shadow, whiteText } = theme.colors;

/**
 * The back button is a circle because its radius of 22 is half of its 44 by 44 size; the left
 * padding moves the arrow to the right within it. The shadow properties work on iOS, while Android
 * draws its shadow from elevation.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: Spacing.SIXTEEN },
  gutter: { marginHorizontal: GUTTER },
  link: { alignSelf: 'flex-start', minHeight: 44 },
  conditions: {
    marginHorizontal: GUTTER,
    paddingHorizontal: Spacing.SIXTEEN,
    paddingVertical: Spacing.EIGTH,
    borderWidth: 1,
    borderColor: borderLight,
    borderRadius: 10,
  },
  lines: { gap: Spacing.EIGTH, paddingVertical: Spacing.EIGTH },
  back: {
    position: 'absolute',
    top: Spacing.EIGTH,
    left: GUTTER,
    width: 44,
    height: 44,
    paddingLeft: Spacing.SIX,
    borderRadius: 22,
    backgroundColor: whiteText,
    shadowColor: shadow,
    shadowOffset: { width: -2, height: 5 },
    shadowOpacity: 0.35,
    shadowRadius: 4,
    elevation: 4,
  },
});
