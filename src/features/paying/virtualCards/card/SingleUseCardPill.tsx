/*
 * Shows the value of a single-use card in one of two pills, or nothing. The white pill needs the
 * in-store feature and `cardInfo`, and takes its amount from there; otherwise a grey pill appears
 * if the caller asked for one, with the caller's own value. The store for the logo is looked up in
 * the app's state, so a directory that loads later still brings the logo in.
 */
import { StyleSheet, View } from 'react-native';
import { useInstoreVCFeatureEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { findMarketplaceStore } from '@/features/stores/products/model/findMarketplaceStore';
import { selectShopStores } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { StoreLogo } from '@/features/stores/storeDirectory/tiles/StoreLogo';
import type { VirtualCardPurchaseRequest } from '../model/types';
import { VorplaVirtualCardImage } from './VorplaVirtualCardImage';

type Props = {
  cardInfo?: VirtualCardPurchaseRequest;
  /**
   * True puts words beside the amount in the white pill, false puts a logo there.
   */
  isAnyUsageType: boolean;
  /** Taken at the till of any store. */
  isInstoreSingleUseCard?: boolean;
  /** Where the in-store feature is off or `cardInfo` is missing, a grey pill takes the place of the white one. */
  hasGreyPill?: boolean;
  /**
   * Read by the grey pill alone. Undefined shows the general label, while 0 is shown as an amount.
   */
  valueInCents?: number;
};

/**
 * Equals the size of the round logo in `VorplaVirtualCardImage`, so the pill keeps its height when
 * a store's logo replaces it.
 */
const LOGO = 32;

/**
 * A missing amount is written as zero, not left out.
 */
const money = (cents: number | undefined) => i18n.formatCents(cents ?? 0);

/** What is left on a single-use card. */
export function SingleUseCardPill({
  cardInfo,
  isAnyUsageType,
  isInstoreSingleUseCard = false,
  hasGreyPill = false,
  valueInCents,
}: Props) {
  const isInStoreOn = useInstoreVCFeatureEnabled();
  // Any missing link in this chain gives undefined, and then no store is looked up.
  const storeUuid = cardInfo?.purchase_request.merchant_association?.display_merchant_uuid;
  // An in-store card skips the lookup and so falls back to the round logo. The hook stands above
  // the returns because hooks must run in the same order on every render.
  const store = useAppSelector((state) =>
    storeUuid && !isInstoreSingleUseCard ? findMarketplaceStore(storeUuid, selectShopStores(state)) : null,
  );
  if (isInStoreOn && cardInfo) {
    const amount = money(cardInfo.purchase_request.available_amount_in_cents);
    return (
      <View style={[styles.pill, styles.white]}>
        <VorplaTextV2 dynamicType="Caption1" allowFontScaling={false} style={styles.text}>
          {isAnyUsageType ? `${amount} ${i18n.t('singleUseCard')}` : amount}
        </VorplaTextV2>
        {!isAnyUsageType &&
          (store ? <StoreLogo store={store} size={LOGO} /> : <VorplaVirtualCardImage isSingleUseCardLogo />)}
      </View>
    );
  }
  if (!hasGreyPill) return null;
  return (
    <View style={[styles.pill, styles.grey]}>
      <VorplaTextV2 dynamicType="Caption2" allowFontScaling={false}>
        {valueInCents === undefined ? i18n.t('singleUseCard') : money(valueInCents)}
      </VorplaTextV2>
    </View>
  );
}

/**
 * `flexShrink` lets a long text give way, so that it doesn't push the logo out of the pill.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.FOUR,
    minHeight: 24,
    paddingHorizontal: Spacing.EIGTH,
    borderRadius: 16,
  },
  text: { flexShrink: 1 },
  white: { backgroundColor: ColorsV2.white100 },
  grey: { backgroundColor: ColorsV2.blackTransparent10 },
});
