/*
 * Puts together what a shopper needs to use one single-use card: the amount left, a countdown, the
 * copyable card data and a wallet button. It starts from the purchase request it is given and
 * prefers the details in the store, kept under the card's token, once they arrive. Those details
 * decide which of four things fills the middle: a placeholder, a warning, the data or a retry.
 * Copying and adding to a wallet are logged here, but the adding itself is left to the owner.
 */
import { View } from 'react-native';
import { pushToWalletEmitter } from '@/platform/wallet';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Alert } from '@/components/messages/Alert';
import { RetryNote } from '@/components/messages/RetryNote';
import { LeadingFact } from '@/components/page/LeadingFact';
import { Bone, Skeleton } from '@/components/page/Skeleton';
import { Column } from '@/components/layout/Column';
import { InfoNote } from '@/components/messages/InfoNote';
import { CenteredText } from '@/components/text/CenteredText';
import { useCardLegalText } from '@/features/paying/cardTab/model/useCardLegalText';
import {
  type CardInfoType,
  countDownTimeLeft,
  type ManageCardFlow,
} from '@/features/paying/cardTab/model/manageCardHelpers';
import { useFetchCardDetails } from '../model/useFetchCardDetails';
import { useWalletCardState } from '../model/useWalletCardState';
import { getCardDetailsRequest } from '../model/inStoreSlice';
import type { CardEntry, VirtualCardPurchaseRequest } from '../model/types';
import { AddToWalletButton } from '../card/AddToWalletButton';
import { useCardPlacement } from '../model/useCardPlacement';
import { CardInformation } from './CardInformation';
import { CountdownTimer } from './CountdownTimer';

export type ManageCardDetailViewProps = {
  cardPR: VirtualCardPurchaseRequest;
  /** False when the owner has loaded the card's number already. */
  fetchCardDetails?: boolean;
  flow: ManageCardFlow;
  addToApplePay: (card: CardEntry) => void;
  addToGooglePay: () => void;
};

/**
 * Partial, because the type may have more members than the three fields shown here.
 */
const copyItems: Partial<Record<CardInfoType, string>> = {
  cardNumber: 'copy_card_number_button',
  exp: 'copy_expiration_button',
  cvv: 'copy_cvv_button',
};

/** One single-use card: what is on it, its data to copy, and how long it lasts. */
export function ManageCardDetailView({
  cardPR,
  fetchCardDetails = true,
  flow,
  ...wallet
}: ManageCardDetailViewProps) {
  const dispatch = useAppDispatch();
  // The token ties everything together: it finds the details and their status, repeats the request
  // and keys the countdown.
  const { issuer_token: token, available_amount_in_cents: cents, expires_at } = cardPR.purchase_request;
  useFetchCardDetails(cardPR, fetchCardDetails, fetchCardDetails);
  const details = useAppSelector((state) => state.inStoreSlice.allCardDetails[token]);
  const hasFailed = useAppSelector((state) => state.inStoreSlice.getCardDetailsStatus[token] === 'failure');
  // Falls back to the given request, which may lack the holder data, so `data` can be undefined
  // until the details are in.
  const card = details ?? cardPR;
  const data = card.virtual_card.card_holder_data;
  const isUsable = card.virtual_card.state === 'ACTIVE';
  // The hook gets a card only when its data is loaded and it is active; otherwise it gets null.
  const cardState = useWalletCardState({ card: data && isUsable ? card : null, pushToWalletEmitter });
  const legalText = useCardLegalText('single_use_card', card.virtual_card.issuer_details?.issuing_bank);
  const advice = useFailureAdvice();
  const place = useCardPlacement(flow);
  // Worked out again on each render, but the timer keeps its first values. Its key is the token,
  // so another card starts a new countdown.
  const { hoursCount, minutesCount } = countDownTimeLeft(expires_at);

  const onCardInfoCopied = (type: CardInfoType) => {
    // The middle entry is skipped here, while the wallet event below passes all of them on.
    const [tab, , page] = place;
    // For this flow the event carries fixed names in place of the page and the flow.
    const isInStoreApp = flow === 'open_store_app';
    GAEventCatalog.OnDemand.CopyCardDataPress(
      tab,
      isInStoreApp ? 'SUCManagement' : page,
      copyItems[type],
      isInStoreApp ? 'amazon_app_to_app_pr' : flow,
    );
  };
  // Wraps a wallet action so that the press is logged first. Apple Pay is handed the card with its
  // loaded details, Google Pay gets no argument.
  const add = (push: () => void) => () => {
    GAEventCatalog.OnDemand.AddToWalletPress(...place, 'add_to_wallet_button');
    push();
  };

  // The placeholder stands unless one of the cases below replaces it, which covers the time before
  // and during loading.
  let fields = (
    <Skeleton>
      <Bone height={122} />
    </Skeleton>
  );
  // The order matters. An inactive card gets the warning even if its data is loaded, so its number
  // isn't offered for copying. Loaded data wins over a failed status, so a failure shows only when
  // there is nothing to display.
  if (!isUsable) fields = <Alert color="warning" title={i18n.t('manageCardDetail.unusable')} />;
  else if (data) fields = <CardInformation card={data} onInfoCopied={onCardInfoCopied} />;
  else if (hasFailed) {
    // Retrying sends the request for this token only, so other cards' details aren't touched.
    fields = (
      <RetryNote
        text={`${i18n.t('cardScreen.notLoaded')} ${advice}`}
        onRetry={() => dispatch(getCardDetailsRequest(token))}
      />
    );
  }

  // The legal text may be missing; filtering drops it, so the disclaimer then stands alone without
  // a trailing space.
  return (
    <Column fsClass="fs-mask">
      <View>
        <LeadingFact label={i18n.t('manageCardDetail.available')} value={i18n.formatCents(cents)} />
        <CountdownTimer key={token} hours={hoursCount} minutes={minutesCount} />
      </View>
      {fields}
      <InfoNote text={i18n.t('manageCardDetail.alert')} />
      {data && card.virtual_card.can_provision && (
        <AddToWalletButton
          cardState={cardState}
          lastFour={data.pan.slice(-4)}
          addToApplePay={add(() => wallet.addToApplePay(card))}
          addToGooglePay={add(wallet.addToGooglePay)}
        />
      )}
      <CenteredText type="Caption2" color="info">
        {[i18n.t('manageCardDetail.disclaimer'), legalText].filter(Boolean).join(' ')}
      </CenteredText>
    </Column>
  );
}
