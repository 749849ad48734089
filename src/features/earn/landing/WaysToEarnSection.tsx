/*
 * Shows a few ways to earn as cards, with a link to the full list. `useWaysToEarn` gives both
 * lists: `banners` are drawn here, while `waysToEarn` is only handed on to the next screen. A
 * shopper without a standard account is sent to `onSignIn` by the link, and the cards get the same
 * callback.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LinkButton } from '@/components/buttons/LinkButton';
import { GUTTER } from '@/components/page/frame';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { getEarnContentLink } from '../earnUtils';
import { WaysToEarnCard } from '../waysToEarn/WaysToEarnCard';
import { useWaysToEarn } from './useWaysToEarn';

type Props = { userId: string; isStandardUser: boolean; onSignIn: () => void };

export function WaysToEarnSection({ userId, isStandardUser, onSignIn }: Props) {
  const navigation = useNavigation();
  const { waysToEarn, banners } = useWaysToEarn();
  // Without banners the title and the link go too, even if `waysToEarn` has entries. The hooks
  // stand above this return, since their order must not change between renders.
  if (!banners.length) return null;

  function showAll() {
    // Leaves before the analytics event, so only presses that open the list are counted.
    if (!isStandardUser) return onSignIn();
    GAEventCatalog.EarnTab.ViewAllWaysToEarnButtonClicked();
    // The list travels in the route's parameters: the next screen shows what was loaded here and
    // doesn't load it again.
    navigation.navigate('AllWaysToEarn', { waysToEarn, userId });
  }

  return (
    <Section
      title={i18n.t('bannerListTitle')}
      right={<LinkButton title={i18n.t('viewAllText')} onPress={showAll} />}
      style={styles.section}
    >
      <View style={styles.cards}>
        {banners.map((item) => {
          // An item that gets no link for this kind of shopper is left out.
          const link = getEarnContentLink(item, isStandardUser);
          return link ? (
            <WaysToEarnCard
              key={`${item.source}-${item.title}`}
              title={item.title}
              body={item.body}
              source={item.source}
              pill={item.pill}
              ctaLink={link}
              openUrlInWebView={item.open_url_in_web_view}
              userId={userId}
              featureBadgeText={item.feature_badge_text}
              logoUrl={item.logo_url}
              onOpenLoginSignupModal={onSignIn}
            />
          ) : null;
        })}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  section: { marginHorizontal: GUTTER, marginBottom: Spacing.THIRTYTWO },
  cards: { gap: Spacing.EIGTH + Spacing.FOUR },
});
