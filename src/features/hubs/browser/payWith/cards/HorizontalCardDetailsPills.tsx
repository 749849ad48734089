/*
 * Lays one card's details out in a row that scrolls sideways, each in a pill that logs the press
 * and then copies the value. A gift card takes an early branch, with its number and, if it has
 * one, its PIN. A virtual card goes on to number, expiry and CVV, read from the shown details for
 * a single-use card and from the first card in the app's state for the lasting one. If a fill
 * handler is given and there are details, a button ahead of the pills hands it all three values.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { useOnDemandFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BaseButton } from '@/components/buttons/BaseButton';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CardPicture } from '@/features/paying/giftCards/common/CardPicture';
import type { GiftCard } from '@/features/paying/giftCards/model/types';
import { selectCards } from '@/features/paying/virtualCards/model/inStoreSelectors';
import type { VirtualCardPurchaseRequest } from '@/features/paying/virtualCards/model/types';
import {
  formatCardNumber,
  formatExpirationDate,
  formatGiftCardCardNumber,
} from '@/features/paying/virtualCards/model/virtualCardHelpers';
import { useCopyCardDetails } from '@/features/paying/cardTab/model/useCopyCardDetails';
import { useShownDetails } from '../../autofill/useShownDetails';
import { CardDetailsPill, VerticalCardDetailsPill } from './CardDetailsPill';
import { useCardEvents } from './useCardEvents';

/** What the store's form is filled with. The expiry is "MM/YY". */
export type FillCard = (cardNumber: string, expiry: string, cvv: string) => void;

/**
 * cardType picks the branch. 'gift-card' needs giftCard, and a single-use card needs cardPR, or
 * nothing is drawn. The lasting card is read from the app's state, so its caller passes neither.
 */
type Props = {
  cardType: 'gift-card' | 'virtual-card';
  giftCard?: GiftCard;
  cardPR?: VirtualCardPurchaseRequest;
  /** Else the shopper's lasting card is shown. */
  isSingleUseCard?: boolean;
  /** Given while the page has a form that can be filled. */
  onAutofill?: FillCard;
  /**
   * Left out when there is no list to return to; the row then starts without a back button.
   */
  onBackIconPress?: () => void;
};

/** One card's details, each copied by a press. Give it the card as its key. */
export function HorizontalCardDetailsPills({
  cardType,
  giftCard,
  cardPR,
  isSingleUseCard = false,
  onAutofill,
  onBackIconPress,
}: Props) {
  const logCard = useCardEvents();
  const copyDetails = useCopyCardDetails();
  // What hasn't come yet can't be said to be copied.
  const copy: typeof copyDetails = (type, value) => value && copyDetails(type, value);
  const cards = useAppSelector(selectCards);
  // Runs for gift cards and the lasting card too, because hooks must be called in the same order
  // on each render. Its result is read only when isSingleUseCard is set.
  const details = useShownDetails(cardPR);
  // Both sources hold the card under virtual_card, so the code below needn't know which of them it
  // came from.
  const card = (isSingleUseCard ? details : cards?.[0])?.virtual_card;
  // A locked card gives nothing away.
  const data = card?.state === 'ACTIVE' ? card.card_holder_data : undefined;
  const events = GAEventCatalog.OnDemand.WebView;

  const isGiftCard = cardType === 'gift-card';
  // A 'virtual-card' without cardPR and with an empty list of cards makes the second half true, so
  // nothing is drawn; with one card in the list the row appears. This return must stay below the
  // hooks, or their number would change between renders.
  if (isGiftCard ? !giftCard : !cardPR && (isSingleUseCard || !cards?.length)) return null;

  const back = onBackIconPress && (
    <BaseButton
      type="icon"
      icon="arrow-back-ios-new"
      iconSize={24}
      onPress={onBackIconPress}
      style={styles.back}
    />
  );
  if (isGiftCard && giftCard) {
    const { GCDetailBottomSheet } = events;
    const item = 'gift_card_detail_bottomsheet';
    return (
      <Pills>
        {back}
        <CardDetailsPill
          actionLeft={{
            type: 'logo',
            text: i18n.t('payWithGiftCard.cardNumber'),
            logo: giftCard.display_image && <CardPicture source={giftCard.display_image} width={30} />,
          }}
          pillText={formatGiftCardCardNumber(giftCard.card_number)}
          onPress={() => {
            // The event comes first and doesn't depend on the copy, so a press is logged even when
            // copy finds no value and does nothing.
            logCard(GCDetailBottomSheet.CopyCardNumberPress, item);
            copy('giftCardNumber', giftCard.card_number);
          }}
        />
        {giftCard.card_pin ? (
          <CardDetailsPill
            actionLeft={{ type: 'text', text: i18n.t('payWithGiftCard.pin') }}
            pillText={giftCard.card_pin}
            onPress={() => {
              logCard(GCDetailBottomSheet.CopyCardPinPress, item);
              copy('giftCardPin', giftCard.card_pin ?? '');
            }}
          />
        ) : null}
      </Pills>
    );
  }

  // The same three pills serve both virtual cards; just the group of events and the item name
  // differ. Without "as const" each pair would be typed as an array of mixed elements, and sheet
  // and item would lose their own types.
  const [sheet, item] = isSingleUseCard
    ? ([events.SingleUseCardDetailBottomSheet, 'single_use_card_detail_bottomsheet'] as const)
    : ([events.MultiUseCardsBottomSheet, 'multi_use_card_bottomsheet'] as const);
  // Missing details become empty strings, so the pills keep their places while details are still
  // on their way or the card isn't ACTIVE. The copy wrapper above ignores a press on an empty one.
  const { pan = '', expiration_date: expiry = '', cvv = '' } = data ?? {};
  // An empty expiry skips the formatter and stays empty. The formatted value is what the pill
  // shows and what the form is filled with, while the copy handler is given the expiry as it came.
  const shownExpiry = expiry && formatExpirationDate(expiry);
  return (
    <Pills>
      {back}
      {onAutofill && data ? (
        <AutofillButton
          isComplete={!!(pan && expiry && cvv)}
          onPress={() => onAutofill(pan, shownExpiry, cvv)}
        />
      ) : null}
      <VerticalCardDetailsPill
        pillTitle={i18n.t('payWithCard.cardNumber')}
        pillText={formatCardNumber(pan)}
        cardType={isSingleUseCard ? 'single-use' : 'multi-use'}
        onPress={() => {
          logCard(sheet.CopyCardNumberPress, item);
          copy('cardNumber', pan);
        }}
      />
      <VerticalCardDetailsPill
        pillTitle={i18n.t('payWithCard.exp')}
        pillText={shownExpiry}
        onPress={() => {
          logCard(sheet.CopyCardExpiryPress, item);
          copy('exp', expiry);
        }}
      />
      <VerticalCardDetailsPill
        pillTitle={i18n.t('payWithCard.cvv')}
        pillText={cvv}
        onPress={() => {
          logCard(sheet.CopyCardCvvPress, item);
          copy('cvv', cvv);
        }}
      />
    </Pills>
  );
}

