/*
 * Tells the shopper that the account is locked and offers the collection agency of their country
 * by mail or phone. The agency is chosen once per render, and its name, number and address feed
 * the button, the description and both links, so they can't disagree. The button and the address
 * share one way to write a mail; each press is logged before the system is asked to do anything.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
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
import { KingstonContactDetails, TrueAccordContactDetails } from './agencies';

/**
 * The contact details are fixed per agency, but the name is translated, so it is added at each
 * call and follows the current language. It comes after the spread and would win over a `name`
 * among the details.
 */
function agencyOfShopper() {
  return ConfigMap.isUserCA()
    ? { ...KingstonContactDetails, name: i18n.t('accountLockedView.canadaCollectionAgency') }
    : { ...TrueAccordContactDetails, name: i18n.t('accountLockedView.usCollectionAgency') };
}

async function writeTo(email: string): Promise<void> {
  // Logged before the check, so the event counts presses and not mails. On a phone that can't open
  // `mailto:` links nothing further happens.
  GAEventCatalog.AccountLocked.CollectionsModalEmailPressed();
  const link = `mailto:${email}`;
  if (await canOpenURL(link)) await openURL(link);
}

/** All that a shopper whose account went to collections sees of the app: whom to talk to. */
export function AccountLockedView() {
  const { colors } = useAppTheme();
  // A profile that is missing counts as not in collections.
  const isInCollections = useAppSelector((state) => !!state.profileManagement.profile?.has_collections);
  const agency = agencyOfShopper();
  // The press handlers don't wait for the promise, so its failure is caught here; otherwise a
  // rejected `openURL` would go unhandled.
  const writeToAgency = () => {
    writeTo(agency.email).catch(captureException);
  };

  // Logs one view when the page appears, and another if the flag changes while it is open.
  useEffect(() => {
    if (isInCollections) GAEventCatalog.AccountLocked.CollectionsModalSeen();
    else GAEventCatalog.AccountLocked.MarkedAsFraudModalSeen();
  }, [isInCollections]);

  // The colour depends on the theme, so it can't be part of the static styles below.
  const contact = [styles.contact, { color: colors.action }];
  return (
    <FullScreenModal
      buttonsOrientation="stacked"
      stackedButtonsProps={{
        primaryAction: true,
        primaryActionTitle: i18n.t('accountLockedView.collectionsButtonTitle', {
          collectionAgency: agency.name,
        }),
        primaryButtonTestID: 'contact-shopper-support-button',
        // Leaves two events, this one and the one that `writeTo` sends. A press on the address
        // itself leaves only the latter, which tells the two apart.
        primaryButtonOnPress: () => {
          GAEventCatalog.AccountLocked.CollectionsModalButtonPressed();
          writeToAgency();
        },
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
          {i18n.t('fraudAccountLockedView.accountLockedLabel')}
        </VorplaTextV2>
        <Divider />
        <VorplaTextV2 testID="account-locked-description" dynamicType="Body" style={styles.centred}>
          {i18n.t('accountLockedView.collectionsDescription', { collectionAgency: agency.name })}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" style={styles.centred}>
          <VorplaTextV2
            role="link"
            style={contact}
            onPress={() => {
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
      </ScrollView>
    </FullScreenModal>
  );
}

/**
 * `flexGrow` lets short content fill the page and sit in the middle, while longer content can
 * still grow past it and scroll.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.SIXTEEN,
    padding: Spacing.SIXTEEN,
  },
  centred: { textAlign: 'center' },
  contact: { textDecorationLine: 'underline' },
});
