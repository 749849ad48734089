/*
 * Shows the Canadian credit terms and works out whether the shopper has agreed to them. With a
 * Canadian disclosure on the checkout there are three boxes, and all three must be ticked; without
 * one, a note says that pressing the button is the consent. Two effects talk to the outside: one
 * tells the server once that the disclosure was shown, the other passes the agreement to the store
 * and the parent whenever it changes.
 */
import { useState, useEffect, useEffectEvent } from 'react';
import { View, StyleSheet } from 'react-native';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Spacing } from '@/components/styles/spacing';
import { ConfigMap } from '@/core/config/configMap';
import { createDisclosureEventResponse, setAcceptOnComplete } from '../model/checkoutActions';
import { createDisclosureEvent } from '../model/checkoutApi';
import { DisclosureType } from '../model/checkoutConstants';
import { TermsLink, UserTerms } from '../form/TermsLink';
import { Note } from '../form/pieces';
import { useCheckoutSession, useCheckoutState } from '../flow/checkoutSession';
import { Consent, SubscriptionTerms, type TermsProps } from './Consent';

/**
 * Leaves out `checked` from its props, because the ticks below are what counts here and the parent
 * merely hears the outcome.
 */
export function CanadaTerms({ setChecked, buttonText, isSubscriptionSelected }: TermsProps) {
  const { dispatch } = useCheckoutSession();
  // Undefined where the checkout has no such disclosure, which switches the whole component to the
  // form without boxes.
  const disclosure = useCheckoutState().disclosures.find(
    (one) => one.disclosure_type === DisclosureType.TermsCanada,
  );
  // One place per box. The ticks start empty at each mount, so a shopper who comes back to a fresh
  // component ticks again.
  const [ticks, setTicks] = useState([false, false, false]);
  const { legalUrls } = ConfigMap.getCurrent();
  // With a disclosure, `[true, true, false]` gives false and three ticks give true. Without one
  // there is nothing to tick, so it is true from the start.
  const isAgreed = !disclosure || ticks.every(Boolean);

  // Where this fails, completing the order sends it again.
  const noteShown = useEffectEvent(() => {
    // Any status means that the server already knows of it, so neither a shown nor an accepted
    // disclosure is sent again.
    if (!disclosure || disclosure.disclosure_status) return;
    // The store learns of the status after the server has taken it. On an error it stays without
    // one, and the shopper isn't disturbed.
    createDisclosureEvent(disclosure, 'shown').then(
      () => dispatch(createDisclosureEventResponse(disclosure, 'shown')),
      (error: unknown) => GAEventCatalog.PurchaseRequestCheckout.Error(error),
    );
  });
  // The empty list ties this to the mount: it looks at the disclosure that is there at that time.
  useEffect(() => noteShown(), []);

  const report = useEffectEvent((value: boolean) => {
    // Leaves word in the store whether the disclosure is to be accepted on completing the order.
    // Unticking a box sends false and so takes it back.
    if (disclosure) dispatch(setAcceptOnComplete(disclosure, value));
    setChecked(value);
  });
  // Also runs on mount, which brings the parent's value in line with the empty ticks: false with a
  // disclosure, true without. If a disclosure turns up later, `isAgreed` falls to false and the
  // parent hears of it.
  useEffect(() => report(isAgreed), [isAgreed]);

  // Counts places from 0 but test IDs from 1, so `box(0)` is `agreements-checkbox-1`. The place
  // must stay below the length of `ticks`.
  const box = (place: number) => ({
    testID: `agreements-checkbox-${place + 1}`,
    value: ticks[place],
    // Builds on the latest ticks, not on those of this render, so two changes in quick succession
    // both survive.
    onChange: (value: boolean) => setTicks((before) => before.map((tick, i) => (i === place ? value : tick))),
  });

  return (
    <View style={styles.terms}>
      <Note>
        Cost of Credit: $0, Annual Percentage Rate: 0%, Annual Interest Rate: 0%. Your Order total is your
        total advance and your total payments.
      </Note>
      <Note>
        You are entitled to prepay the full outstanding balance that you owe Vorpla for Vorpla Services at any
        time without charge or penalty, and you are entitled to make partial payments without penalty. No
        default charges, optional products or services or security applies. Information regarding Reschedule
        Fee ($5) and Reactivation Fee ($10) (not applicable in Quebec), and additional information regarding
        the terms and conditions that apply can be found in the <UserTerms />. A copy of these Information
        Disclosures and other disclosures will be provided to you when you complete your Order.
      </Note>
      {disclosure ? (
        <>
          <Consent {...box(0)}>
            By selecting the checkbox, I have read and consent to the <UserTerms /> and authorize Vorpla to
            charge my payment methods on file.
          </Consent>
          <Consent {...box(1)}>
            By selecting the checkbox, I have read and consent to the{' '}
            <TermsLink event="privacy_policy_link" url={legalUrls.privacyUrl}>
              Privacy Policy
            </TermsLink>
          </Consent>
          <Consent {...box(2)}>
            By selecting the checkbox, I have read the{' '}
            <TermsLink event="electronic_delivery_link" url={legalUrls.electronicDeliveryUrl}>
              Electronic Communication Consent Agreement
            </TermsLink>{' '}
            and consent to receive electronic communication.
          </Consent>
        </>
      ) : (
        <Note>
          By selecting &quot;{buttonText}&quot; below, you (i) agree to the <UserTerms />
          {isSubscriptionSelected && (
            <>
              {' '}
              and the <SubscriptionTerms>Vorpla Premium Subscription Terms</SubscriptionTerms>
            </>
          )}
          ; (ii) agree to accept a copy of the required disclosures, including the Payment Schedule and User
          Agreement in electronic form, and (iii) authorize Vorpla to charge your designated payment method on
          file in the repayment amounts and on the repayment dates listed above.
        </Note>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ terms: { gap: Spacing.SIXTEEN } });
