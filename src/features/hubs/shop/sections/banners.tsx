/*
 * Supplies three banners of the shop: general CMS content, the premium invitation or reminder, and
 * the identity check. The first two share `useBannerHost`, which turns a destination named by the
 * content into navigation, while the third hands its press to the shop's context. The premium
 * banner picks its slug from the shopper's cohorts and builds its event names from the same
 * choice.
 */
import { View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { selectHasPremiumPlan } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getCMSBannerJoinPremiumFunnel } from '@/analytics/funnels/funnels';
import { Card } from '@/components/containers/Card';
import { Row } from '@/components/page/Row';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { useIsPlaidVerificationEligible } from '@/features/shopper/creditBuilding/model/plaidIdentityHooks';
import { CMSContentSectionView } from '@/features/stores/storeDirectory/cms/CMSContentSectionView';
import { selectCohortTags } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { placesOf } from '@/navigation/routes/routeTree';
import { isTabHidden } from '@/navigation/routes/service';
import { useShop } from '../shopContext';
import { premiumOf } from '../model/usePlanBrands';
import { premiumBannerOf } from './premiumBannerHelpers';
import { sectionStyles } from './sectionStyles';

/** Where the shop's banners lead. A name that is no screen of the app leads nowhere. */
function useBannerHost(params?: object) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<{ navigate: (name: string, params?: object) => void }>();
  const profileCountryCode = useAppSelector((state) => selectProfile(state)?.country_code);
  // `more` reaches the screen as its params. The check on `placesOf` drops a name without places
  // silently, with no message to the shopper.
  const open = (destination: string, more?: object) => {
    if (placesOf(destination).length > 0) navigation.navigate(destination, more);
  };
  return {
    profileCountryCode,
    navigateWithin: (destination: string) => open(destination, params),
    // With the card's tab hidden, a snack bar explains and nothing opens. Otherwise the card opens
    // without the banner's `params`, which travel with `navigateWithin` alone.
    checkFlow() {
      if (isTabHidden('VorplaCard'))
        dispatch(setGlobalSnackBar({ text: i18n.t('storeDirectory.noCardYet') }));
      else open('VorplaCard');
    },
  };
}

export function CmsBanners() {
  return <CMSContentSectionView slug="shop-view" {...useBannerHost()} />;
}

/** Invites to the premium plan, or reminds a member of it. */
export function PremiumBanner() {
  const { reportOnce } = useShop();
  const isOffered = useAppSelector(selectHasPremiumPlan);
  // Yields one of the helper's constant objects or undefined, so a store update that doesn't
  // change the choice gives the same reference and causes no render by itself.
  const banner = useAppSelector((state) =>
    premiumBannerOf(premiumOf(selectCohorts(state)), selectCohortTags(state)),
  );
  const funnel = getCMSBannerJoinPremiumFunnel();
  // The member's reminder opens its destinations without a funnel. The offers send it nested, as
  // `{ params: { funnel } }`. The hook also runs when there is no banner, because it must come
  // before the return below.
  const host = useBannerHost(banner?.slug === 'premium-member' ? undefined : { params: { funnel } });
  if (!isOffered || !banner) return null;
  const { PremiumFunnels } = GAEventCatalog;
  // The slug is the key for `reportOnce`, so a different banner later on gets a report of its own,
  // while presses are logged each time. An `event` of `JoinPremium` gives `JoinPremiumShown` and
  // `JoinPremiumPressed`, so a new event needs both names in the catalog.
  return (
    <CMSContentSectionView
      slug={banner.slug}
      maximumRows={2}
      onRender={() => reportOnce(banner.slug, () => PremiumFunnels[`${banner.event}Shown`](funnel))}
      onPress={() => PremiumFunnels[`${banner.event}Pressed`](funnel)}
      {...host}
    />
  );
}

/** For a shopper who has to show who they are before they can buy. */
export function IdentityBanner() {
  const { verifyIdentity } = useShop();
  // The margins go away with the card, so a shopper who isn't eligible sees no gap.
  if (!useIsPlaidVerificationEligible()) return null;
  return (
    <View style={sectionStyles.card}>
      <Card>
        <Row
          testID="identity-banner"
          icon="verified-user"
          title={i18n.t('storeDirectory.identity.title')}
          subtitle={i18n.t('storeDirectory.identity.text')}
          onPress={verifyIdentity}
        />
      </Card>
    </View>
  );
}
