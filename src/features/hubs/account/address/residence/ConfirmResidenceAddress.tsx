/*
 * Draws a banner for an unverified home address and opens the confirmation modal over it. The hook
 * decides from the store and the page's focus whether there is a banner at all; the component
 * below it holds only whether the modal is open. Once the shopper confirms, the home address is
 * requested again, and the banner goes when the store holds a record that is no longer marked as
 * unverified.
 */
import { type ReactElement, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useIsFocused } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { refreshHomeAddressRequest } from '@/features/shopper/profile/model/profileActions';
import { selectHomeAddress } from '@/features/shopper/profile/model/profileSelectors';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import { ConfirmAddressModal } from './ConfirmAddressModal';

/** For a page's foot, while the home address isn't verified. Each visit of the page asks anew. */
export function useResidenceBanner(): ReactElement | null {
  const dispatch = useAppDispatch();
  const home = useAppSelector(selectHomeAddress);
  const isFocused = useIsFocused();
  // Compared with false on purpose: with no address loaded, or with the mark missing, nothing is
  // asked. Losing focus returns null as well, which unmounts the banner and discards its state.
  if (!isFocused || home?.is_verified !== false) return null;
  return <ConfirmResidenceAddress address={home} onConfirmed={() => dispatch(refreshHomeAddressRequest())} />;
}

type Props = { address: AddressRecord; onConfirmed: () => void };

/** Asks at once whether this is where the shopper lives. The banner stays, and asks again. */
function ConfirmResidenceAddress({ address, onConfirmed }: Props) {
  const { colors } = useAppTheme();
  // Starts as true, so mounting is what opens the modal. As the banner is mounted anew at each
  // visit, dismissing the modal lasts only until the page is left.
  const [isAsking, setIsAsking] = useState(true);
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        testID="confirm-residence-address-modal"
        onPress={() => {
          GAEventCatalog.AddressManagement.ResidencyAddressBannerClick();
          setIsAsking(true);
        }}
        style={[styles.banner, { borderColor: colors.errorAction }]}
      >
        <MaterialIcon name="error" size={30} color={colors.errorAction} />
        <VorplaTextV2 dynamicType="Subhead" style={styles.text}>
          {i18n.t('confirmResAddress')}
        </VorplaTextV2>
        <MaterialIcon name="chevron-right" size={24} color={colors.primary} />
      </TouchableOpacity>
      {isAsking ? (
        <ConfirmAddressModal
          address={address}
          callback={(isConfirmed) => {
            // The modal closes whatever the answer was. Only a confirmed address is worth a new
            // request.
            setIsAsking(false);
            if (isConfirmed) onConfirmed();
          }}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    padding: Spacing.EIGTH + Spacing.FOUR,
    borderWidth: 1,
    borderRadius: 10,
  },
  text: { flex: 1 },
});
