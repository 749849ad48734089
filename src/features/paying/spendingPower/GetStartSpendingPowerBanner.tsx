/*
 * Shows a row that leads to adding a card, with an explanation in between. A press on the row
 * opens the modal, and continuing from there closes it and goes on to `addCard`. Depending on a
 * feature flag, that ends in the host's sheet or on the payment methods screen. Only the modal's
 * open state is kept here.
 */
import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { runAfterInteractions } from '@/platform/interactions';
import { useEnableAddCardBottomSheet } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { VorplaIcon } from '@/components/icons/VorplaIcon';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { GetSpendingPowerModal } from './sheets/GetSpendingPowerModal';
import { PowerRow } from './PowerRow';

type Props = {
  /** The sheet is the host's: the new card ends this banner while the sheet still has to say that it worked. */
  displayAddCardBottomSheet: () => void;
};

/** For whoever has neither spending power nor a card: the way to both. */
export function GetStartSpendingPowerBanner({ displayAddCardBottomSheet }: Props) {
  const navigation = useNavigation();
  const hasAddCardSheet = useEnableAddCardBottomSheet();
  const [isExplaining, setExplaining] = useState(false);

  function addCard() {
    // With the flag on, the host's callback does it all and there is no navigation. Otherwise the
    // payment methods screen is told to open its setup at once and to come back here on success.
    if (hasAddCardSheet) return displayAddCardBottomSheet();
    navigation.navigate('PaymentMethods', {
      openSetupPaymentMethod: true,
      redirectToPreviousScreenOnSuccess: true,
      successButtonText: i18n.t('seeMySpendingPower'),
    });
  }

  return (
    <>
      <PowerRow
        testID="get-started-banner"
        picture={
          <VorplaIcon
            icon="lock"
            variant="outlined"
            size="medium"
            color="info"
            iconBackgroundColor="transparent"
          />
        }
        onPress={() => {
          setExplaining(true);
          GAEventCatalog.SpendingPower.GetAccurateSpendingPowerShown('spending_power');
        }}
      >
        <VorplaTextV2 dynamicType="Subhead" color="secondary">
          {i18n.t('getStarted')}
        </VorplaTextV2>
      </PowerRow>
      <GetSpendingPowerModal
        isVisible={isExplaining}
        onModalClose={() => setExplaining(false)}
        onContinueAddingPM={() => {
          // The modal is told to close first, and `addCard` is handed over to run after
          // interactions instead of being called at once, so that the next sheet or screen doesn't
          // open in the middle of the closing.
          setExplaining(false);
          runAfterInteractions(addCard);
        }}
      />
    </>
  );
}
