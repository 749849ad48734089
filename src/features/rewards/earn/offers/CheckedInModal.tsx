import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { savingsOf } from '../cards/savingsHelpers';
import type { EarnOffer } from '../model/types';
import { OfferFulfilledModal } from './OfferFulfilledModal';

/** The end of a check-in, by card or by receipt. Both ways on leave the offer behind: going back mustn't ask for it again. */
export function CheckedInModal({ offer, isVisible }: { offer: EarnOffer; isVisible: boolean }) {
  const navigation = useNavigation();
  const leaveOffer = () => navigation.navigate('EarnPage');
  return (
    <OfferFulfilledModal
      isVisible={isVisible}
      store={offer.name ?? i18n.t('offerDetails.theStore')}
      spendBackRate={savingsOf(offer).savingsText}
      onModalClose={leaveOffer}
      onViewPendingSpendsPressed={() => {
        leaveOffer();
        navigation.navigate('VorplaSpend', { screen: 'VorplaSpendHistory', params: { isPending: true } });
      }}
    />
  );
}
