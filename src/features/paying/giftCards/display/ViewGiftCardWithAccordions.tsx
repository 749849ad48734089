/*
 * Shows a card with its facts, a switch that marks it as used unless it is gifted, and its
 * accordions. The switch keeps no state of its own here: it reads its position from the store, and
 * a press dispatches a request for the opposite value. The view also asks for the shopper's
 * profile when the store has none and the user isn't a guest.
 */
import { View, StyleSheet, Platform } from 'react-native';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Row } from '@/components/page/Row';
import { Spacing } from '@/components/styles/spacing';
import { ToggleSwitch } from '@/components/toggle/ToggleSwitch';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { RoktViewName } from '@/features/paying/checkout/model/placementViews';
import { usePlacement } from '@/features/paying/checkout/model/usePlacement';
import { updateGiftCardRequest } from '../model/giftCardActions';
import { selectIsMarkedUsed } from '../model/giftCardSelectors';
import { useDesignVersion } from '../common/purchaseHooks';
import { type CardViewProps, DisplayGiftCardWithInfos } from './DisplayGiftCardWithInfos';
import { GiftCardAccordions } from './GiftCardAccordions';

/**
 * Chosen once when the module loads, as the platform can't change while the app runs.
 */
const placement =
  Platform.OS === 'android'
    ? RoktViewName.RoktGiftCardUsedExperienceAndroid
    : RoktViewName.RoktGiftCardUsedExperience;

/** One card in full, for a body that scrolls. */
export function ViewGiftCardWithAccordions(props: CardViewProps) {
  const { giftCard, isGifted, checkoutMethod, currentPage } = props;
  const dispatch = useAppDispatch();
  const merchantName = giftCard.merchant_doing_business_as;
  // Read through the selector and not from giftCard.available, because the switch has to move as
  // soon as the request is dispatched and go back if it is refused.
  const isUsed = useAppSelector((state) => selectIsMarkedUsed(state, giftCard));
  const showOffer = usePlacement(placement, merchantName);
  const version = useDesignVersion();
  const isGuest = useIsAGuestUser();
  const hasProfile = useAppSelector((state) => !!selectProfile(state));
  useWhenTrue(!hasProfile && !isGuest, () => dispatch(getProfile()));

  // isUsed is the position before the press. From false, a press logs the card as used, shows the
  // offer and requests true; from true, it logs the card as available and requests false, without
  // an offer.
  const toggle = () => {
    const about = { merchantName, checkoutMethod, version, current_page: currentPage } as const;
    if (isUsed) GAEventCatalog.GiftCards.MarkedGiftCardAsAvailable(about);
    else {
      GAEventCatalog.GiftCards.MarkedCardAsUsed(about);
      showOffer();
    }
    dispatch(updateGiftCardRequest(!isUsed, giftCard.uuid));
  };

  return (
    <View fsClass="fs-unmask" style={styles.view}>
      <DisplayGiftCardWithInfos {...props} />
      {!isGifted && (
        <Row
          title={i18n.t('viewGC.MarkUsed')}
          right={
            <ToggleSwitch
              testID="giftcard-value-toggle"
              accessibilityLabel={i18n.t('viewGC.MarkUsed')}
              initialValue={isUsed}
              value={isUsed}
              onPress={toggle}
            />
          }
        />
      )}
      <GiftCardAccordions giftCard={giftCard} isGifted={isGifted} />
    </View>
  );
}

const styles = StyleSheet.create({ view: { gap: Spacing.EIGTH } });
