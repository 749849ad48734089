/*
 * Shows the ways to earn that the previous screen passed along, each as a card with its link. The
 * links are worked out first, since they decide both which cards appear and whether the page
 * counts as empty.
 */
import { useNavigation } from '@react-navigation/native';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { Gift } from '@/components/illustrations/Gift';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';
import { backAction } from '@/features/giftCards/components/headerActions';
import { useRouteParams } from '@/navigation/routes/hooks';
import { getEarnContentLink } from '../earnUtils';
import { WaysToEarnCard } from './WaysToEarnCard';

/** Every way to earn. Only full accounts get here. */
export function AllWaysToEarn() {
  const navigation = useNavigation();
  const isStandardUser = useIsStandardUser();
  const { waysToEarn, userId } = useRouteParams<'AllWaysToEarn'>();
  // Filters and pairs in one pass, so that each link is worked out once. Of three items where one
  // has no link, two pairs are left.
  const shown = waysToEarn.flatMap((item) => {
    const link = getEarnContentLink(item, isStandardUser);
    return link ? { item, link } : [];
  });
  // `empty` is `false` as soon as there is one card. Items without a link don't count, so a list
  // of nothing but those shows the empty state.
  return (
    <Page
      header={{ title: i18n.t('allWaysToEarn'), actionLeft: backAction(navigation.goBack) }}
      empty={
        shown.length === 0 && <EmptyState picture={<Gift width={180} />} title={i18n.t('waysToEarn.none')} />
      }
    >
      {shown.map(({ item, link }) => (
        <WaysToEarnCard
          key={`${item.source}-${item.title}`}
          title={item.title}
          body={item.body}
          source={item.source}
          pill={item.pill}
          ctaLink={link}
          openUrlInWebView={item.open_url_in_web_view}
          userId={userId}
          logoUrl={item.logo_url}
        />
      ))}
    </Page>
  );
}
