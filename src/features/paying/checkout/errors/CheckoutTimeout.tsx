/*
 * Draws the notice for an expired checkout, with one button that calls `onBack`.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { i18n } from '@/core/i18n/i18n';
import { EmptyState } from '@/components/page/EmptyState';

function WarningIcon() {
  return (
    <Svg width={96} height={96} viewBox="0 0 36 36" fill="none" aria-hidden>
      <Circle cx={18} cy={18} r={12} fill="#acacac" />
      <Path
        d="M18,20.07a1.05,1.05,0,0,1-1.05-1.05v-6a1.05,1.05,0,1,1,2.1,0v6A1.05,1.05,0,0,1,18,20.07Z"
        fill="#303030"
      />
      <Circle cx={17.95} cy={23.02} r={1.35} fill="#303030" />
    </Svg>
  );
}

type Props = { merchantName?: string; isFromMerchant?: boolean; onBack: () => void };

export function CheckoutTimeout({ merchantName, isFromMerchant, onBack }: Props) {
  // A merchant's checkout without a `merchantName` leaves this undefined, and the button then
  // takes the text that names nobody. Any other checkout uses the fixed name, even if a
  // `merchantName` was passed.
  const name = isFromMerchant ? merchantName : 'Vorpla';
  return (
    <EmptyState
      picture={<WarningIcon />}
      title={i18n.t('checkout.expired')}
      text={i18n.t('checkout.expiredText')}
      action={{
        title: name ? i18n.t('checkout.backTo', { name }) : i18n.t('checkout.backToStore'),
        onPress: onBack,
      }}
    />
  );
}
