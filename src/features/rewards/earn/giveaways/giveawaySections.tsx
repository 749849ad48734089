/*
 * Draws the parts of a giveaway page, from the title and entry count down to winners and terms,
 * along with the views shown while it loads or when it is closed to the shopper. Almost everything
 * arrives through props: the parts fetch no giveaway data themselves and hand pressed links back
 * to the caller. Sections without their text mostly leave themselves out. The placeholders, the
 * padding of figures and the dates in the terms come from the giveaway rules.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { Image } from '@/platform/webImage';
import { useIsShowEarnTabEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { BackAndForth } from '@/components/containers/BackAndForth';
import { HtmlRenderView } from '@/components/html/HtmlRenderView';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { AccountLocked } from '@/components/illustrations/AccountLocked';
import { Gift } from '@/components/illustrations/Gift';
import { MerchantInitialLetterLogo } from '@/components/logos/MerchantInitialLetterLogo';
import { EmptyState } from '@/components/page/EmptyState';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { PlacementCards } from '@/features/shopper/contentCards/PlacementCards';
import type { GiveawayContent, GiveawayWinner } from '../model/giveawayTypes';
import { formatEntryCount, splitTextWithLinks, termsWithDates } from './giveawayRules';
import type { GiveawayNavigationCTA } from './howToEnter';

const { card, lilacBackground, primary, text, textV2, texts } = theme.colors;

/**
 * Shared by the sections whose texts carry links. They report the address and leave it to the
 * caller where it leads.
 */
type OnLink = { onLinkPress: (url: string) => void };

export function GiveawayTitle({ content, onLinkPress }: OnLink & { content: GiveawayContent }) {
  // The content serves both as the text and as its own dictionary: "{{terms}}" in the body takes
  // the field terms, and terms_link makes it a link. A missing body gives no parts, and the
  // paragraph is left out.
  const parts = splitTextWithLinks(content.body, content);
  return (
    <View style={styles.title}>
      <VorplaTextV2 dynamicType="Title1" fontWeight="bold" accessibilityRole="header" style={styles.heading}>
        {content.title}
      </VorplaTextV2>
      {parts.length > 0 && (
        <VorplaTextV2 dynamicType="Body" style={styles.centred}>
          {parts.map((part, index) =>
            part.type === 'link' ? (
              <VorplaTextV2
                key={index}
                accessibilityRole="link"
                onPress={() => onLinkPress(part.url)}
                style={styles.link}
              >
                {part.content}
              </VorplaTextV2>
            ) : (
              part.content
            ),
          )}
        </VorplaTextV2>
      )}
    </View>
  );
}

type EntryCountProps = {
  giveawayData: GiveawayContent;
  giveawayEntries?: number;
  givewayMaxEntries?: number;
  optedIn: boolean;
};

/**
 * Shows the entries against the maximum, padded to the same length: 3 of 100 reads "003/100".
 * Counts that haven't loaded are shown as 0.
 */
export function GiveawayEntryCount({
  giveawayData,
  giveawayEntries = 0,
  givewayMaxEntries = 0,
  optedIn,
}: EntryCountProps) {
  // The "incomplete" label is for shoppers who hold entries but haven't opted in. With 0 entries
  // the ordinary label is used, whether they opted in or not.
  const label =
    giveawayEntries && !optedIn ? giveawayData.entry_count_incomplete_text : giveawayData.entry_count_text;
  // Content without the chosen label hides the whole row, figures included.
  if (!label) return null;
  return (
    <View accessible testID="giveaway-entries" style={styles.entries}>
      <VorplaTextV2 dynamicType="Title2" style={styles.shrinks}>
        {`${i18n.t('giveaway.entries', { label })} `}
        <VorplaTextV2 dynamicType="Title2" color="primary">
          {`${formatEntryCount(giveawayEntries, givewayMaxEntries)}/${givewayMaxEntries}`}
        </VorplaTextV2>
      </VorplaTextV2>
      <MaterialIcon name="local-activity" size={40} color={primary} />
    </View>
  );
}

