/*
 * Shows one of three bodies in a sheet: the code being tried, the saving, or word that nothing was
 * saved. Which one follows from the trial state in the props, with a running trial coming before
 * any best code found so far. Once the trial has ended the sheet closes itself after a while,
 * unless the shopper does so first. Visibility belongs to the parent, so closing here only means
 * calling onCloseModal.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { ProgressBar } from '@/components/layout/ProgressBar';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CouponBeingTried, CouponPicture } from './CouponPictures';
import type { CouponTrialState } from '../model/couponTypes';

const RESULT_STAYS_MS = 5000;

type Props = Pick<CouponTrialState, 'isTryingCoupons' | 'currentCoupon' | 'currentPrice' | 'bestCoupon'> & {
  isVisible: boolean;
  /** In the order in which they are tried. */
  couponCodes: string[];
  onCloseModal: () => void;
};

/** A coupon trial while it runs, and what it has saved. */
export function CouponProgressBottomSheet(props: Props) {
  const { isVisible, isTryingCoupons, currentCoupon, currentPrice, bestCoupon, couponCodes, onCloseModal } =
    props;
  // Counted from 1. Before the first code currentCoupon is empty, indexOf gives -1 and the place
  // is 0; the second of four codes gives place 2 and a bar filled to 0.5.
  const place = couponCodes.indexOf(currentCoupon) + 1;

  // Lets the timer call the newest onCloseModal without listing it as a dependency. As a
  // dependency, a callback made anew on each render would restart the five seconds every time.
  const close = useEffectEvent(onCloseModal);
  useEffect(() => {
    // The countdown runs only while a result is showing. Hiding the sheet or starting another
    // trial runs the cleanup, so an old timer can't close a later trial.
    if (!isVisible || isTryingCoupons) return undefined;
    const timer = setTimeout(() => close(), RESULT_STAYS_MS);
    return () => clearTimeout(timer);
  }, [isVisible, isTryingCoupons]);

  // Used for the close button alone; the sheet's onClose, the continue button and the timer close
  // without this event. It is sent before onCloseModal, with the number of codes and the place
  // reached, such as 5 and 2.
  const cancel = () => {
    if (couponCodes.length > 0)
      GAEventCatalog.AutoFillWebView.Coupons.CouponAutofillCancelled(couponCodes.length, place);
    onCloseModal();
  };
  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t('webView.coupons.applyAvailableCoupons')}
      isTitleHidden
      onClose={onCloseModal}
      onCloseButtonPress={cancel}
      foot={
        isTryingCoupons ? null : (
          <PageButton title={i18n.t('webView.coupons.continue')} onPress={onCloseModal} />
        )
      }
      testID="coupon-progress"
    >
      {isTryingCoupons ? (
        <Trying code={currentCoupon} share={place / couponCodes.length} />
      ) : bestCoupon ? (
        <Saved {...bestCoupon} />
      ) : (
        <NothingSaved isCertain={!Number.isNaN(currentPrice)} />
      )}
    </Sheet>
  );
}

const Title = ({ text }: { text: string }) => (
  <VorplaTextV2 dynamicType="Title3" fontWeight="bold" style={styles.centered} accessibilityRole="header">
    {text}
  </VorplaTextV2>
);

function Code({ label, code }: { label: string; code: string }) {
  return (
    <VorplaTextV2 dynamicType="Body" style={styles.centered}>
      {`${label} `}
      <VorplaTextV2 dynamicType="Body" fontWeight="bold" color="success">
        {code}
      </VorplaTextV2>
    </VorplaTextV2>
  );
}

/**
 * An empty code means that the trial hasn't come to its first one yet, so the title speaks of
 * looking and the bar is left out.
 */
function Trying({ code, share }: { code: string; share: number }) {
  const { colors } = useAppTheme();
  const title = i18n.t(code ? 'webView.coupons.tryingCoupons' : 'webView.coupons.lookingForCoupons');
  return (
    <View style={styles.body} aria-live="polite">
      <CouponBeingTried width={150} />
      <Title text={title} />
      {code ? (
        <>
          <Code label={i18n.t('webView.coupons.current')} code={code} />
          <ProgressBar
            fill={share}
            fillColor={colors.action}
            backgroundColor={colors.dividerV2}
            accessibilityLabel={title}
          />
        </>
      ) : null}
    </View>
  );
}

/**
 * Savings come as a decimal amount and are formatted from whole cents. The rounding is needed
 * because 19.99 * 100 gives 1998.9999999999998, which becomes 1999; a savings that is NaN is shown
 * as 0.
 */
function Saved({ code, savings }: { code: string; savings: number }) {
  return (
    <View style={styles.body} aria-live="polite">
      <SuccessIcon isAnimated />
      <Title
        text={i18n.t('webView.coupons.youSaved', {
          amount: i18n.formatCents(Math.round((savings || 0) * 100)),
        })}
      />
      <Code label={i18n.t('webView.coupons.codeApplied')} code={code} />
    </View>
  );
}

/** A page without a total, or one that was lost on the way, says nothing about the codes. */
function NothingSaved({ isCertain }: { isCertain: boolean }) {
  // The caller passes isCertain as false when the last total read was NaN. Only with a total may
  // the sheet claim that the price is already the best.
  return (
    <View style={styles.body} aria-live="polite">
      <CouponPicture width={150} />
      <Title text={i18n.t(isCertain ? 'webView.coupons.youveGotTheBestPrice' : 'webView.coupons.notTried')} />
      {isCertain && (
        <VorplaTextV2 dynamicType="Body" color="info" style={styles.centered}>
          {i18n.t('webView.coupons.youveGotTheBestPriceSubtext')}
        </VorplaTextV2>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  centered: { textAlign: 'center' },
  body: { alignItems: 'center', gap: Spacing.EIGTH },
});
