import { captureException } from '@/platform/crashReporting';
import { PURCHASE_REQUEST_SUCCESS } from '@/features/paying/virtualCards/model/virtualCardHelpers';

export type PageRecord = { hasJoinedPlan: boolean; card?: { token: string; isMultiUse: boolean } };

function parse(text: string): Record<string, unknown> {
  try {
    return { ...JSON.parse(text) };
  } catch {
    // Not the parser's own error: it quotes the text, which may hold a card's token.
    captureException(new Error('The checkout page sent an unreadable message'));
    return {};
  }
}

/** What a JSON message of the checkout page tells. One message may tell both things. */
export function readPageRecord(text: string): PageRecord {
  const { productName, status, event, cardToken, cardType } = parse(text);
  const hasCard = event === PURCHASE_REQUEST_SUCCESS && typeof cardToken === 'string' && cardToken !== '';
  return {
    hasJoinedPlan: productName !== undefined && status === 'success',
    card: hasCard ? { token: cardToken, isMultiUse: cardType === 'multi-use' } : undefined,
  };
}