/**
 * Used for the base text and again for li and span, so that list items and inline text keep the
 * same size. The const assertion keeps values such as '400' literal, as style types demand, where
 * a plain object would widen them to string.
 */
const body = { fontWeight: '400', fontSize: 15, lineHeight: 21, letterSpacing: 0.15 } as const;
const howToStyles = {
  h2: { textAlign: 'center', fontWeight: '700', fontSize: 21, lineHeight: 28, letterSpacing: 0.1 },
  a: { color: texts.links },
  li: body,
  span: body,
} as const;

/**
 * The section text is HTML. Its links are intercepted by the renderer's onPress, so they take the
 * same way as those in the title.
 */
export function GiveawayHowToEnter({ content, onLinkPress }: OnLink & { content: string }) {
  return (
    <HtmlRenderView
      content={content}
      baseStyle={{ ...body, color: textV2 }}
      tagsStyles={howToStyles}
      renderersProps={{ a: { onPress: (_event, url) => onLinkPress(url) } }}
    />
  );
}

/**
 * The id and the count serve only the analytics event. The buttons work without them.
 */
type NavigationCTAsProps = {
  ctaList: GiveawayNavigationCTA[];
  linkNavigation: (url: string) => void;
  giveawayId?: number;
  currentEntries?: number;
};

export function GiveawayNavigationCTAs({
  ctaList,
  linkNavigation,
  giveawayId,
  currentEntries,
}: NavigationCTAsProps) {
  // The event name doubles as the key, so no two buttons in a list may share one.
  return ctaList.map(({ buttonType, text: title, ctaEvent, navigationUrl }) => (
    <VorplaButtonsV2
      key={ctaEvent}
      buttonType={buttonType}
      title={title}
      onPress={() => {
        // A count of 0 is still reported, because only undefined means that it hasn't loaded. The
        // navigation follows in either case, so missing figures never block the button.
        if (giveawayId && currentEntries !== undefined)
          GAEventCatalog.Giveaways.ctaClicked(ctaEvent, giveawayId, currentEntries);
        linkNavigation(navigationUrl);
      }}
      containerStyle={styles.cta}
    />
  ));
}

/**
 * Shows the quote above the winner's picture and name. Without a picture, a logo made from
 * external_identifier takes its place, the same text that stands beside it as the name.
 */
function GiveawayWinnerCard({ winner }: { winner: GiveawayWinner }) {
  return (
    <View style={styles.winner}>
      <VorplaTextV2 dynamicType="Caption1">{winner.quote_text}</VorplaTextV2>
      <View style={styles.person}>
        <View style={styles.avatar}>
          {winner.image_url ? (
            <Image source={winner.image_url} accessibilityLabel="" contentFit="cover" style={styles.avatar} />
          ) : (
            <MerchantInitialLetterLogo
              logoSize={40}
              storeName={winner.external_identifier}
              textStyle={styles.initial}
            />
          )}
        </View>
        <View style={styles.fill}>
          <VorplaTextV2 dynamicType="Body" fontWeight="bold">
            {winner.external_identifier}
          </VorplaTextV2>
          <VorplaTextV2 dynamicType="Caption1" color="info">
            {winner.winner_type}
          </VorplaTextV2>
        </View>
        <MaterialIcon name="format-quote" size={45} color={primary} />
      </View>
    </View>
  );
}

/**
 * An empty list still shows the title, so the caller decides whether the section appears at all.
 * The cards are keyed by the winner's id, which must therefore be unique within the list.
 */
export function GiveawayWinners({ winners, title }: { winners: GiveawayWinner[]; title?: string }) {
  return (
    <View style={styles.section}>
      <VorplaTextV2 dynamicType="Title2" fontWeight="bold" accessibilityRole="header" style={styles.centred}>
        {title}
      </VorplaTextV2>
      {winners.map((winner) => (
        <GiveawayWinnerCard key={winner.id} winner={winner} />
      ))}
    </View>
  );
}

