/*
 * Picks a billing address and joins with it. The list comes from the store, and the phase of its
 * request decides between waiting, a retry, the form for a first address and the choice itself.
 * The address to send is derived at each drawing from the chosen id and the list, so it follows a
 * reload. The modal only reports a choice, while this screen owns it and opens and closes the
 * list.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { phaseOf } from '@/core/store/requestStatus';
import { useOnMount } from '@/components/hooks/useOnMount';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import { MethodBox } from '@/features/shopper/paymentMethods/common/MethodBox';
import { getbillingAddresses } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import {
  selectBillingAddresses,
  selectBillingAddressesStatus,
} from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import { JoinTerms } from '../common/JoinTerms';
import { StepPage } from '../common/StepPage';
import { applyVorplaUp } from '../model/vorplaUpApi';
import { SelectAddressModal, twoLinesOf } from './SelectAddressModal';
import { useJoin } from './useJoin';

/** Joins with a billing address in place of the SSN. */
export function SelectAddress() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { isJoining, join } = useJoin();
  const addresses = useAppSelector(selectBillingAddresses);
  const phase = useAppSelector((state) => phaseOf(selectBillingAddressesStatus(state), addresses));
  const [chosenId, setChosenId] = useState<AddressRecord['id']>();
  const [isListShown, setIsListShown] = useState(false);
  // The shopper's choice goes before the default, and without either this is undefined. The test
  // for undefined matters while nothing is chosen: an address that has no id would otherwise match
  // and displace the default.
  const selected =
    addresses.find(({ id }) => chosenId !== undefined && id === chosenId) ??
    addresses.find(({ is_default }) => is_default);

  const load = () => dispatch(getbillingAddresses());
  // The list in the store doesn't hold the new address yet, so it is loaded again before the
  // return.
  const addAddress = () => {
    navigation.navigate('AddressForm', {
      onSuccess() {
        GAEventCatalog.VorplaUp.AddressAdded();
        load();
        navigation.navigate('SelectAddress');
      },
    });
  };
  // A list that is already there is used as it is.
  useOnMount(() => {
    if (phase === 'loading' || phase === 'failed') load();
  });
  // addAddress is new at each drawing. As a dependency of the effect it would open the form again
  // and again while the list is empty; this way only a change of phase counts.
  const askForOne = useEffectEvent(addAddress);
  useEffect(() => {
    if (phase === 'empty') askForOne();
  }, [phase]);

  // With nothing selected, the button opens the list instead of sending.
  const handleSubmit = () =>
    selected
      ? join({
          send: applyVorplaUp,
          body: { address_id: selected.id ?? null, ssn: '' },
          failedText: 'addressSelection.unableToSubmitDetails',
          onSend: GAEventCatalog.VorplaUp.JoinVorplaUpWithAddress,
          // Wrapped so that the record isn't handed on to the event.
          onJoined: () => GAEventCatalog.VorplaUp.AddressVerified(),
        })
      : setIsListShown(true);

  return (
    <>
      <StepPage
        title={i18n.t('addressSelection.title')}
        description={i18n.t('addressSelection.description')}
        isLoading={phase === 'loading'}
        hasFailed={phase === 'failed'}
        failedText={i18n.t('addressSelection.notLoaded')}
        onRetry={load}
        foot={
          <>
            <JoinTerms />
            <PageButton title={i18n.t('joinButtontext')} isLoading={isJoining} onPress={handleSubmit} />
          </>
        }
      >
        <MethodBox>
          <Row
            icon="home"
            {...(selected
              ? twoLinesOf(selected)
              : { title: i18n.t('addressSelection.selectAddressTitleText') })}
            fsClass="fs-mask"
            testID="join-address"
            onPress={() => setIsListShown(!isJoining)}
          />
        </MethodBox>
      </StepPage>
      <SelectAddressModal
        addresses={addresses}
        isVisible={isListShown}
        naviagteToAddAddress={() => {
          // Closed first, or the list would still be open on the return from the form.
          setIsListShown(false);
          addAddress();
        }}
        selectAddresscallback={(address) => {
          // No address means cancelled, or OK without a choice: what was chosen before stays.
          if (address) setChosenId(address.id);
          setIsListShown(false);
        }}
      />
    </>
  );
}
