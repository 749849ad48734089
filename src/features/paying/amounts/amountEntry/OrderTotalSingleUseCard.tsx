/*
 * Lets a shopper in a store type the order's total and turns it into a single-use card. The typed
 * text is reduced to whole cents, which are the only state of the field: what it shows is
 * formatted from them again on each render. Continuing checks the cents against the store's
 * minimum and the spending amount, then starts a checkout. When the card's token comes back, the
 * same page swaps its form for a success view, from which the card's sheet can be opened.
 */
import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { TextInput } from '@/components/inputs/TextInput';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { FoldOut } from '@/components/select/FoldOut';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { closeAction } from '@/components/modals/headerActions';
import { getOnDemandPurchaseRequestsRequest } from '@/features/paying/virtualCards/model/inStoreSlice';
import { getSpendingAmountFromCreditLimit } from '@/features/paying/spendingPower/model/spendingPowerHelpers';
import { SingleUseCardSheet } from '@/features/paying/virtualCards/singleUse/SingleUseCardSheet';
import { selectVorplaUp } from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { useRouteParams } from '@/navigation/routes/hooks';
import { NumberedSteps } from '../common/NumberedSteps';
import { StorePicture } from '../common/StorePicture';
import { orderTotalError, readOrderTotal } from './amountHelpers';
import { amountField, CreationFailure, SpendingPowerNote } from './AmountNotes';
import { useGetMinimumPurchaseRequestAmountInCents } from './amountQueries';
import { useCreateCheckout, useCreationFailed, useDropCheckoutOnLeaving } from '../model/useCreateCheckout';
import { useLastingCardApproved } from '../model/useLastingCardApproved';
import { useNewCard } from '../model/useNewCard';
import { useOpenCheckout } from '../model/useOpenCheckout';

