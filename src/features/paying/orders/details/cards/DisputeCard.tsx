/*
 * Shows a card saying that the order is disputed, with a link to the order's page on the customer
 * dashboard. It does no loading and doesn't check for a dispute itself; whoever renders it decides
 * that there is one.
 */
import { Platform, StyleSheet, View } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { openUrl } from '@/core/utils/openUrl';
import { ArrowButton } from '@/components/buttons/ArrowButton';
import { Card } from '@/components/containers/Card';
import { VorplaIcon } from '@/components/icons/VorplaIcon';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** The shopper disputes the order; how that stands is shown on its page in the browser. */
export function DisputeCard({ orderUUID }: { orderUUID: string }) {
  const onViewDisputePress = () => {
    // The base address comes from the current configuration at the time of the press. Encoding
    // keeps the id within one path segment: "a/b" would become "a%2Fb" instead of adding a level
    // to the path.
    const url = `${ConfigMap.getCurrent().urls.customerDashboard}/orders/${encodeURIComponent(orderUUID)}`;
    // The in-app tab of Android phones would ask for another sign-in.
    void openUrl(url, Platform.OS === 'android');
  };
  return (
    <Card color="secondary" shadow="none" containerStyle={styles.card}>
      <View style={styles.row}>
        <View style={styles.state}>
          <VorplaIcon
            icon="priority-high"
            variant="filled"
            size="mini"
            color="secondary"
            containerStyle={styles.icon}
          />
          <VorplaTextV2 color="primary" numberOfLines={1}>
            {i18n.t('disputed')}
          </VorplaTextV2>
        </View>
        <ArrowButton
          type="forward2"
          title={i18n.t('viewDispute')}
          onPress={onViewDisputePress}
          style={styles.link}
        />
      </View>
    </Card>
  );
}

/**
 * The state may shrink, so on a narrow screen its single line of text is cut short before the link
 * is pushed out of the row.
 */
const styles = StyleSheet.create({
  card: { marginBottom: Spacing.SIXTEEN },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  state: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  icon: { marginRight: Spacing.EIGTH },
  link: { paddingHorizontal: 0 },
});
