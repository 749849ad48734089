/*
 * Decides which of two coupon sheets is up, the offer or the progress, from the state of the
 * autofill hook. Accepting the offer starts a trial, whose state then opens the progress sheet.
 * The only state kept here is whether the offer has been answered, and it lasts as long as this
 * component stays mounted.
 */
import { useState } from 'react';
import { CouponNotificationBottomSheet } from './CouponNotificationBottomSheet';
import { CouponProgressBottomSheet } from './CouponProgressBottomSheet';
import type { CouponAutofill } from './useCouponAutofill';

/** Offers the store's codes on its checkout page, once a visit, and shows how trying them goes. */
export function CouponSheets({ coupons }: { coupons: CouponAutofill }) {
  const { couponsAvailable, couponCodes, couponState, tryAllCoupons, cancelCouponAutofill } = coupons;
  const [isAnswered, setAnswered] = useState(false);
  const { showCouponDialog, isTryingCoupons, currentCoupon, currentPrice, bestCoupon } = couponState;
  // They may have been tried from elsewhere.
  const isOffered = couponsAvailable && !isAnswered && !showCouponDialog && !currentCoupon;
  return (
    <>
      {isOffered ? (
        <CouponNotificationBottomSheet
          couponCount={couponCodes.length}
          onApplyCoupons={() => {
            // Set first because the trial opens its dialog only after an asynchronous check of the
            // page; until then the offer would stay up and could be pressed again.
            setAnswered(true);
            tryAllCoupons();
          }}
          onClose={() => setAnswered(true)}
        />
      ) : null}
      <CouponProgressBottomSheet
        isVisible={showCouponDialog}
        isTryingCoupons={isTryingCoupons}
        currentCoupon={currentCoupon}
        currentPrice={currentPrice}
        bestCoupon={bestCoupon}
        couponCodes={couponCodes}
        onCloseModal={cancelCouponAutofill}
      />
    </>
  );
}
