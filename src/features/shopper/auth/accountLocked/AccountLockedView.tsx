/*
 * Tells a locked-out shopper whom to contact, in one of two versions picked by
 * `selectIsInCollections`. In collections, the page names the agency for the shopper's country,
 * with its phone number and address, and offers an email to it first and the help form second.
 * Otherwise it explains the lock and offers the help form alone. Both versions share the layout
 * and `askSupport`, and the analytics events follow the same split.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { canOpenURL, openURL } from '@/platform/linking';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { callNumber } from '@/core/utils/callNumber';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { VorplaIcon } from '@/components/icons/VorplaIcon';
import { Divider } from '@/components/modals/Divider';
import { FullScreenModal } from '@/components/modals/FullScreenModal';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectIsInCollections } from '@/features/shopper/profile/model/profileSelectors';
import { KingstonContactDetails, TrueAccordContactDetails } from './agencies';

/**
 * Canada has its own agency and any other country gets the US one, so there is always a result.
 * The name is translated at the time of the call, while the contact details are constants.
 */
function agencyOfShopper() {
  return ConfigMap.isUserCA()
    ? { ...KingstonContactDetails, name: i18n.t('accountLockedView.canadaCollectionAgency') }
    : { ...TrueAccordContactDetails, name: i18n.t('accountLockedView.usCollectionAgency') };
}

/**
 * Reports the press before trying the link, so it is counted even on a device that can't open mail
 * links.
 */
async function writeTo(email: string): Promise<void> {
  GAEventCatalog.AccountLocked.CollectionsModalEmailPressed();
  const link = `mailto:${email}`;
  // Where nothing can open the link, the press ends quietly without an error.
  if (await canOpenURL(link)) await openURL(link);
}

/** All that a shopper with a locked account sees of the app: whom to talk to. */
export function AccountLockedView() {
  const { colors } = useAppTheme();
  const { navigate } = useNavigation();
  const isInCollections = useAppSelector(selectIsInCollections);
  const agency = agencyOfShopper();
  // Press handlers don't wait for promises, so a failure to open the mail app is caught and
  // reported here instead of being left unhandled.
  const writeToAgency = () => {
    writeTo(agency.email).catch(captureException);
  };

  // Counts a view once per version: if the profile changes `isInCollections` while the page is
  // open, the other event is sent too.
  useEffect(() => {
    if (isInCollections) GAEventCatalog.AccountLocked.CollectionsModalSeen();
    else GAEventCatalog.AccountLocked.MarkedAsFraudModalSeen();
  }, [isInCollections]);

  const askSupport = () => {
    // The event belongs to the fraud version. In collections this button opens the form without an
    // event.
    if (!isInCollections) GAEventCatalog.AccountLocked.MarkedAsFraudModalButtonPressed();
    navigate('FraudAccountZendeskFormView');
  };
  const supportTitle = i18n.t('fraudAccountLockedView.contactShopperSupportButton');
  // The same support action moves between places: it is the second button in collections and the
  // main one otherwise. The main button's test ID is set below and stays the same in both
  // versions, although what it does differs.
  const buttons = isInCollections
    ? {
        primaryActionTitle: i18n.t('accountLockedView.collectionsButtonTitle', {
          collectionAgency: agency.name,
        }),
        // Sends two events for one press: this one for the button, then the email event from
        // `writeTo`. The underlined address in the text sends just the latter.
        primaryButtonOnPress: () => {
          GAEventCatalog.AccountLocked.CollectionsModalButtonPressed();
          writeToAgency();
        },
        secondaryAction: true,
        secondaryActionTitle: supportTitle,
        secondaryButtonOnPress: askSupport,
        secondaryButtonTestID: 'help-request-button',
      }
    : { primaryActionTitle: supportTitle, primaryButtonOnPress: askSupport };

  // The colour comes from the theme, so it is joined to the fixed style on rendering.
  const contact = [styles.contact, { color: colors.action }];
  return (
    <FullScreenModal
      buttonsOrientation="stacked"
      stackedButtonsProps={{
        ...buttons,
        primaryAction: true,
        primaryButtonTestID: 'contact-shopper-support-button',
      }}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <VorplaIcon icon="priority-high" size="large" color="error" variant="filled" />
        <VorplaTextV2
          testID="account-locked-label"
          dynamicType="Title2"
          role="heading"
          style={styles.centred}
        >
          {i18n.t(
            isInCollections ? 'fraudAccountLockedView.accountLockedLabel' : 'fraudAccountLockedView.error',
          )}
        </VorplaTextV2>
        <Divider style={styles.divider} />
        <VorplaTextV2 testID="account-locked-description" dynamicType="Body" style={styles.centred}>
          {isInCollections
            ? i18n.t('accountLockedView.collectionsDescription', { collectionAgency: agency.name })
            : i18n.t('fraudAccountLockedView.accountLockedDescription')}
        </VorplaTextV2>
        {isInCollections ? (
          <VorplaTextV2 dynamicType="Body" style={styles.centred}>
            <VorplaTextV2
              role="link"
              style={contact}
              onPress={() => {
                // Reported before the call starts, as with the email. The number dialled is the
                // one with the country code, not the text shown.
                GAEventCatalog.AccountLocked.CollectionsModalPhoneNumberPressed();
                callNumber(agency.phoneNumber);
              }}
            >
              {agency.PhoneNumberDisplayText}
            </VorplaTextV2>
            {` ${i18n.t('accountLockedView.or')} `}
            <VorplaTextV2 role="link" style={contact} onPress={writeToAgency}>
              {agency.email}
            </VorplaTextV2>
          </VorplaTextV2>
        ) : null}
      </ScrollView>
    </FullScreenModal>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.SIXTEEN,
    padding: Spacing.SIXTEEN,
  },
  divider: { alignSelf: 'stretch', marginVertical: 0 },
  centred: { textAlign: 'center' },
  contact: { textDecorationLine: 'underline' },
});
