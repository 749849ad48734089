/*
 * Puts the held home address before the shopper and posts it unchanged once they confirm it. A
 * successful post reports true to the parent through the callback; closing or choosing to edit
 * reports false. The modal has no visibility state of its own: the parent takes it off the screen
 * when the callback arrives. A failed post calls nothing back, so the modal stays open with the
 * reason under the address, and the shopper can confirm again.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { causeOf } from '@/core/http/failureCause';
import { i18n } from '@/core/i18n/i18n';
import { useChange } from '@/core/store/useChange';
import { AlertHelper } from '@/core/utils/alertHelper';
import { statusOf } from '@/core/utils/errors';
import { adviceFor } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LinkButton } from '@/components/buttons/LinkButton';
import { FormStatus } from '@/components/messages/FormStatus';
import { FocusModal } from '@/components/modals/FocusModal';
import { closeAction } from '@/components/modals/headerActions';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { postResidencyAddress } from '@/features/shopper/address/model/addressApi';
import { addressLines } from '@/features/shopper/address/model/addressFormHelpers';
import { getCountryFullName } from '@/features/shopper/address/model/regionHelpers';
import type { AddressRecord } from '@/features/shopper/address/model/types';

type Props = { address: AddressRecord; callback: (isConfirmed: boolean) => void };

/**
 * A 400 means that the address itself was refused, so it has its own message. Whatever else went
 * wrong is told as not confirmed, followed by advice that depends on the cause.
 */
const failureOf = (error: unknown) =>
  statusOf(error) === 400
    ? i18n.t('errorAddress')
    : `${i18n.t('resAddressNotConfirmed')} ${adviceFor(causeOf(error))}`;

/** Shows the home address, to be confirmed as it is or corrected. Open for as long as it is mounted. */
export function ConfirmAddressModal({ address, callback }: Props) {
  const navigation = useNavigation();
  const events = GAEventCatalog.AddressManagement;
  // Runs once per mount. The parent mounts the modal anew for each asking, so each asking is
  // counted.
  useEffect(() => {
    GAEventCatalog.AddressManagement.ResidencyAddressModalShown();
  }, []);
  const { mutate, isPending, error } = useChange(
    (home: AddressRecord) => {
      // Counted before the request goes out, so attempts that fail are in the number too, unlike
      // the success event below.
      events.ResidencyAddressSubmit();
      return postResidencyAddress(home);
    },
    {
      key: ['confirm-residence'],
      onSuccess: () => {
        events.ResidencyAddressAddSuccess();
        AlertHelper.show('success', i18n.t('thankyou'), i18n.t('resAddressSuccess'));
        callback(true);
      },
    },
  );
  // The parent is told first, so that the modal goes away and doesn't stay above the form that
  // opens next. False also keeps the parent from treating the address as confirmed.
  const edit = () => {
    callback(false);
    navigation.navigate('AddressForm', {
      address,
      isHomeAddress: true,
      // Saving the form brings the shopper back to the page they came from.
      onSuccess: () => navigation.goBack(),
    });
  };

  return (
    <FocusModal
      headerTitle={i18n.t('confirmResAddressText')}
      headerSubTitle={i18n.t('resAddressAns')}
      headerRightButtonProps={closeAction(() => callback(false))}
      stackedButtonsProps={{
        primaryAction: true,
        primaryActionTitle: i18n.t('confirm'),
        primaryActionIsLoading: isPending,
        primaryButtonOnPress: () => mutate(address),
      }}
    >
      <View style={styles.body}>
        <VorplaTextV2 dynamicType="Title3" fsClass="fs-exclude" style={styles.address}>
          {address.formatted_address ||
            addressLines(address, getCountryFullName(address.country_code)).join(', ')}
        </VorplaTextV2>
        <LinkButton
          accessibilityRole="button"
          title={i18n.t('editAddressLabel')}
          onPress={edit}
          style={styles.edit}
        />
        <FormStatus text={error ? failureOf(error) : ''} />
      </View>
    </FocusModal>
  );
}

const styles = StyleSheet.create({
  body: { alignSelf: 'stretch', paddingHorizontal: Spacing.TWENTYFOUR, paddingVertical: Spacing.EIGTH },
  address: { textAlign: 'center', textTransform: 'uppercase' },
  edit: { alignSelf: 'center', marginVertical: Spacing.EIGTH },
});
