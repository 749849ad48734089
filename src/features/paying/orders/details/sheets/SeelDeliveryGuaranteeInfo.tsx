/*
 * Explains the delivery guarantee in a sheet and offers a button that opens the partner's claim
 * page. The address of that page is built by claimUrl at the moment of the press, from the
 * configured base address, the customer's email and the order's uuid. Visibility belongs to the
 * parent, which closeModal informs.
 */
import { StyleSheet, View } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { openUrl } from '@/core/utils/openUrl';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { SeelLogo } from '../cards/SeelLogo';

type SeelDeliveryGuaranteeInfoProps = {
  isVisible: boolean;
  /**
   * Called when the sheet itself is closed; the claim button doesn't call it.
   */
  closeModal: () => void;
  customerEmail: string;
  /**
   * Only the last five characters go into the claim address: an id ending in "7f3a9c21" gives
   * "a9c21". A shorter string would be sent whole.
   */
  orderUUID: string;
};

/** The partner knows an order by the end of its uuid. */
export const claimUrl = (customerEmail: string, orderUUID: string): string =>
  `${ConfigMap.getCurrent().urls.deliveryClaims}/vorpla?${new URLSearchParams({
    email: customerEmail,
    order_number: orderUUID.slice(-5),
  })}`;

/** What the order's delivery guarantee covers, and the way to a claim. The sheet stays open meanwhile. */
export function SeelDeliveryGuaranteeInfo({
  isVisible,
  closeModal,
  customerEmail,
  orderUUID,
}: SeelDeliveryGuaranteeInfoProps) {
  // The sheet gets this as its title but doesn't draw it, because the visible heading shares a row
  // with the logo.
  const title = i18n.t('seelShipmentGuarantee.title');
  return (
    <Sheet
      isVisible={isVisible}
      title={title}
      isTitleHidden
      onClose={closeModal}
      foot={
        <PageButton
          title={i18n.t('seelShipmentGuarantee.reportAnIssue')}
          onPress={() => void openUrl(claimUrl(customerEmail, orderUUID))}
        />
      }
    >
      <View style={styles.head}>
        <VorplaTextV2
          dynamicType="Title2"
          accessibilityRole="header"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.title}
        >
          {title}
        </VorplaTextV2>
        <SeelLogo width={56} height={28} />
      </View>
      <VorplaTextV2 dynamicType="Body" color="info">
        {i18n.t('seelShipmentGuarantee.description.part1')}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Body" color="info">
        {i18n.t('seelShipmentGuarantee.description.part2')}
      </VorplaTextV2>
    </Sheet>
  );
}

/**
 * The title can shrink, and its font is scaled down to fit one line, so the logo keeps its size
 * beside it.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  title: { flexShrink: 1 },
});
