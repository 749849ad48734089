/*
 * Draws the details of a single promotion, whether it comes as a store's offer or as a product's
 * coupon. `StoreActiveOfferContent` brings both shapes down to one title, code, description and
 * end, and leaves out the parts that are empty. What can change on the screen is kept in its two
 * helpers: `PromoCode` remembers that the code was copied, and `Description` that the text was
 * unfolded.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { setString } from '@/platform/clipboard';
import { captureException } from '@/platform/crashReporting';
import { DateTimeLib } from '@/core/i18n/dateTime';
import { i18n } from '@/core/i18n/i18n';
import { truncateText } from '@/core/utils/general';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { LinkButton } from '@/components/buttons/LinkButton';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { Divider } from '@/components/modals/Divider';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { ProductCoupon } from '@/features/stores/products/model/productTypes';
import type { Store, StoreOffer } from '../model/types';
import {
  hasEnd,
  promotionId,
  STORE_OFFER_DESCRIPTION_TRUNCATION_LENGTH as SHORT_LENGTH,
} from './offerHelpers';

type Props = {
  /** With it the store's name and the offer's title stand on top. */
  store?: Store;
  /**
   * Goes before `productCoupon` when both are given.
   */
  activeOffer?: StoreOffer;
  productCoupon?: ProductCoupon;
  hasDivider?: boolean;
  /**
   * Called once the code is on the clipboard, not at the press.
   */
  onCopiedPromo?: () => void;
  currentPage?: string;
};

function PromoCode({
  code,
  onPress,
  onCopied,
}: {
  code: string;
  onPress: () => void;
  onCopied?: () => void;
}) {
  const [isCopied, setCopied] = useState(false);
  // The press is logged at once, even if the clipboard then refuses. The tick and `onCopied` wait
  // for the clipboard's success, and a refusal is reported and leaves the button as it was. Once
  // set, the tick stays for as long as the code is on the screen.
  const copy = () => {
    onPress();
    setString(code).then(() => {
      setCopied(true);
      onCopied?.();
    }, captureException);
  };
  return (
    <View style={[styles.row, styles.code]}>
      <View style={styles.fill}>
        <VorplaTextV2 dynamicType="Caption1" color="info">
          {i18n.t('offerContent.promoCode')}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" fontWeight="bold" color="primary" selectable>
          {code}
        </VorplaTextV2>
      </View>
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.OUTLINED_DARKPURPLE}
        buttonSize="small"
        title={i18n.t(isCopied ? 'copied' : 'copy')}
        leftIcon={isCopied ? 'check' : 'content-copy'}
        leftIconSize={12}
        hitSlop={8}
        onPress={copy}
      />
    </View>
  );
}

/**
 * Unfolding goes one way: the link disappears with the cut, and the whole text stays until the
 * component is drawn afresh.
 */
function Description({ text }: { text: string }) {
  const [isWhole, setWhole] = useState(false);
  // A text of exactly the limit is shown whole. A longer one is cut by length, which may split a
  // word, so the expression drops the last gap and what follows it: an ending of "on all sho"
  // becomes "on all…". A cut text without any gap keeps all its characters.
  const isCut = !isWhole && text.length > SHORT_LENGTH;
  return (
    <View>
      <VorplaTextV2 dynamicType="Subhead" color="info">
        {isCut ? `${truncateText({ text, truncateNumber: SHORT_LENGTH }).replace(/\s+\S*$/, '')}…` : text}
      </VorplaTextV2>
      {isCut && <LinkButton title={i18n.t('offerContent.readMore')} onPress={() => setWhole(true)} />}
    </View>
  );
}

/** One promotion: its code, where it counts, and until when. */
export function StoreActiveOfferContent({
  store,
  activeOffer,
  productCoupon,
  currentPage = '',
  ...props
}: Props) {
  const promotion = activeOffer ?? productCoupon;
  // Returning early is allowed because this component calls no hooks; the state lives in the
  // helpers.
  if (!promotion) return null;
  // A product's coupon is always entered at the store.
  const isOwn = !!activeOffer?.is_vorpla_promotion;
  // `||` rather than `??`, so an empty text in the offer gives way to the coupon's, here and for
  // the end date. If neither has one, that part isn't drawn.
  const description = activeOffer?.content || productCoupon?.description;
  const end = activeOffer?.ended_at || productCoupon?.end_date;
  // Inside `OfferList` no store is handed over, so the event then has no store id and the
  // promotion's own id has to tell it apart.
  const logCopy = () =>
    GAEventCatalog.StoreDirectory.OfferCopied({
      storeID: store?.id,
      offerUUID: promotionId(promotion),
      currentPage,
    });

  // Whose promotion it is decides the wording in two places, where to enter the code and where it
  // is valid, and the chip beside the store's name. The code's block depends on the code alone, so
  // a promotion without one still gets its validity line.
  return (
    <View style={styles.box}>
      {store && (
        <View>
          <View style={styles.row}>
            <VorplaTextV2 dynamicType="Headline" color="info" style={styles.fill}>
              {store.name}
            </VorplaTextV2>
            {isOwn && <Chip content="Vorpla Exclusive" chipType={CHIP_TYPE.CHIP_LABEL_PURPLE} />}
          </View>
          <VorplaTextV2 accessibilityRole="header" dynamicType="Title1" fontWeight="bold" color="primary">
            {promotion.title}
          </VorplaTextV2>
        </View>
      )}
      {promotion.promo_code ? (
        <>
          <PromoCode code={promotion.promo_code} onPress={logCopy} onCopied={props.onCopiedPromo} />
          <VorplaTextV2 dynamicType="Footnote" color="info">
            {i18n.t(isOwn ? 'offerContent.applyAtVorpla' : 'offerContent.applyAtStore')}
          </VorplaTextV2>
        </>
      ) : null}
      {props.hasDivider && <Divider />}
      <VorplaTextV2 dynamicType="Footnote" fontWeight="bold" color="info">
        {i18n.t(isOwn ? 'offerContent.validAtVorpla' : 'offerContent.validAtMerchant')}
      </VorplaTextV2>
      {description ? <Description text={description} /> : null}
      {hasEnd(end) && (
        <VorplaTextV2 dynamicType="Footnote" color="info">
          {i18n.t('offerContent.expire', { expireDate: DateTimeLib.parseZone(end).format('LL') })}
        </VorplaTextV2>
      )}
    </View>
  );
}

/**
 * `code` is laid over `row`, which gives it the direction and the gap; `fill` lets the text take
 * the width that the button leaves.
 */
const styles = StyleSheet.create({
  box: { gap: Spacing.EIGTH },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  fill: { flex: 1 },
  code: {
    paddingVertical: Spacing.EIGTH,
    paddingHorizontal: 12,
    borderRadius: 10,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: theme.colors.action,
    backgroundColor: theme.colors.actionLightBackground,
  },
});
