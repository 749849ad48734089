/*
 * Shows a failed checkout request as a box that the shopper can close. `getErrorLines` turns the
 * error into codes with values, and each code becomes a `FormattedError`, which finds its message
 * in a remotely configured table and fills in the placeholders. Two errors take another path: a
 * duplicate account is reported but not drawn, and a request without an answer gets general advice
 * in place of the lines.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Alert } from '@/components/messages/Alert';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ConfigMap } from '@/core/config/configMap';
import { addLocaleToUrl } from '@/core/i18n/applyLocale';
import { checkForTranslationFromObject } from '@/core/i18n/contentTexts';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { adviceFor } from '@/core/utils/failureAdvice';
import { captureMessage } from '@/platform/crashReporting';
import { GENERIC_API_ERROR, NO_ANSWER } from '../model/checkoutConstants';
import { TermsLink } from '../form/TermsLink';
import type { CheckoutError } from '../model/types';
import { getErrorLines, type ErrorLine } from './errorHelpers';

type Messages = Partial<Record<string, string>>;
type Props = ErrorLine & { topic: 'checkoutErrors' | 'inlineDeclines'; defaultCode: string };

const CARD_ARTICLE = '/articles/360052486252-My-payment-method-isn-t-supported-';

/** The message of a code, from one of the staff's tables, with its placeholders filled in. Stands within a text. */
export function FormattedError({ code, values, topic, defaultCode }: Props) {
  const tables = useAppSelector((state) => selectAdminDashRemoteConfig(state)[topic]) as
    Record<string, Messages> | undefined;
  const table = (tables && checkForTranslationFromObject<Messages>(tables)) ?? {};
  const key = code.toLowerCase();
  // A code such as "constructor" would otherwise find a member that plain objects inherit, and not
  // a message.
  const message = Object.hasOwn(table, key) ? table[key] : undefined;
  const isMissing = !message && code !== GENERIC_API_ERROR;
  // Runs as an effect, so drawing the same missing code again doesn't report it again.
  useEffect(() => {
    if (isMissing) captureMessage(`Missing error message for: ${JSON.stringify(key)}`);
  }, [isMissing, key]);

  // Splitting by a pattern with a group keeps the group's matches, so texts get even indexes and
  // placeholder names odd ones: 'Pay {sum} now' becomes 'Pay ', 'sum', ' now'.
  return (message ?? table[defaultCode] ?? GENERIC_API_ERROR).split(/\{(\w+)\}/).map((piece, i) => {
    if (i % 2 === 0) return piece;
    if (values?.[piece] !== undefined) return String(values[piece]);
    // A placeholder without a value goes back into its braces, except the one that stands for a
    // link.
    if (piece !== 'cardNotSupportedLearnMoreHere') return `{${piece}}`;
    const url = addLocaleToUrl(ConfigMap.getCurrent().urls.shopperHelp) + CARD_ARTICLE;
    return (
      <TermsLink key={i} event="card_not_supported_learn_more_here_link" url={url} opens="tab">
        {i18n.t('checkout.learnMore')}
      </TermsLink>
    );
  });
}

export function ErrorAlert({ errors, onClose }: { errors: CheckoutError; onClose: () => void }) {
  const isDuplicate = typeof errors !== 'string' && errors.is_duplicate_account === true;
  // `errors` is a dependency so that a new error object is reported too, though the flag was true
  // before.
  useEffect(() => {
    if (isDuplicate) captureMessage('ErrorAlert: is_duplicate_account');
  }, [isDuplicate, errors]);
  if (isDuplicate) return null;

  // This makes elements without running them. For `NO_ANSWER` they are never drawn, so
  // `FormattedError` reports no missing message for it.
  const lines = getErrorLines(errors).map((line, i) => (
    <VorplaTextV2 key={i} dynamicType="Footnote" style={styles.text}>
      <FormattedError {...line} topic="checkoutErrors" defaultCode="internal_service_error" />
    </VorplaTextV2>
  ));
  return (
    <Alert
      color="error"
      title={i18n.t('checkout.declined')}
      subTitle={errors === NO_ANSWER ? adviceFor('line') : lines}
      closeButtonProps={{ onPress: onClose }}
    />
  );
}

const styles = StyleSheet.create({ text: { color: theme.colors.alerts.error.copy } });
