/*
 * Builds the legal text of the phone step from translated pieces, in the order in which they are
 * read. A plain string is text and an object is a link. PhoneLegalText picks one of two lists and
 * leaves the drawing to LegalText.
 */
import { StyleSheet } from 'react-native';

import { Spacing } from '@/components/styles/spacing';
import { ConfigMap } from '@/core/config/configMap';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { getUrl } from '@/core/utils/links';

import { type LegalPart, LegalText } from '@/components/links/LegalText';

/**
 * The number of a piece is appended to this prefix, so part(2) looks up the key that ends in
 * "part2".
 */
const SIMPLE = 'loginWithBottomsheet.loginInfoView.verifyPhoneView.simpleSignupDisclaimerText.part';

/**
 * The cast to TextKey is needed because the key is put together at run time, so the compiler can't
 * tell whether all nine exist. Pieces 2, 4, 7 and 9 are links; piece 5 starts a new line after the
 * full stop.
 */
function simpleSignupParts(): LegalPart[] {
  const { userAgreementUrl, privacyUrl } = ConfigMap.getCurrent().legalUrls;
  const part = (number: number) => i18n.t(`${SIMPLE}${number}` as TextKey);
  return [
    part(1),
    { text: part(2), url: getUrl(userAgreementUrl) },
    part(3),
    { text: part(4), url: privacyUrl },
    `.\n${part(5)}`,
    part(6),
    { text: part(7), url: 'https://policies.google.com/privacy' },
    part(8),
    { text: part(9), url: 'https://policies.google.com/terms' },
    '.',
  ];
}

/**
 * The config is read on each call, not once on import, so the links follow the current one.
 */
function standardParts(): LegalPart[] {
  const { userAgreementUrl, privacyUrl } = ConfigMap.getCurrent().legalUrls;
  return [
    i18n.t('verifyPhoneView.legalText.part1'),
    { text: i18n.t('verifyPhoneView.legalText.part2'), url: getUrl(userAgreementUrl) },
    i18n.t('verifyPhoneView.legalText.part3'),
    { text: i18n.t('verifyPhoneView.legalText.part4'), url: privacyUrl },
    '.',
  ];
}

/** What a shopper agrees to by sending the phone number. */
export function PhoneLegalText({ isSimpleSignup }: { isSimpleSignup: boolean }) {
  return (
    <LegalText
      parts={isSimpleSignup ? simpleSignupParts() : standardParts()}
      style={[styles.text, isSimpleSignup && styles.small]}
    />
  );
}

const styles = StyleSheet.create({
  // At the foot of the page where there is room.
  text: { marginTop: 'auto', paddingVertical: Spacing.TWENTYFOUR, textAlign: 'center' },
  small: { fontSize: 10, lineHeight: 15 },
});
