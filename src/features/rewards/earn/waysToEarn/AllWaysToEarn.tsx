import { useNavigation } from '@react-navigation/native';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { Gift } from '@/components/illustrations/Gift';
import { backAction } from '@/components/modals/headerActions';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';
import { useRouteParams } from '@/navigation/routes/hooks';
import { getEarnContentLink } from '../earnUtils';
import { WaysToEarnCards } from './WaysToEarnCards';

/** Every way to earn. Only full accounts get here. */
export function AllWaysToEarn() {
  const navigation = useNavigation();
  const isStandardUser = useIsStandardUser();
  const { waysToEarn, userId } = useRouteParams<'AllWaysToEarn'>();
  const isEmpty = !waysToEarn.some((item) => getEarnContentLink(item, isStandardUser));
  return (
    <Page
      header={{ title: i18n.t('allWaysToEarn'), actionLeft: backAction(navigation.goBack) }}
      empty={isEmpty && <EmptyState picture={<Gift width={180} />} title={i18n.t('waysToEarn.none')} />}
    >
      <WaysToEarnCards items={waysToEarn} userId={userId} isStandardUser={isStandardUser} />
    </Page>
  );
}