export function GiveawayTerms({
  title,
  content,
  onLinkPress,
}: OnLink & { title?: string; content?: string }) {
  // Without terms the title is dropped too, so no heading stands over an empty box. Otherwise the
  // month's dates are filled in anew on each render, before the HTML is parsed.
  if (!content) return null;
  return (
    <View style={styles.section}>
      <VorplaTextV2 dynamicType="Title2" fontWeight="bold" accessibilityRole="header" style={styles.centred}>
        {title}
      </VorplaTextV2>
      <View style={styles.box}>
        <HtmlRenderView
          content={termsWithDates(content)}
          baseStyle={{ color: text, fontSize: 13, lineHeight: 18 }}
          tagsStyles={{ a: { color: texts.links } }}
          renderersProps={{ a: { onPress: (_event, url) => onLinkPress(url) } }}
        />
      </View>
    </View>
  );
}

/**
 * The cards sit in a view whose negative margin undoes the page's gutter, so they can use the full
 * width of the screen.
 */
export function GiveawayBrazeContentCards() {
  return (
    <View style={styles.wide}>
      <PlacementCards placement="giveaways_medium_top" pressedFrom="giveaway-medium-top" />
      <PlacementCards placement="giveaways_small_top" pressedFrom="giveaway-small-top" />
    </View>
  );
}

/**
 * The outer view is a single accessible element with its own label, so a screen reader meets one
 * progress indicator instead of a picture and a text. The gift moves between 92% and full size,
 * 700 ms at a time.
 */
export function GiveawayLoadingView() {
  return (
    <View role="progressbar" accessible aria-label={i18n.t('giveaway.loading')} style={styles.loading}>
      <BackAndForth from={{ scale: 0.92 }} to={{ scale: 1 }} duration={700}>
        <Gift width={240} />
      </BackAndForth>
      <VorplaTextV2 dynamicType="Title1" style={styles.centred}>
        {i18n.t('giveaway.loading')}
      </VorplaTextV2>
    </View>
  );
}

/**
 * Stands in for the page when the giveaway isn't for this shopper. Unlike the other parts it
 * navigates by itself, so it has to be rendered inside a navigator.
 */
export function GiveawayForbiddenView() {
  const navigation = useNavigation();
  const hasEarnTab = useIsShowEarnTabEnabled();
  return (
    <EmptyState
      picture={<AccountLocked width={227} height={190} />}
      title={i18n.t('giveaway.forbidden.title')}
      text={i18n.t('giveaway.forbidden.description')}
      action={{
        title: i18n.t('giveaway.forbidden.goBackButton'),
        // The earn page has two possible places. With the flag on it is a screen inside the
        // EarnTab, which has to be named along with it, and otherwise it is a route of its own.
        onPress: () =>
          hasEarnTab
            ? navigation.navigate('EarnTab', { screen: 'EarnPage' })
            : navigation.navigate('EarnVorplaSpend'),
      }}
    />
  );
}

/**
 * Some of these values depend on each other. The avatar's radius of 24 is half its 48, which makes
 * it a circle, and overflow has to stay hidden for the square picture to be cut to it. The
 * shrinking text lets a long label wrap instead of pushing the icon out of the row, and fill gives
 * the winner's name the space between avatar and quote mark.
 */
const styles = StyleSheet.create({
  title: { gap: Spacing.FOUR },
  heading: { fontSize: 30, lineHeight: 34, textAlign: 'center' },
  centred: { textAlign: 'center' },
  link: { color: texts.links, textDecorationLine: 'underline' },
  entries: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.EIGTH,
  },
  shrinks: { flexShrink: 1, textAlign: 'center' },
  cta: { alignSelf: 'stretch' },
  wide: { marginHorizontal: -GUTTER },
  section: { gap: Spacing.EIGTH },
  box: { padding: Spacing.SIXTEEN, borderRadius: 8, backgroundColor: theme.colors.backgroundSecondary },
  winner: {
    gap: Spacing.EIGTH,
    padding: Spacing.SIXTEEN,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: theme.colors.borderLight,
    backgroundColor: card,
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  avatar: { width: 48, height: 48, borderRadius: 24, overflow: 'hidden', backgroundColor: lilacBackground },
  initial: { fontSize: 20 },
  fill: { flex: 1 },
  loading: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.SIXTEEN,
  },
});
