/*
 * Shows one of two address forms, picked by a feature flag, as a step inside the card sheet. Both
 * forms end in the same finish function, which asks for fresh data and then hands the saved
 * address to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { useAddressManagementV3, useIsAGuestUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { AddressForm } from '@/features/shopper/address/form/AddressForm';
import { AddressFormV3 } from '@/features/shopper/address/form/AddressFormV3';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { getbillingAddresses } from '../model/paymentMethodActions';

type Props = {
  onDone: (saved?: AddressRecord) => void;
  /** The older form can't make the address the default one. */
  disableAsDefaultBillingAddress?: boolean;
};

/** A card needs a billing address: adds one without leaving the sheet. */
export function AddressStep({ onDone, disableAsDefaultBillingAddress }: Props) {
  const dispatch = useAppDispatch();
  const isGuest = useIsAGuestUser();
  const isV3 = useAddressManagementV3();
  // The reloads are started but not awaited, so onDone can run before the new address is among the
  // loaded ones. That is why the saved address itself is passed on; it may be undefined. Guests
  // skip the profile request, while the billing addresses are requested for everyone.
  const finish = (saved?: AddressRecord) => {
    if (!isGuest) dispatch(getProfile());
    dispatch(getbillingAddresses());
    onDone(saved);
  };
  return (
    <View style={styles.column}>
      <VorplaTextV2 dynamicType="Title3" accessibilityRole="header" fsClass="fs-mask">
        {i18n.t('addAddressLabel')}
      </VorplaTextV2>
      {isV3 ? (
        <AddressFormV3 removePaddingHorizontal onSuccess={(_all, saved) => finish(saved)} />
      ) : (
        <AddressForm
          isInSheet
          removePaddingHorizontal
          disableAsDefaultBillingAddress={disableAsDefaultBillingAddress}
          onSuccess={finish}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: Spacing.SIXTEEN } });
