/*
 * Shows a sheet that breaks the store's total into subtotal, shipping, taxes and total. The
 * visibility and the close handler pass straight through to the sheet, so the parent decides when
 * it is open.
 */
import { i18n } from '@/core/i18n/i18n';
import { Sheet } from '@/components/page/Sheet';
import { CenteredText } from '@/components/text/CenteredText';
import { Line, Rule } from '../form/pieces';
import { useFormatMoney } from '../money/useFormatMoney';
import type { CheckoutObject } from '../model/types';

type Props = { checkout: CheckoutObject; isVisible: boolean; onClose: () => void };

/** What the store's total is made of. */
export function MerchantPricingDrawer({ checkout, ...sheet }: Props) {
  const money = useFormatMoney();
  const total = checkout.total_user_currency_amount_in_cents;
  // Missing shipping or tax pricing counts as 0, and the row still appears with a zero amount.
  const shipping = checkout.express_shipping_pricing?.price_in_cents ?? 0;
  // The subtotal isn't read from the checkout but worked out as what remains. A total of 10000
  // cents with 500 for shipping and 800 for taxes leaves 8700, so the three rows add up to the
  // total.
  const taxes = checkout.express_tax_pricing?.total_price_in_cents ?? 0;
  const title = i18n.t('checkout.purchaseAt', { store: checkout.merchant_name });
  return (
    <Sheet {...sheet} title={title} isTitleHidden>
      <CenteredText type="Headline" accessibilityRole="header">
        {title}
      </CenteredText>
      <Line label={i18n.t('checkout.subtotal')} value={money(total - shipping - taxes)} />
      <Line label={i18n.t('checkout.shipping')} value={money(shipping)} />
      <Line label={i18n.t('checkout.taxes')} value={money(taxes)} />
      <Rule />
      <Line label={i18n.t('checkout.total')} value={money(total)} isTotal />
    </Sheet>
  );
}
