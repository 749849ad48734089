/*
 * Shows the order number and a button for the disclosure form, each only where the order has the
 * data for it.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { openUrl } from '@/core/utils/openUrl';
import { LinkButton } from '@/components/buttons/LinkButton';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { Order } from '../../model/types';

/** What identifies an order, and what was signed for it. */
export function OrderDocuments({ order }: { order: Order }) {
  const { navigate } = useNavigation();
  const { truth_in_lending_agreement_url: agreement, purchase_request_html: html } = order;
  const url = order.purchase_request_url;
  // A signed agreement wins even if html or url is there too. Without one, both are handed to the
  // web view screen, and either may be missing.
  const onDisclosureFormPressed = () => {
    if (agreement) void openUrl(agreement, true);
    else navigate('DisclosureFormWebView', { html, url });
  };
  // The button needs at least one of the three sources. So when a press finds no agreement, the
  // web view gets at least html or url to work with.
  return (
    <View style={styles.block}>
      {order.external_order_number ? (
        <VorplaTextV2 dynamicType="Footnote" color="info" style={styles.number}>
          {i18n.t('orderDetails.orderNumber', { orderNumber: order.external_order_number })}
        </VorplaTextV2>
      ) : null}
      {agreement || html || url ? (
        <LinkButton title={i18n.t('orderDetails.disclosureForm')} onPress={onDisclosureFormPressed} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: Spacing.EIGTH, marginTop: Spacing.TWENTYFOUR },
  number: { textAlign: 'center' },
});
