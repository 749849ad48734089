import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { selectShowsSpendingPowerInBrowser } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BaseButton } from '@/components/buttons/BaseButton';
import { GUTTER } from '@/components/page/frame';
import { resetToastMessage, setToastMessage } from '@/components/snackBar/snackBarSlice';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { useIsFavorite, useToggleFavorite } from '@/features/stores/storeDirectory/model/useFavoriteStore';
import { StoreOfferModal } from '@/features/stores/storeDirectory/offers/StoreOfferModal';
import { activeOfferOf } from '@/features/stores/storeDirectory/model/storeHelpers';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import type { CouponAutofill } from '../coupons/useCouponAutofill';
import { PayWithButton } from '../payWith/PayWithButton';
import { usePayWith } from '../payWith/payWithContext';
import { useVisit } from '../visitContext';
import { Footer3DotsModal } from './Footer3DotsModal';

export const FOOTER_HEIGHT = 64;

/** Paying at the store, and what else can be done there. */
export function BrowserFooter({ bottomInset, coupons }: { bottomInset: number; coupons: CouponAutofill }) {
  const dispatch = useAppDispatch();
  const { merchant } = useVisit();
  const { merchantLimit, hasPaymentPlans, showPaymentPlans, showSpendingPower } = usePayWith();
  const { currentPage } = useCurrentTabAndPage();
  const isGuest = useIsAGuestUser();
  const isFavorite = useIsFavorite(merchant ?? undefined);
  const toggleFavorite = useToggleFavorite();
  const hasStorePower = useAppSelector(selectShowsSpendingPowerInBrowser);
  const [open, setOpen] = useState<'menu' | 'offers' | null>(null);
  const offer = merchant ? activeOfferOf(merchant) : undefined;

  /** What comes next opens in place of the menu. */
  const after = (step: () => void) => () => {
    setOpen(null);
    step();
  };
  const favorite = () => {
    if (!merchant) return;
    toggleFavorite(merchant, 'webview');
    // A guest is told why not.
    if (!isGuest) dispatch(setToastMessage(i18n.t(isFavorite ? 'removedFromFavorites' : 'savedToFavorites')));
  };
  const showOffers = () => {
    if (!merchant) return;
    GAEventCatalog.StoreDirectory.OfferPressed({
      storeID: merchant.id,
      currentPage,
      offerUUID: (merchant.offers ?? [])
        .map(({ uuid }) => uuid)
        .filter((uuid) => uuid?.trim())
        .join(','),
      location: 'webview',
    });
    dispatch(resetToastMessage());
    setOpen('offers');
  };
  return (
    <View
      style={[
        styles.foot,
        { height: FOOTER_HEIGHT + bottomInset, paddingBottom: Spacing.EIGTH + bottomInset },
      ]}
    >
      <PayWithButton />
      {merchant ? (
        <BaseButton
          type="icon"
          icon="more-vert"
          iconSize={28}
          testID="browser-menu"
          accessibilityLabel={i18n.t('webView.menu')}
          onPress={() => setOpen('menu')}
          style={styles.more}
        />
      ) : null}
      <Footer3DotsModal
        isVisible={open === 'menu'}
        isFavorite={isFavorite}
        hasActiveOffer={!!offer}
        merchantLimit={merchantLimit}
        isMerchantSpendingPowerFeatureEnable={hasStorePower}
        shouldShowCreditLimit={false}
        showPaymentPlans={hasPaymentPlans}
        marginBottom={FOOTER_HEIGHT + bottomInset}
        onClose={() => setOpen(null)}
        onShowMerchantSpendingPower={after(showSpendingPower)}
        onShowActiveOffer={after(showOffers)}
        onShowPaymentPlans={after(showPaymentPlans)}
        onFavorite={after(favorite)}
      />
      {merchant ? (
        <StoreOfferModal
          isVisible={open === 'offers'}
          store={merchant}
          storeOffer={offer}
          shouldOpenFirstOffer
          currentPage={currentPage}
          onClose={() => setOpen(null)}
          onShopNowPress={() => setOpen(null)}
          couponsAvailable={coupons.couponsAvailable}
          onApplyCouponPress={coupons.tryAllCoupons}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    paddingTop: Spacing.EIGTH,
    paddingHorizontal: GUTTER,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.divider,
    backgroundColor: theme.colors.card,
  },
  more: { width: 44, height: 44 },
});
