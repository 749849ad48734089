/*
 * Shows the shopper's cards in a sheet that slides up over the page, rides on the keyboard and
 * swaps its body between a list of card kinds and the view of one kind. The sheet prop says how it
 * was opened and fixes which events are logged, while a local view says what is shown now. Only
 * the gift card sheet has the list, so only it gets a back action, which clears the view. The
 * close button and a swipe down take the same path: log, then ask the pay context to close.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { selectLiftsCardAboveKeyboard } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import type { HeaderAction } from '@/components/modals/HeaderBar';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { framed } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { useOnMount } from '@/components/hooks/useOnMount';
import { closeAction } from '@/components/modals/headerActions';
import { onKeyboard, useKeyboardHeight } from '../../autofill/useKeyboardHeight';
import { useVisit } from '../../visitContext';
import type { CardSheet } from '../../model/panelState';
import { usePayWith } from '../payWithContext';
import { usePayFacts } from '../usePayFacts';
import {
  GiftCardsView,
  LastingCardView,
  PayWithGiftCardView,
  SingleUseCardsView,
} from './PayWithGiftCardView';
import { useCardEvents } from './useCardEvents';

/**
 * Both tables are indexed by the names of the sheets, so body and title follow from one value. A
 * new kind needs an entry in each of them and in the table of events below.
 */
const views = { giftCards: GiftCardsView, singleUseCards: SingleUseCardsView, lastingCard: LastingCardView };
const titles = {
  giftCards: 'payWithGiftCard.giftCards',
  singleUseCards: 'payWithGiftCard.singleUseCards',
  lastingCard: 'payWithGiftCard.multiUseCard',
} as const;

/** The shopper's cards for this store. The whole page can still be reached, so that they can be copied into it. */
export function PayWithGiftCardBottomSheet({ sheet }: { sheet: CardSheet }) {
  const { change, startsWith } = usePayWith();
  const { getsSingleUseCard } = usePayFacts(sheet);
  const hasTitles = sheet === 'giftCards';
  // Undefined stands for the list of kinds. The gift card sheet begins with startsWith, the others
  // with their own view. useState reads this on the first render only, so a changed sheet prop
  // alone would not switch the view.
  const [view, setView] = useState(hasTitles ? startsWith : sheet);
  const keyboardHeight = useRideOnKeyboard();
  const logCard = useCardEvents();
  const { GiftCardsBottomSheet, SingleUseCardsBottomSheet, MultiUseCardsBottomSheet } =
    GAEventCatalog.OnDemand.WebView;
  // Chosen by the sheet and not by the view: a shopper who opens the single-use cards from the
  // gift card sheet still has its closing logged as 'gift_cards_bottomsheet'.
  const [events, item] = {
    giftCards: [GiftCardsBottomSheet, 'gift_cards_bottomsheet'] as const,
    singleUseCards: [SingleUseCardsBottomSheet, 'single_use_cards_bottomsheet'] as const,
    lastingCard: [MultiUseCardsBottomSheet, 'multi_use_card_bottomsheet'] as const,
  }[sheet];
  useOnMount(() => logCard(events.BottomSheetShown, item));

  const close = () => {
    logCard(events.BottomSheetClose, item);
    change({ close: 'sheet' });
  };
  const back: HeaderAction | undefined =
    hasTitles && view
      ? { type: 'icon', icon: 'arrow-back-ios-new', iconSize: 22, onPress: () => setView(undefined) }
      : undefined;
  // JSX takes a lower-case tag for a built-in element, so the component needs a capitalised
  // variable. It is undefined while no kind is chosen, and the list is drawn instead.
  const View_ = view && views[view];
  return (
    <Animated.View
      entering={SlideInDown.duration(250)}
      exiting={SlideOutDown.duration(200)}
      style={[styles.place, keyboardHeight > 0 && onKeyboard(keyboardHeight)]}
    >
      <SliceUpModal
        fsClass="fs-mask"
        title={i18n.t(view ? titles[view] : 'payWithGiftCard.sheet')}
        actionLeft={back}
        actionRight={closeAction(close)}
        onSwipeDown={close}
        isSnackBarDisabled
        containerStyle={styles.sheet}
      >
        <View style={styles.body}>
          {View_ ? (
            <View_ />
          ) : (
            <PayWithGiftCardView
              kind={getsSingleUseCard ? 'single-use' : 'multi-use'}
              isShort={keyboardHeight > 0}
              onChoose={setView}
            />
          )}
        </View>
      </SliceUpModal>
    </Animated.View>
  );
}

/** While the shopper types a card's details into the page, the sheet rides on the keyboard. */
function useRideOnKeyboard(): number {
  // Gives the height to lift the sheet by, or 0 to leave it in place. With the flag on, no
  // fieldKind and a keyboard of 300, the result is 300 and the list also drops its note; once
  // fieldKind is set it is 0 again.
  const isOn = useAppSelector(selectLiftsCardAboveKeyboard);
  const { fieldKind } = useVisit();
  const height = useKeyboardHeight();
  // The toolbar has that place.
  return isOn && !fieldKind ? height : 0;
}

const styles = StyleSheet.create({
  place: framed,
  sheet: { paddingBottom: 0 },
  body: { gap: Spacing.EIGTH + Spacing.FOUR, paddingBottom: Spacing.SIXTEEN },
});
