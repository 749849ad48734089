/*
 * The shopper's details reach a store's form in two ways here: a toolbar that shows while the
 * visit reports a kind of focused field, and a sheet that opens by itself once a card form stands
 * in a frame. Both end in the functions of `useFillCard`, which look up the page's site at each
 * press. Whether the sheet is open is local state that follows the offer, so closing it lasts
 * until the offer has gone and come back.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAmazonCardDetailAutofill, useOnDemandFeature } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/core/i18n/i18n';
import { checkIfUserIsInVorplaLumivo } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { ModalHost } from '@/components/modals/ModalHost';
import { framed } from '@/components/page/frame';
import { selectCards } from '@/features/paying/virtualCards/model/inStoreSelectors';
import { AutoFillModal } from '../overlays/AutoFillModal';
import { KeyboardToolbarForAutofill } from '../overlays/KeyboardToolbarForAutofill';
import { useOwnCards } from '../payWith/useOwnCards';
import { useVisit } from '../visitContext';
import { type CardField, useFillCard } from './fillCard';
import { useCardCategory } from './useCardToFill';
import { onKeyboard, useKeyboardHeight } from './useKeyboardHeight';

type Props = {
  /** A retailer's card form has opened in a frame of its page. */
  isCardFormInFrame?: boolean;
};

/** Offers the shopper's details to the page's forms. */
export function AutofillBar({ isCardFormInFrame = false }: Props) {
  const { fieldKind } = useVisit();
  const { fillCard, fillCardField, fillContact } = useFillCard();
  const category = useCardCategory();
  const keyboardHeight = useKeyboardHeight();

  // Both hooks run before `every` looks at their answers. Joined by `&&`, the second would be
  // skipped whenever the first is false, and React needs the same hooks in each render.
  const isOffered = [useAmazonCardDetailAutofill(), useHasCardToFill()].every(Boolean) && isCardFormInFrame;
  const [wasOffered, setWasOffered] = useState(false);
  const [isOpen, setOpen] = useState(false);
  // Acts on the change alone, during rendering: when the offer goes from false to true, both
  // states become true and the next pass finds them equal, which ends the loop. After `close`,
  // `wasOffered` stays true, so the sheet isn't opened again.
  if (isOffered !== wasOffered) {
    setWasOffered(isOffered);
    setOpen(isOffered);
  }
  const close = () => setOpen(false);

  const { UserDetail, CardDetail } = GAEventCatalog.AutoFillWebView;
  const contactPressed = {
    all: UserDetail.EnterContactInfoPillClicked,
    email: UserDetail.EnterEmailPillClicked,
    phone: UserDetail.EnterPhoneNumberPillClicked,
  };
  const cardPressed = {
    cardNumber: CardDetail.AutofillCardNumberPillClicked,
    fullName: CardDetail.AutofillNamePillClicked,
    expiry: CardDetail.AutofillExpiryPillClicked,
    cvv: CardDetail.AutofillCVVNumberPillClicked,
  };
  return (
    <>
      {fieldKind ? (
        <View style={[framed, keyboardHeight > 0 && onKeyboard(keyboardHeight)]}>
          <KeyboardToolbarForAutofill
            kind={fieldKind}
            onFillContact={(which) => {
              contactPressed[which]();
              fillContact(which);
            }}
            onFillCard={(field: CardField, value) => {
              // Counted only if a script went into the page, whereas a contact press is counted
              // before its outcome is known.
              if (fillCardField(field, value)) cardPressed[field](category);
            }}
          />
        </View>
      ) : null}
      <ModalHost isVisible={isOpen} onClose={close} accessibilityLabel={i18n.t('AutofillModal.fill')}>
        <AutoFillModal
          onClose={close}
          onAutofill={(card) => {
            fillCard(card);
            close();
          }}
        />
      </ModalHost>
    </>
  );
}

/** The sheet would wait for ever for a card that isn't there. */
function useHasCardToFill(): boolean {
  const isOnDemand = useOnDemandFeature();
  const hasSingleUseCard = useOwnCards().singleUseCards.length > 0;
  // Only the first card matters, as in `useCardsToFill`, where one that isn't active yields no
  // values. An empty list gives false.
  const hasLastingCard = useAppSelector(
    (state) =>
      checkIfUserIsInVorplaLumivo(selectCohorts(state))[0] &&
      selectCards(state)?.[0]?.virtual_card.state === 'ACTIVE',
  );
  return isOnDemand ? hasSingleUseCard : hasLastingCard;
}
