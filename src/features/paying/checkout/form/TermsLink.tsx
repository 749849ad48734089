/*
 * Renders links that sit within a text: a press is logged and then opens the address, either on
 * the app's own browser screen or through openUrl. UserTerms builds on the same link, taking its
 * address from the current configuration and its label from the shopper's country.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { theme } from '@/components/styles/theme';
import { ConfigMap } from '@/core/config/configMap';
import { getUrl } from '@/core/utils/links';
import { openUrl } from '@/core/utils/openUrl';
import { useIsCanadaShopper } from './useIsCanadaShopper';

type Props = { event: string; url: string; opens?: 'browser' | 'tab' | 'outside'; children: string };

/** A link within a text. */
export function TermsLink({ event, url, opens = 'browser', children }: Props) {
  const navigation = useNavigation();
  function open() {
    // Without an address a press does nothing and isn't logged either.
    if (!url) return;
    GAEventCatalog.PurchaseRequestCheckout.LinkClick(event);
    // Only 'browser' uses the app's navigation; 'tab' and 'outside' both go to openUrl and differ
    // just in its second argument.
    if (opens === 'browser')
      navigation.navigate('WebBrowser', {
        website: url,
        navigateToLastScreen: true,
        displayCardButton: false,
      });
    else void openUrl(url, opens === 'outside');
  }
  return (
    <Text accessibilityRole="link" onPress={open} style={styles.link}>
      {children}
    </Text>
  );
}

export function UserTerms() {
  const url = getUrl(ConfigMap.getCurrent().legalUrls.userAgreementUrl);
  return (
    <TermsLink event="user_terms_link" url={url}>
      {useIsCanadaShopper() ? 'Vorpla User Agreement' : 'User Terms'}
    </TermsLink>
  );
}

const styles = StyleSheet.create({ link: { color: theme.colors.action, textDecorationLine: 'underline' } });
