/*
 * Shows one of several sheets about the shopper's cards for a store, as chosen by `sheet` and
 * `isOpen`, which the parent owns. A press inside a sheet asks the parent through `onShow` for the
 * next one, and closing only turns `isOpen` off. The path starts at the list and forks by card
 * mode: single-use cards are looked up by token, while the lasting card has its own modal and
 * passes amounts on to a plan or a cancellation.
 */
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { selectSingleUseCards } from '@/features/paying/virtualCards/model/inStoreSelectors';
import {
  deletePurchaseRequestRequest,
  resetDeletePurchaseRequest,
} from '@/features/paying/virtualCards/model/inStoreSlice';
import type { PurchaseRequest } from '@/features/paying/virtualCards/model/types';
import { getEstimatedPaymentPlanValues } from '@/features/paying/virtualCards/model/virtualCardHelpers';
import { SingleUseCardSheet } from '@/features/paying/virtualCards/singleUse/SingleUseCardSheet';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { PayWithMucModal } from './PayWithMucModal';
import { helpAction } from '../amountEntry/helpAction';
import { findCard } from '../model/useNewCard';
import { CancelAmountSliceUpModal } from '../approvedAmounts/CancelAmountSliceUpModal';
import { EstimatedPaymentPlanBottomSheetModal } from '../approvedAmounts/EstimatedPaymentPlanBottomSheetModal';
import { MultiUseCardLearnMoreView, SingleUseCardLearnMoreView } from '../explainers/CardLearnMoreViews';
import { PayWithVirtualCardView } from './PayWithVirtualCardView';

/**
 * `show` decides what else is present: the single-use sheets carry the card's issuer token, the
 * amount sheets the whole request. Narrowing on `show`, or on `'token' in sheet`, is what makes
 * those fields accessible.
 */
export type CardSheet =
  | { show: 'list' | 'help' | 'lastingCard' }
  | { show: 'singleUseCard' | 'cancelCard'; token: string }
  | { show: 'amountPlan' | 'cancelAmount'; amount: PurchaseRequest };

type Props = {
  /** A closed sheet keeps what it shows while it slides away. */
  sheet: CardSheet;
  isOpen: boolean;
  /**
   * Expected to set the sheet and also open it, as nothing here turns `isOpen` on.
   */
  onShow: (sheet: CardSheet) => void;
  setIsOpen: (isOpen: boolean) => void;
  storeName: string;
  /**
   * Decides which explainer is used, how events are labelled and whether details and cancellation
   * go by token or by amount.
   */
  isSingleUse: boolean;
  amounts: PurchaseRequest[];
  onAddCardToStore: () => void;
  /**
   * Told which card's sheet the press came from; the list's button uses `onAddCardToStore`
   * instead.
   */
  onShop: (page: 'SUCManagement' | 'MUCManagement') => void;
};

