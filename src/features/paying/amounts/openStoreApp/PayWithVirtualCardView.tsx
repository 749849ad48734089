/*
 * Lists the amounts that can be spent at a store under a line of text, and leaves every press to
 * its caller.
 */
import { i18n } from '@/core/i18n/i18n';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { PurchaseRequest } from '@/features/paying/virtualCards/model/types';
import { PreApprovedAmountItem } from '../approvedAmounts/PreApprovedAmountItem';

type Props = {
  /** What can be spent at the store: one amount a single-use card, or the amounts of the lasting one. */
  amounts: PurchaseRequest[];
  /**
   * Both handlers get the whole amount, so the caller can take the token or the uuid from it as
   * its kind of card requires.
   */
  onManageCardDetailsPressed: (amount: PurchaseRequest) => void;
  onCancelPress: (amount: PurchaseRequest) => void;
};

export function PayWithVirtualCardView({ amounts, onManageCardDetailsPressed, onCancelPress }: Props) {
  // An empty list switches the text to its "none" version and leaves no items below it.
  return (
    <>
      <VorplaTextV2 dynamicType="Body" color="info">
        {i18n.t(amounts.length ? 'openStoreApp.cards.text' : 'openStoreApp.cards.none')}
      </VorplaTextV2>
      {amounts.map((amount) => (
        <PreApprovedAmountItem
          key={amount.uuid}
          item={amount}
          onItemPress={onManageCardDetailsPressed}
          onCancelPress={onCancelPress}
        />
      ))}
    </>
  );
}
