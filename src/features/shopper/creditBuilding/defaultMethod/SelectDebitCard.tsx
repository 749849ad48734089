/*
 * Lets the shopper pick the debit card on file or add a new one, and makes it the default for both
 * kinds of payment. For the card on file, the button opens a question, agreeing sends two
 * requests, and the page moves on when both have reported success. For a new card, the add screen
 * gets both defaults as parameters and the same closing step as its callback. The methods are
 * loaded on entry if none are held.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { RadioBox } from '@/components/inputs/RadioBox';
import { PageButton } from '@/components/page/PageButton';
import { PopupSideBySideModal } from '@/components/popups/PopupSideBySideModal';
import { MethodBox, RowLine } from '@/features/shopper/paymentMethods/common/MethodBox';
import {
  setDefaultFirstPaymentAccountRequest,
  setDefaultSchedPaymentAccountRequest,
} from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { StepPage } from '../common/StepPage';
import { exisitingDebitcard, newDebitCard } from '../vorplaUpConstants';
import { BOTH_DEFAULTS, useLoadMethodsIfNone, useMethodWays } from './useMethodWays';

/** The debit card on file, or a new one, becomes the default for first and for scheduled payments. */
export function SelectDebitCard() {
  const dispatch = useAppDispatch();
  const { debitCard, addDebitCard, onDebitCardSet } = useMethodWays();
  // This start value is harmless without a card on file, since `isOnFile` also asks for the card.
  const [choice, setChoice] = useState(exisitingDebitcard);
  const [isAsked, setIsAsked] = useState(false);
  // One flag for each request, because the two can finish in either order.
  const [paysScheduled, setPaysScheduled] = useState(false);
  const [paysFirst, setPaysFirst] = useState(false);
  const isDone = paysScheduled && paysFirst;
  // With no card, the choice is still `exisitingDebitcard` but this is false, so the new card
  // shows as selected. If a card loads later and nothing was pressed, the selection moves to it.
  const isOnFile = !!debitCard && choice === exisitingDebitcard;
  // Loading, failure and retry for the page, spread into `StepPage` below.
  const methodsPage = useLoadMethodsIfNone();

  // `onDebitCardSet` is made anew on each render. As an effect event it can be called in its
  // latest form without being a dependency, so the effect runs only when `isDone` changes.
  const finish = useEffectEvent(onDebitCardSet);
  useEffect(() => {
    if (isDone) finish();
  }, [isDone]);

  // A card on file needs a confirmation first, as its defaults are changed right here. Adding a
  // card goes straight to the other screen.
  const goOn = () =>
    isOnFile ? setIsAsked(true) : addDebitCard({ ...BOTH_DEFAULTS, onSuccess: onDebitCardSet });
  const makeDefault = () => {
    // The question is asked only with a card on file, but the card comes from the store and may be
    // gone by now.
    if (!debitCard) return;
    // Both requests start at once, and each callback sets only its own flag.
    dispatch(setDefaultSchedPaymentAccountRequest(debitCard.token, () => setPaysScheduled(true)));
    dispatch(setDefaultFirstPaymentAccountRequest(debitCard.token, () => setPaysFirst(true)));
  };
  // The question stays open until both flags are set. If one request never calls back, it stays
  // there and can be cancelled or confirmed again.
  return (
    <>
      <StepPage
        {...methodsPage}
        title={i18n.t('linkDebitCard.title')}
        fsClass="fs-mask"
        foot={<PageButton title={i18n.t('continue')} onPress={goOn} />}
      >
        <MethodBox>
          {debitCard ? (
            <>
              <RadioBox
                title={i18n.t('linkDebitCard.cardInFileText')}
                subtitle={i18n.t('linkDebitCard.DebitCardText', {
                  accountShortID: debitCard.account_short_id,
                })}
                isSelected={isOnFile}
                onPress={() => setChoice(exisitingDebitcard)}
              />
              <RowLine />
            </>
          ) : null}
          <RadioBox
            title={i18n.t('linkDebitCard.addCardText')}
            subtitle={i18n.t('linkDebitCard.addCardSubText')}
            isSelected={!isOnFile}
            onPress={() => setChoice(newDebitCard)}
          />
        </MethodBox>
      </StepPage>
      {isAsked && !isDone ? (
        <PopupSideBySideModal
          headerSubtext={i18n.t('linkDebitCard.defaultPaymentMethodDescription')}
          leftButtonTitle={i18n.t('cancel')}
          rightButtonTitle={i18n.t('continue')}
          onLeftButtonPress={() => setIsAsked(false)}
          onRightButtonPress={makeDefault}
        />
      ) : null}
    </>
  );
}