/**
 * With React Native's default, a tap while the keyboard is up may only dismiss it. 'handled' lets
 * the pill take that tap, which matters when the shopper copies values between form fields.
 */
const Pills = ({ children }: { children: React.ReactNode }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    fsClass="fs-mask"
    contentContainerStyle={styles.row}
  >
    {children}
  </ScrollView>
);

/** Fills the store's form once. It comes back fresh with the next page. */
function AutofillButton({ isComplete, onPress }: { isComplete: boolean; onPress: () => void }) {
  // The category follows the feature flag, not the card that is shown, and goes with both events
  // below.
  const category = useOnDemandFeature() ? 'SUC' : 'MUC';
  // Lives only as long as the button is mounted. The row above removes the button whenever the
  // fill handler or the card's data is missing, and the next mount starts undone.
  const [isDone, setDone] = useState(false);
  const { AutofillBottomSheetButtonSeen, AutofillBottomSheetButtonClicked } =
    GAEventCatalog.AutoFillWebView.CardDetail;
  // Logs that the button was seen after its first render, and again if the category changes, but
  // not on other renders, such as the one after a press.
  useEffect(() => AutofillBottomSheetButtonSeen(category), [AutofillBottomSheetButtonSeen, category]);

  const fill = () => {
    // A press that comes too early is dropped without a log and without marking the button done,
    // so a later one still works. With a number and an expiry but an empty CVV, isComplete is
    // false and nothing is sent.
    if (isDone || !isComplete) return;
    AutofillBottomSheetButtonClicked(category);
    // Done means that the fill was asked for: onPress returns nothing to wait for. From here on
    // the guard above drops further presses.
    setDone(true);
    onPress();
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={fill}
      style={[styles.autofill, isDone && styles.autofilled]}
    >
      {isDone ? <MaterialIcon name="done" size={16} color={theme.colors.successAction} /> : null}
      <VorplaTextV2 dynamicType="Footnote" color={isDone ? 'default' : 'contrast'}>
        {i18n.t(isDone ? 'payWithCard.autofilled' : 'payWithCard.autofill')}
      </VorplaTextV2>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'flex-end', gap: Spacing.EIGTH, paddingHorizontal: Spacing.SIXTEEN },
  back: { width: 44, height: 44 },
  autofill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.FOUR,
    minHeight: 44,
    paddingHorizontal: Spacing.SIXTEEN,
    borderRadius: 30,
    backgroundColor: theme.colors.primary,
  },
  autofilled: { backgroundColor: theme.colors.successBackground },
});