/** At the till of a store: the order's total, and then a card for it. */
export function OrderTotalSingleUseCard() {
  const { merchantUUID, usageType } = useRouteParams<'OrderTotalSingleUseCard'>();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { currentTab, currentPage } = useCurrentTabAndPage();
  // Builds the leading arguments that this screen's events share. The item is a suffix: '_amount'
  // gives 'enter_order_total_page_amount', and an empty one, used on closing, gives the bare page
  // name. `as const` makes it a tuple, so that it can be spread into separate parameters.
  const place = (item: string) =>
    [currentTab, 'od_shopping', currentPage, `enter_order_total_page${item}`] as const;
  // Until the minimum has been fetched, or if fetching fails without data, 0 stands in and no
  // amount counts as too small.
  const minimum = useGetMinimumPurchaseRequestAmountInCents(merchantUUID, true).data ?? 0;
  const spendingAmount = useAppSelector((state) =>
    getSpendingAmountFromCreditLimit(selectVorplaUp(state)?.credit_limit),
  );
  const { createSingleUse, isCreating, canCreate } = useCreateCheckout();
  const hasFailed = useCreationFailed();
  useDropCheckoutOnLeaving();
  const newCard = useNewCard();
  const [cents, setCents] = useState(0);
  // What the last attempt to go on led to. 'refused' brings out an error that was held back,
  // 'sent' lets a failed creation be shown. Typing sets it back to 'none', so that a message about
  // an earlier amount doesn't stay.
  const [press, setPress] = useState<'none' | 'refused' | 'sent'>('none');
  const [areStepsOpen, setStepsOpen] = useState(true);
  // Worked out on each render, but not always shown. With a minimum of 1000 and a spending amount
  // of 20000, a total of 500 has an error that the field keeps to itself until the shopper goes
  // on, while 25000 is reported at once, because it is past the minimum.
  const error = orderTotalError(cents, minimum, spendingAmount);

  // Asks for this screen's own route, with the parameters it already has, before the token is
  // handed on, since the checkout may have been showing something else.
  const onSingleUseCardCreated = (cardToken: string) => {
    navigation.navigate('OrderTotalSingleUseCard', { merchantUUID, usageType });
    newCard.onCreated(cardToken);
  };
  const onJoiningLumivoFromCheckout = useLastingCardApproved();
  const checkout = { onSingleUseCardCreated, onJoiningLumivoFromCheckout };
  // Both kinds of checkout get the same two callbacks, so a card or a joined plan is handled alike
  // whichever one opens; the native one is also told that it comes from a merchant.
  useOpenCheckout('singleUse', {
    from: 'webview',
    native: { ...checkout, is_from_merchant: true },
    web: checkout,
  });

  // The field is formatted from `cents`, so each edit arrives as the formatted text with one
  // change. Typing 5 after $12.34 gives "$12.345", which is read as 12345 and shown as $123.45.
  const handleTextChange = (text: string) => {
    const total = readOrderTotal(text);
    setCents(total);
    setPress('none');
    GAEventCatalog.OnDemand.EnterOrderTotalScreenAmount(...place('_amount'), total);
  };
  const goOn = () => {
    // The keyboard's submit key comes here too, without passing the button's disabled and loading
    // states, so they are checked again. Otherwise an empty total or a second checkout could be
    // sent.
    if (!cents || !canCreate || isCreating) return;
    setPress(error ? 'refused' : 'sent');
    if (error) return;
    GAEventCatalog.OnDemand.EnterOrderTotalScreenContinue(...place('_continue_button'));
    createSingleUse(cents, usageType, merchantUUID);
  };
  const close = () => {
    GAEventCatalog.OnDemand.EnterOrderTotalScreenClosed(...place(''));
    navigation.goBack();
  };
  // The sheet is only rendered once `newCard.card` exists. If the card isn't there yet, the
  // purchase requests are fetched, and visibility is set without waiting for them.
  const showCard = () => {
    if (!newCard.card) dispatch(getOnDemandPurchaseRequestsRequest());
    newCard.setIsVisible(true);
  };

  return (
    <>
      <Page
        fsClass="fs-mask"
        header={{
          title: i18n.t('payInStoreOrderTotal.title'),
          actionRight: closeAction(close),
        }}
        foot={
          newCard.isCreated ? (
            <>
              <PageButton title={i18n.t('payInStoreOrderTotal.showCard')} onPress={showCard} />
              <PageButton kind="quiet" title={i18n.t('done')} onPress={close} />
            </>
          ) : (
            <PageButton title={i18n.t('continue')} disabled={!cents} isLoading={isCreating} onPress={goOn} />
          )
        }
      >
        {newCard.isCreated ? (
          <ViewHeading
            picture={<SuccessIcon />}
            title={i18n.t('payInStoreOrderTotal.ready')}
            text={i18n.t('payInStoreOrderTotal.readyText')}
          />
        ) : (
          <>
            <ViewHeading
              picture={<StorePicture />}
              title={i18n.t('payInStoreOrderTotal.heading')}
              text={i18n.t('payInStoreOrderTotal.text')}
            />
            <TextInput
              label={i18n.t('payInStoreOrderTotal.label')}
              value={cents ? i18n.formatCents(cents) : ''}
              onChangeText={(text) => handleTextChange(afterEdit(text, cents))}
              onSubmitEditing={goOn}
              keyboardType="number-pad"
              errorMessage={press === 'refused' || cents >= minimum ? error : undefined}
              autoFocus
              minHeight={72}
              style={amountField}
            />
            {spendingAmount > 0 && <SpendingPowerNote cents={spendingAmount} />}
            {press === 'sent' && hasFailed && <CreationFailure />}
          </>
        )}
        <FoldOut
          title={i18n.t('payInStoreOrderTotal.howTo')}
          isOpen={areStepsOpen}
          onPress={() => {
            GAEventCatalog.OnDemand.EnterOrderTotalScreenHowTo(...place('_how_to'));
            setStepsOpen(!areStepsOpen);
          }}
        >
          <NumberedSteps steps={([1, 2, 3] as const).map((n) => i18n.t(`payInStoreOrderTotal.step${n}`))} />
        </FoldOut>
      </Page>
      {newCard.card && (
        <SingleUseCardSheet
          cardPR={newCard.card}
          isVisible={newCard.isVisible}
          setIsVisible={newCard.setIsVisible}
        />
      )}
    </>
  );
}

/** In French the sign stands last: deleting it means the last digit. */
function afterEdit(text: string, cents: number): string {
  // Formatted text that got shorter but still reads as the same cents has lost only its sign or
  // spacing. With 1234 shown as "12,34 $", deleting the sign leaves the digits 1234, so "123" is
  // returned and the field becomes 1,23 $. Without this the sign would come straight back and
  // deleting would have no effect. The length check matters as well: a seventh digit is cut off by
  // `readOrderTotal` and also leaves the cents unchanged, but makes the text longer, so no digit
  // is taken away.
  const isSignDeleted = text.length < i18n.formatCents(cents).length && readOrderTotal(text) === cents;
  return isSignDeleted ? String(cents).slice(0, -1) : text;
}
