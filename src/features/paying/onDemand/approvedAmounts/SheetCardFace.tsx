/*
 * Shows the lasting card inside a sheet and works out the texts for its face. `cardFaceOf` turns a
 * fetched list into props that fit `SheetCardFace`, which draws nothing until the cards and the
 * programme are known.
 */
import type { ComponentProps } from 'react';
import type { CardEntry } from '@/features/paying/inStore/model/types';
import { formatCardNumber, formatExpirationDate } from '@/features/paying/inStore/model/virtualCardHelpers';
import { VorplaVirtualCard } from '@/features/paying/inStore/card/VorplaVirtualCard';

export type SheetCardProps = Partial<
  Pick<
    ComponentProps<typeof VorplaVirtualCard>,
    | 'cardNumber'
    | 'securityCode'
    | 'validThru'
    | 'isLoading'
    | 'programToken'
    | 'vcToken'
    | 'payInFullCardDimensions'
    | 'isVirtualCardLocked'
    | 'isVirtualCardReported'
    | 'issuingBank'
    | 'onCopiedCardNumber'
    | 'onCopiedSecurityCode'
    | 'onCopiedValidThrough'
  >
> & { cards?: CardEntry[] | null; showVirtualCard?: boolean };

/** The lasting card in a sheet, once it is known. */
export function SheetCardFace({
  cards,
  showVirtualCard,
  programToken,
  vcToken = '',
  ...card
}: SheetCardProps) {
  // An empty list passes this check, as only null and undefined count as unknown. A missing
  // `vcToken` doesn't stop the card either and goes on as ''.
  if (!showVirtualCard || !cards || !programToken) return null;
  return <VorplaVirtualCard {...card} programToken={programToken} vcToken={vcToken} />;
}

/** What a card's face shows of the shopper's first card. */
export function cardFaceOf(cards: CardEntry[] | null | undefined) {
  const card = cards?.[0]?.virtual_card;
  const holder = card?.card_holder_data;
  // Without a card or its holder's data, number, code and date are all empty strings and never
  // undefined. The bank is read separately and may be there without them.
  return {
    cardNumber: holder ? formatCardNumber(holder.pan) : '',
    securityCode: holder?.cvv ?? '',
    validThru: holder ? formatExpirationDate(holder.expiration_date) : '',
    issuingBank: card?.issuer_details?.issuing_bank ?? '',
  };
}
