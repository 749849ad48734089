/*
 * Draws a notice with two ways out for a shopper who seems to have an account already: changing
 * the phone number on the customer dashboard, or writing to support. The first asks for
 * confirmation before it leaves the app, the second opens a mail address directly. The component
 * keeps no state and sends nothing to the store, so its parent decides when it is shown.
 */
import { StyleSheet, View } from 'react-native';

import { BaseButton } from '@/components/buttons/BaseButton';
import { Callout, CalloutStyles } from '@/components/messages/Callout';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { buildSettings } from '@/core/config/buildSettings';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { openUrl } from '@/core/utils/openUrl';
import { captureException } from '@/platform/crashReporting';
import { showAlert } from '@/platform/dialogs';
import { canOpenURL, openURL } from '@/platform/linking';

import { formTextSizes } from './formTextSizes';

/**
 * The whole object is passed to the translation as its values, so these names must match the
 * placeholders in that text.
 */
type DuplicateAccountErrorProps = { firstName: string; lastName: string; lastTwoDigitsPhone: string };

/**
 * The question marks are added here, so the translated texts must not end in one. Only "yes" has a
 * handler; "no" leaves everything as it was.
 */
function askToChangePhone() {
  const { customerDashboard } = ConfigMap.getCurrent().urls;
  showAlert(`${i18n.t('changePhoneTitle')}?`, `${i18n.t('changePhoneMsg')}?`, [
    { text: i18n.t('no'), style: 'cancel' },
    { text: i18n.t('yes'), onPress: () => openUrl(`${customerDashboard}/change/phonenumber`) },
  ]);
}

/**
 * The button does not wait for this promise, so errors are caught and reported here instead of
 * becoming unhandled rejections. Where the device says it cannot open a mail address, nothing
 * happens.
 */
async function writeToSupport() {
  const address = `mailto:${buildSettings.SUPPORT_EMAIL}`;
  try {
    if (await canOpenURL(address)) await openURL(address);
  } catch (error) {
    captureException(error);
  }
}

/** Somebody of this name and age has an account already: most likely the shopper, with an older number. */
export function DuplicateAccountError(person: DuplicateAccountErrorProps) {
  return (
    <Callout
      calloutStyle={CalloutStyles.INFO_ERROR}
      iconSize={22}
      fsClass="fs-unmask"
      containerStyle={styles.notice}
    >
      <View style={styles.rows}>
        <VorplaTextV2 dynamicType="Subhead" color="error">
          {i18n.t('signupViewAuthV5.duplicateAccountTitle')}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Footnote">{i18n.t('errors.invalidDuplicate', person)}</VorplaTextV2>
        <BaseButton
          type="text"
          isLink
          text={i18n.t('signupViewAuthV5.updatePhone')}
          textStyle={styles.link}
          style={styles.button}
          onPress={askToChangePhone}
        />
        <BaseButton
          type="text"
          isLink
          text={i18n.t('signupViewAuthV5.contactSupport')}
          textStyle={styles.link}
          style={styles.button}
          onPress={writeToSupport}
        />
      </View>
    </Callout>
  );
}

/**
 * The rows take the width that the icon leaves, so long texts wrap beside it.
 */
const styles = StyleSheet.create({
  notice: { marginBottom: Spacing.SIXTEEN, alignItems: 'flex-start' },
  rows: { flex: 1, gap: Spacing.EIGTH, alignItems: 'flex-start' },
  button: { minHeight: 32 },
  link: { fontSize: formTextSizes.sectionHeaderFontSize },
});
