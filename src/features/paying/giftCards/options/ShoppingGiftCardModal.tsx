/*
 * Asks the questions of `PurchasingGiftCardOptions` in a modal sheet and turns the answers into
 * one of three host callbacks. `ShoppingGiftCardModal` is only the shell, while `Options` holds
 * the answers and requests the provider status for the store. The explanation takes the place of
 * the questions within the same sheet, so the answers are kept. Shoppers in the right cohorts also
 * see a subscription banner, which closes the sheet and opens onboarding.
 */
import { useEffect, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useVCCanadaFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsCALumivo, checkIfUserIsCAPremium } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { ModalHost } from '@/components/modals/ModalHost';
import { PageButton } from '@/components/page/PageButton';
import { SheetFrame } from '@/components/page/Sheet';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { getGiftCardProviderStatuesRequest } from '../model/giftCardSlice';
import {
  type BuyingFor,
  PurchasingGiftCardOptions,
  type ShoppingLocation,
} from './PurchasingGiftCardOptions';
import { StepsPurchasingGiftCardInstruction } from './StepsPurchasingGiftCardInstruction';

type Props = {
  isVisible?: boolean;
  merchantGC: Store;
  currentPage: string;
  /** The host closes the sheet in these three. */
  onOnlineSelected: () => void;
  onInStoreSelected: () => void;
  onSomeoneElseSelected: () => void;
  onClose: () => void;
  /**
   * Not called here, only handed on to the onboarding screen as a param.
   */
  onContinueWithoutSubscription?: () => void;
};

/** Its choices last as long as the sheet is on screen. */
function Options({ merchantGC, currentPage, onClose, onContinueWithoutSubscription, ...host }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const cohorts = useAppSelector(selectCohorts);
  // The hook must stay first in this chain. After a cohort rule it would be skipped whenever that
  // rule was false, and React needs the same hooks at each render.
  const offersLumivo =
    useVCCanadaFeature() && checkIfUserIsCAPremium(cohorts)[0] && checkIfUserIsCALumivo(cohorts)[1];
  const { supported_online: online, supported_in_store: inStore, supported_sharing: sharing } = merchantGC;
  // Starts with a present only when the store sells nothing else. A store that sells nothing at
  // all starts with `'myself'`, but then `Continue` is disabled.
  const [buyingFor, setBuyingFor] = useState<BuyingFor>(
    sharing && !online && !inStore ? 'someoneElse' : 'myself',
  );
  // For a store without online sales this is already right, though the question is never shown.
  const [location, setLocation] = useState<ShoppingLocation>(online ? 'online' : 'inStore');
  const [isExplaining, setExplaining] = useState(false);

  // Sent without waiting, and the questions can be answered meanwhile.
  useEffect(() => {
    dispatch(getGiftCardProviderStatuesRequest(merchantGC.merchant_uuid));
  }, [dispatch, merchantGC.merchant_uuid]);

  // Whom the card is for is checked first, so a location chosen earlier doesn't count for a
  // present: `'inStore'` followed by `'someoneElse'` calls `onSomeoneElseSelected`. The event goes
  // out before the callback, in which the host closes the sheet.
  const goOn = () => {
    const about = {
      storeID: merchantGC.id,
      merchantName: merchantGC.name,
      version: 'v1',
      current_page: currentPage,
    } as const;
    if (buyingFor === 'someoneElse') {
      GAEventCatalog.GiftCards.CheckoutGiftCardSomeoneElseSelected(about);
      host.onSomeoneElseSelected();
    } else if (location === 'online') {
      GAEventCatalog.GiftCards.CheckoutGiftCardShowPayModal({ ...about, checkoutMethod: 'online-webview' });
      host.onOnlineSelected();
    } else {
      GAEventCatalog.GiftCards.CheckoutGiftCardInStoreSelected(about);
      host.onInStoreSelected();
    }
  };
  // The sheet is closed first, as it would otherwise cover the screen that opens.
  const joinLumivo = () => {
    onClose();
    navigation.navigate('VorplaPremium', {
      screen: 'VorplaLumivoOnboardingPageV2',
      params: { onContinueWithoutSubscription },
    });
  };

  // `Continue` stays during the explanation, so the shopper needn't step back to go on. The quiet
  // button is left out beside the banner, where the options have their own link to the
  // explanation.
  return (
    <SheetFrame
      title={merchantGC.name}
      isTitleHidden
      onBack={isExplaining ? () => setExplaining(false) : undefined}
      onClose={onClose}
      fsClass="fs-unmask"
      foot={
        <>
          <PageButton title={i18n.t('continue')} disabled={!online && !inStore && !sharing} onPress={goOn} />
          {!isExplaining && !offersLumivo && (
            <PageButton kind="quiet" title={i18n.t('howItWorks')} onPress={() => setExplaining(true)} />
          )}
        </>
      }
    >
      {isExplaining ? (
        <StepsPurchasingGiftCardInstruction buyingFor={buyingFor} />
      ) : (
        <PurchasingGiftCardOptions
          merchantGC={merchantGC}
          buyingFor={buyingFor}
          shoppingLocation={location}
          onBuyingForSelected={setBuyingFor}
          onShoppingLocationSelected={setLocation}
          subscriptionBannerProps={
            offersLumivo ? { subscriptionType: 'lumivo', onPress: joinLumivo } : undefined
          }
          onHowItWorksPressed={() => setExplaining(true)}
        />
      )}
    </SheetFrame>
  );
}

/** Asks for whom a gift card is, and where it will be used. */
export function ShoppingGiftCardModal({ isVisible = true, ...options }: Props) {
  // The key starts the answers afresh for another store. Without it, `'online'` could remain
  // chosen for a store that sells only in its shops, since `useState` reads its start value just
  // once.
  return (
    <ModalHost isVisible={isVisible} onClose={options.onClose} accessibilityLabel={options.merchantGC.name}>
      <Options key={options.merchantGC.merchant_uuid} {...options} />
    </ModalHost>
  );
}