/** The shopper's cards for a store: their list, and what it leads to. */
export function StoreCardSheets({
  sheet,
  isOpen,
  onShow,
  setIsOpen,
  storeName,
  isSingleUse,
  amounts,
  onAddCardToStore,
  onShop,
}: Props) {
  const dispatch = useAppDispatch();
  const { currentTab, currentPage } = useCurrentTabAndPage();
  // Looked up in the store on each state change, so the sheet follows the current card. Sheets
  // without a token look up undefined, and the single-use sheet below is rendered only if a card
  // is found.
  const card = useAppSelector((state) =>
    findCard(selectSingleUseCards(state), 'token' in sheet ? sheet.token : undefined),
  );
  const events = GAEventCatalog.AppToApp;
  // Positional arguments for the events, so the order has to stay.
  const place = [currentTab, currentPage, isSingleUse ? 'single_use_card' : 'multi_use_card'] as const;
  // Both conditions are needed: after closing, `sheet.show` still names the last sheet.
  const shows = (name: CardSheet['show']) => isOpen && sheet.show === name;
  const close = () => setIsOpen(false);
  const backToList = () => onShow({ show: 'list' });
  // Closing or continuing from an amount's plan leads back to the lasting card instead of closing
  // everything.
  const backToCard = () => onShow({ show: 'lastingCard' });
  const LearnMore = isSingleUse ? SingleUseCardLearnMoreView : MultiUseCardLearnMoreView;
  const addToStore = i18n.t('openStoreApp.appToApp.addCardOnStore', { storeName });

  const toggleHelp = () => {
    // The same button opens and leaves the help, but only the opening is logged.
    if (sheet.show === 'help') return backToList();
    events.HelpIconPress(...place);
    onShow({ show: 'help' });
  };
  // The lasting card needs no token, because its modal reads the card by itself.
  const showDetails = ({ issuer_token: token }: PurchaseRequest) => {
    events.ManageCardDetailsPress(...place);
    onShow(isSingleUse ? { show: 'singleUseCard', token } : { show: 'lastingCard' });
  };
  const askToCancel = (amount: PurchaseRequest) => {
    events.CancelCardConfirmationModalShown(...place);
    // Clears the state of an earlier deletion before the next confirmation opens, so the new
    // dialog doesn't start from an old outcome.
    dispatch(resetDeletePurchaseRequest());
    onShow(
      isSingleUse ? { show: 'cancelCard', token: amount.issuer_token } : { show: 'cancelAmount', amount },
    );
  };

  // List and help share one Sheet, so switching between them changes its content without closing
  // it. The amount dialogs are mounted by `sheet.show` and made visible by `isOpen`, which keeps
  // them mounted while they close. The key of the single-use sheet joins the card's uuid and
  // `show`, so going from details to cancel-only, or to another card, starts it with fresh state.
  return (
    <>
      <Sheet
        isVisible={shows('list') || shows('help')}
        title={i18n.t('openStoreApp.cards.title', { storeName })}
        actionLeft={helpAction(sheet.show !== 'help', toggleHelp)}
        onClose={close}
        fsClass="fs-mask"
        foot={
          sheet.show !== 'help' &&
          amounts.length > 0 && <PageButton title={addToStore} onPress={onAddCardToStore} />
        }
      >
        {sheet.show === 'help' ? (
          <LearnMore merchantName={storeName} onContinuePressed={backToList} />
        ) : (
          <PayWithVirtualCardView
            amounts={amounts}
            onManageCardDetailsPressed={showDetails}
            onCancelPress={askToCancel}
          />
        )}
      </Sheet>
      <PayWithMucModal
        isVisible={shows('lastingCard')}
        openAsFullScreen
        flow="open_store_app"
        onClose={close}
        onAmountPress={(amount) => onShow({ show: 'amountPlan', amount })}
        onCancelAmountPress={askToCancel}
        centerComponent={<PageButton title={addToStore} onPress={() => onShop('MUCManagement')} />}
      />
      {sheet.show === 'amountPlan' && (
        <EstimatedPaymentPlanBottomSheetModal
          isVisible={isOpen}
          openedFrom="openStoreApp"
          items={getEstimatedPaymentPlanValues(
            sheet.amount.available_amount_in_cents,
            sheet.amount.number_of_payments,
          )}
          onModalClose={backToCard}
          onContinueClick={backToCard}
        />
      )}
      {card && (
        <SingleUseCardSheet
          key={`${card.purchase_request.uuid} ${sheet.show}`}
          cardPR={card}
          isVisible={isOpen}
          setIsVisible={setIsOpen}
          flow="open_store_app"
          isCancelOnly={sheet.show === 'cancelCard'}
          onShopPress={() => onShop('SUCManagement')}
        />
      )}
      {sheet.show === 'cancelAmount' && (
        <CancelAmountSliceUpModal
          isVisible={isOpen}
          followsRequest
          openedFrom="openStoreApp"
          amountInCents={sheet.amount.available_amount_in_cents}
          onCancelThisAmountPress={() => {
            // Logs and sends the deletion by the request's uuid. It doesn't close the dialog,
            // which stays until `onCloseModal` is called.
            events.CancelCardConfirmPress(...place);
            dispatch(deletePurchaseRequestRequest(sheet.amount.uuid));
          }}
          onCloseModal={() => {
            events.CancelCardConfirmationModalClosed(...place);
            close();
          }}
        />
      )}
    </>
  );
}
