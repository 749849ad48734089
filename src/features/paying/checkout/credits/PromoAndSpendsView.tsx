/*
 * Builds the card with the promo code, the spends and the balance, each shown only when there is
 * something to use. `PromoAndSpendsView` decides which rows appear and passes the amounts in
 * `figures` down to them. The switches keep no state of their own: their values and setters come
 * from the caller. If the credits fail to load, a retry note follows, with or without the card.
 */
import { View, StyleSheet } from 'react-native';
import { Image } from '@/platform/webImage';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Card } from '@/components/containers/Card';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { SpendTokenIcon } from '@/components/icons/SpendTokenIcon';
import { RetryNote } from '@/components/messages/RetryNote';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { Line, Note, Explained, SwitchRow, Rule } from '../form/pieces';
import { useCheckoutState } from '../flow/checkoutSession';
import type { Order } from '../flow/useOrder';
import { type Figures } from '../money/scheduleHelpers';
import { useFormatMoney } from '../money/useFormatMoney';
import type { CheckoutSpend } from '../model/types';
import { VorplaPromoCode } from './VorplaPromoCode';

function MerchantSpends({ spend }: { spend: CheckoutSpend }) {
  const money = useFormatMoney();
  // Merchants without a name are dropped here, so the first letter read below exists, and a spend
  // with no named merchant shows no line.
  const names = spend.linked_merchants?.map((one) => one.merchant_name).filter(Boolean) ?? [];
  if (names.length === 0) return null;
  // Without a logo, a single merchant is marked by its first letter and several by their number:
  // `Acme` gives A, three names give 3.
  const logo = spend.logo_link ? (
    <Image source={spend.logo_link} accessibilityLabel="" style={styles.logo} />
  ) : (
    <View style={styles.logo}>
      <VorplaTextV2 dynamicType="Caption2" fontWeight="bold" color="secondary">
        {names.length === 1 ? names[0][0].toUpperCase() : names.length}
      </VorplaTextV2>
    </View>
  );
  return <Line icon={logo} label={names.join(', ')} value={money(spend.remaining_amount_in_cents)} />;
}

type Switch = { figures: Figures; isOn: boolean; onChange: (isOn: boolean) => void };

function VorplaSpends({ figures, isOn, onChange }: Switch) {
  const money = useFormatMoney();
  const { vorplaSpends: general, merchantSpecificSpends } = figures.buckets;
  // Without a general spend this stays undefined and the row has no subtitle, though the
  // merchants' spends may still be listed below.
  const amount = general && money(general.applied_amount);
  const { VorplaSpend } = GAEventCatalog.PurchaseRequestCheckout;
  // Touches on the switch and on the list inside also reach this handler, so flipping the switch
  // logs both the container and the toggle event.
  return (
    <View onTouchStart={() => VorplaSpend('container_clicked')}>
      <SwitchRow
        icon={<SpendTokenIcon width={24} height={24} />}
        title="Vorpla Spend"
        subtitle={amount && isOn ? i18n.t('checkout.applied', { amount }) : amount}
        testID="vorpla-spend-toggle"
        isOn={isOn}
        onChange={(value) => {
          VorplaSpend(`toggle_${value ? 'on' : 'off'}`);
          onChange(value);
        }}
      />
      {merchantSpecificSpends.length > 0 && (
        <Explained text={i18n.t('checkout.storeSpends')} testID="merchant-spends-tooltip">
          <Note>{i18n.t('checkout.storeSpendsText')}</Note>
          {merchantSpecificSpends.map((spend, i) => (
            <MerchantSpends key={i} spend={spend} />
          ))}
        </Explained>
      )}
    </View>
  );
}

function VorplaBalance({ figures: { usableBalance }, isOn, onChange }: Switch) {
  const money = useFormatMoney();
  // The whole balance comes from the checkout state, while `usableBalance` is the part that this
  // order can take. With 5000 available and 3000 usable, the summary shows 3000 applied and 2000
  // remaining.
  const available = useCheckoutState().availableVorplaBalance;
  return (
    <View>
      <SwitchRow
        icon={<MaterialIcon name="account-balance-wallet" size={24} color={theme.colors.action} />}
        title={i18n.t('checkout.balance')}
        subtitle={money(usableBalance)}
        testID="vorpla-balance-toggle"
        isOn={isOn}
        onChange={onChange}
      />
      {isOn && (
        <Explained text={i18n.t('checkout.balanceSummary')}>
          <Line label={i18n.t('checkout.availableBalance')} value={money(available)} />
          <Line label={i18n.t('checkout.amountApplied')} value={`-${money(usableBalance)}`} />
          <Rule />
          <Line label={i18n.t('checkout.remainingBalance')} value={money(available - usableBalance)} />
        </Explained>
      )}
    </View>
  );
}

type Props = {
  figures: Figures;
  /** Without them nobody can tell how much of the balance can be used, either. */
  credits: Order['credits'];
  applySpends: boolean;
  setApplySpends: (isOn: boolean) => void;
  applyVorplaBalance: boolean;
  setApplyVorplaBalance: (isOn: boolean) => void;
};

/** What the shopper can use to pay less. */
export function PromoAndSpendsView({
  figures,
  credits,
  applySpends,
  setApplySpends,
  applyVorplaBalance,
  setApplyVorplaBalance,
}: Props) {
  const { potentialPromoAvailable, hasSpendsFromPromo, appliedCode } = useCheckoutState();
  // While a promo's spends are applied, the row is shown only if its code is known, because
  // removing the promo needs that code. Without `potentialPromoAvailable` the row is hidden in
  // either case.
  const hasPromo = potentialPromoAvailable && (!hasSpendsFromPromo || !!appliedCode);
  const { vorplaSpends, merchantSpecificSpends } = figures.buckets;
  // Until the credits are known, neither spends nor balance appear, so no switch is offered on
  // unfinished figures. The promo row does not wait for them.
  const hasSpends = credits.areKnown && (!!vorplaSpends || merchantSpecificSpends.length > 0);
  const hasBalance = credits.areKnown && figures.usableBalance > 0;
  // A rule is drawn only between two rows that are both present. With a promo and a balance but no
  // spends, the second condition draws the single line needed.
  return (
    <>
      {(hasPromo || hasSpends || hasBalance) && (
        <Card contentStyle={styles.card}>
          {hasPromo && <VorplaPromoCode />}
          {hasPromo && hasSpends && <Rule />}
          {hasSpends && <VorplaSpends figures={figures} isOn={applySpends} onChange={setApplySpends} />}
          {(hasPromo || hasSpends) && hasBalance && <Rule />}
          {hasBalance && (
            <VorplaBalance figures={figures} isOn={applyVorplaBalance} onChange={setApplyVorplaBalance} />
          )}
        </Card>
      )}
      {credits.hasFailed && <RetryNote text={i18n.t('checkout.noCredits')} onRetry={credits.retry} />}
    </>
  );
}

/**
 * The radius is half of the logo's width and height, which makes it a circle.
 */
const styles = StyleSheet.create({
  card: { gap: Spacing.EIGTH },
  logo: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.backgrounds.white,
  },
});
