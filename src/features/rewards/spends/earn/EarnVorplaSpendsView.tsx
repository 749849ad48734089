/*
 * Asks for the credit offers when the screen mounts and shows the stores that the promo slice
 * holds, under a header with a back button and an info button. The request's answer isn't read
 * here: the stores come through the selector, so the list first renders with whatever the slice
 * already has and again when its stores change.
 */
import { useEffect } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { backAction, iconAction } from '@/components/modals/headerActions';
import { useStackNavigation } from '@/navigation/routes/hooks';
import { useSpendBanners } from '../useSpendBanners';
import { getVorplaSpendOffersRequest } from '../model/vorplaSpendPromoSlice';
import { EarnVorplaSpendsListView } from './EarnVorplaSpendsListView';

/** The stores where credit is earned, for builds without the earn tab. */
export function EarnVorplaSpendsView() {
  const navigation = useStackNavigation();
  const dispatch = useAppDispatch();
  const stores = useAppSelector((state) => state.vorplaSpendPromoSlice.vorplaSpendDealStores);
  const { onBannerPress } = useSpendBanners();
  // dispatch keeps its identity between renders, so a re-render sends no second request.
  useEffect(() => {
    dispatch(getVorplaSpendOffersRequest());
  }, [dispatch]);
  return (
    <EarnVorplaSpendsListView
      stores={stores}
      onBannerPress={onBannerPress}
      header={{
        title: i18n.t('vorplaSpend.earnTitle'),
        actionLeft: backAction(navigation.goBack),
        actionRight: iconAction(
          'info-outline',
          () => navigation.push('VorplaSpendLearnMore'),
          i18n.t('aboutVorplaSpend'),
        ),
      }}
    />
  );
}
