/*
 * Fetches the loan documents for the chosen plan, picking the plan's id and the document types by
 * lender, and boils the outcome down to two flags for the page.
 */
import { useQuery } from '@tanstack/react-query';
import { fetchDisclosures } from '../model/checkoutApi';
import { BreadDocumentsType, Lenders, VorplaDocumentsType } from '../model/checkoutConstants';
import { useCheckoutSession, useCheckoutState } from '../flow/checkoutSession';
import type { LoanDocuments } from '../model/types';

/**
 * 30 × 60 × 1000 = 1,800,000 ms, or half an hour.
 */
const FRESH_FOR = 30 * 60 * 1000;

/** The lender's documents for the chosen plan. Without them there is nothing to agree to. */
export function useTilaDocuments() {
  const { uuid: checkoutUUID } = useCheckoutSession();
  const term = useCheckoutState().selectedLoanTerm;
  const lender = term?.underwriting_institution.toLowerCase() ?? '';
  const isPartner = lender === Lenders.Bread;
  // The partner knows the plan by its external id. Without an id the query answers with an empty
  // object and sends nothing.
  const externalID = (isPartner ? term?.external_id : term?.uuid) ?? '';
  const types = Object.values(isPartner ? BreadDocumentsType : VorplaDocumentsType);

  const {
    data: documents,
    isFetching,
    refetch,
  } = useQuery({
    queryKey: ['termsAndDisclosures', checkoutUUID, lender, externalID],
    queryFn: async (): Promise<LoanDocuments> =>
      externalID ? fetchDisclosures({ checkoutUUID, lender, externalID, types }) : {},
    enabled: !!term,
    staleTime: FRESH_FOR,
  });
  const hasDocuments = Object.keys(documents ?? {}).length > 0;
  // An empty answer counts as a failure too. During a retry `isFetching` is true, so the flag
  // drops.
  return { documents, hasDocuments, hasFailed: !!term && !hasDocuments && !isFetching, refetch };
}
