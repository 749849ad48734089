/*
 * Shows the legal terms above the order button, in one of two forms: a single checkbox for United
 * States shoppers, or `CanadaTerms`. `Agreements` first waits for the lender's documents, offering
 * a retry if they can't be had, so that nobody agrees to a text that isn't there. Both forms
 * report through `setChecked`, but the state of the United States box lives in the parent, while
 * the Canadian ticks live in their own component.
 */
import { View } from 'react-native';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { RetryNote } from '@/components/messages/RetryNote';
import { Skeleton, Bone } from '@/components/page/Skeleton';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { Note } from '../form/pieces';
import { useLateSaverFee } from '../accounts/useCheckoutAccounts';
import { ProductCode, Namespace, DisclosureType } from '../model/checkoutConstants';
import { TermsLink, UserTerms } from '../form/TermsLink';
import { useIsCanadaShopper } from '../form/useIsCanadaShopper';
import { useCheckoutState } from '../flow/checkoutSession';
import { CanadaTerms } from './CanadaTerms';
import { Consent, SubscriptionTerms, type TermsProps } from './Consent';
import type { useTilaDocuments } from './useTilaDocuments';

/**
 * Takes turns with `CREDIT_CHECK` as the last sentence of the United States terms: this one
 * without a subscription, the other with it.
 */
const AUTHORISATION =
  'I authorize Vorpla to charge my payment methods on file in the repayment amounts and on the dates listed above.';
const CREDIT_CHECK =
  'Vorpla and WebBank may do a soft credit check to assess eligibility. This will not affect your credit score.';

function UnitedStatesTerms({
  checked,
  setChecked,
  buttonText,
  isSubscriptionSelected,
  tilaUrl,
}: TermsProps & { tilaUrl?: string }) {
  const { checkout, selectedLoanTerm, disclosures } = useCheckoutState();
  const { legalUrls, urls } = ConfigMap.getCurrent();
  // Fees are mentioned to shoppers with a late saver fee unless they pay in full. With no plan
  // chosen the code is undefined, which differs from pay in full, so the mention stays.
  const mayCostFees = !!useLateSaverFee() && selectedLoanTerm?.code !== ProductCode.VorplaPayInFull;
  // A disclosure that was merely shown still counts as open; the link goes away once its status is
  // `accepted`.
  const opensAccount = disclosures.some(
    (one) => one.disclosure_type === DisclosureType.AccountOpening && one.disclosure_status !== 'accepted',
  );

  // Reports the press to analytics as `agreements_checkbox_checked` or
  // `agreements_checkbox_unchecked`, then hands the value to the parent, which has to pass it back
  // as `checked` for the box to change.
  function change(value: boolean) {
    GAEventCatalog.PurchaseRequestCheckout.ButtonClick(
      `agreements_checkbox_${value ? 'checked' : 'unchecked'}`,
    );
    setChecked(value);
  }

  // The sentence is put together from optional parts, and the `{' '}` pieces keep the spaces that
  // JSX drops at line ends. Without a document address the lending link opens the website instead.
  return (
    <Consent testID="agreements-checkbox" value={checked} onChange={change}>
      By selecting {buttonText}, I acknowledge that I have read and agree to the{' '}
      {opensAccount && (
        <>
          <TermsLink
            event="opening_account_disclosure_link"
            url={legalUrls.openingAccountDisclosureUrl}
            opens="tab"
          >
            Opening Account Disclosure
          </TermsLink>
          , the{' '}
        </>
      )}
      <TermsLink event="tila_link" url={tilaUrl || urls.website} opens="outside">
        Truth in Lending Disclosure and Loan Agreement
      </TermsLink>
      {checkout?.namespace === Namespace.OnDemand && (
        <>
          ,{' '}
          <TermsLink event="on_demand_terms_link" url={legalUrls.onDemandTermsUrl}>
            On-Demand Terms
          </TermsLink>
        </>
      )}{' '}
      and the <UserTerms />
      {isSubscriptionSelected && (
        <>
          , and <SubscriptionTerms>Subscription Terms</SubscriptionTerms> (as applicable)
        </>
      )}
      .{' '}
      {isSubscriptionSelected
        ? CREDIT_CHECK
        : AUTHORISATION + (mayCostFees ? ' Failed Payment and Late Fees may apply.' : '')}
    </Consent>
  );
}

/** What the shopper accepts by completing the order. */
export function Agreements({ tila, ...terms }: TermsProps & { tila: ReturnType<typeof useTilaDocuments> }) {
  const isCanadaShopper = useIsCanadaShopper();
  // Has to come before the loader: a failed load has no documents either, and would otherwise show
  // the skeleton with no way to retry.
  if (tila.hasFailed)
    return <RetryNote text={i18n.t('checkout.noDocuments')} onRetry={() => void tila.refetch()} />;
  // Covers a running request and also the time before a plan is chosen, when the query is switched
  // off.
  if (!tila.hasDocuments) {
    return (
      <View testID="agreements-loader">
        <Skeleton>
          <Bone height={11} />
          <Bone height={11} />
          <Bone height={11} />
        </Skeleton>
      </View>
    );
  }
  // The terms exist in English alone, so other locales get a note first: `en-CA` passes the prefix
  // test without one, `fr-CA` shows it. Canadian shoppers waited for the documents too, though
  // `CanadaTerms` isn't given their address.
  return (
    <>
      {!i18n.locale.startsWith('en') && <Note color="default">{i18n.t('checkout.termsInEnglish')}</Note>}
      {isCanadaShopper ? (
        <CanadaTerms {...terms} />
      ) : (
        <UnitedStatesTerms {...terms} tilaUrl={tila.documents?.tila?.url} />
      )}
    </>
  );
}
