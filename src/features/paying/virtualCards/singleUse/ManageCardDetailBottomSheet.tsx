/*
 * Shows one sheet with two faces: the details of a single-use card, or the question whether to
 * cancel it. Pressing cancel on the details only switches to the question; the owner's
 * `onCancelCard` runs after the second press. Whether the sheet is visible and when it closes is
 * up to the owner, while this component keeps the step and logs what is shown and pressed.
 */
import { useEffect, useState } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { Column } from '@/components/layout/Column';
import { CenteredText } from '@/components/text/CenteredText';
import { getManageCardFlow, type ManageCardFlow } from '@/features/paying/cardTab/model/manageCardHelpers';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import type { VirtualCardPurchaseRequest } from '../model/types';
import { ManageCardDetailView, type ManageCardDetailViewProps } from './ManageCardDetailView';

type Props = Omit<ManageCardDetailViewProps, 'cardPR' | 'flow'> & {
  isVisible: boolean;
  /**
   * May be missing, for instance while it is still loading; the sheet then opens without the
   * details.
   */
  cardPR: VirtualCardPurchaseRequest | null | undefined;
  onCloseModal: () => void;
  /** The shopper has confirmed it. */
  onCancelCard: () => void;
  /**
   * The question stays in place after this press, so the owner has to hide the sheet.
   */
  onKeepCardActive: () => void;
  /** The card is being cancelled. */
  isLoading?: boolean;
  /** In place of the one that follows from the route. */
  flow?: ManageCardFlow;
  /**
   * The shop button appears only if this is given and `hideShopButton` isn't set.
   */
  onShopPress?: () => void;
  hideShopButton?: boolean;
  /** Opens at the question whether to cancel the card. */
  isCancelOnly?: boolean;
};

/** A single-use card's details, and in their place the question whether to cancel it. */
export function ManageCardDetailBottomSheet(props: Props) {
  const {
    isVisible,
    cardPR,
    onCloseModal,
    isLoading,
    onShopPress,
    hideShopButton,
    isCancelOnly = false,
  } = props;
  const { currentTab: tab, currentPage: page } = useCurrentTabAndPage();
  const flow = props.flow ?? getManageCardFlow(page);
  const [wasCancelPressed, setWasCancelPressed] = useState(false);
  const [wasVisible, setWasVisible] = useState(isVisible);
  // Set during render, not in an effect, so that React starts over before anything is drawn and a
  // reopened sheet never flashes the old question. The step is reset on opening rather than on
  // closing, so the question doesn't turn back into the details while the sheet goes away.
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    if (isVisible) setWasCancelPressed(false);
  }
  const isCancelStep = wasCancelPressed || isCancelOnly;
  const events = GAEventCatalog.OnDemand;

  // Leaves out `wasCancelPressed`, so moving on to the question doesn't log the details a second
  // time. With `isCancelOnly` the details are never shown and aren't logged.
  useEffect(() => {
    if (isVisible && !isCancelOnly) events.ManageCardModalShow(tab, flow, page, 'manage_card_modal');
  }, [events, flow, isCancelOnly, isVisible, page, tab]);
  // Fires when the question appears, whether by a press or because the sheet opened with it.
  useEffect(() => {
    if (isVisible && isCancelStep)
      events.CancelCardConfirmModalShow(tab, flow, page, 'cancel_card_confirm_modal');
  }, [events, flow, isCancelStep, isVisible, page, tab]);

  // Builds a press handler that logs before it acts, so the event carries the tab and page from
  // before the action. `onClose` is passed on without it, so only the close button logs a closing.
  const logged = (log: typeof events.CancelCardPress, item: string, act: () => void) => () => {
    log(tab, flow, page, item);
    act();
  };

  if (isCancelStep) {
    return (
      <Sheet
        isVisible={isVisible}
        title={i18n.t('cancelSingleUseCard.title')}
        onClose={onCloseModal}
        onCloseButtonPress={logged(
          events.CancelCardConfirmModalClose,
          'cancel_card_confirm_modal',
          onCloseModal,
        )}
        foot={
          <>
            <PageButton
              title={i18n.t('cancelSingleUseCard.cancelButton')}
              isLoading={isLoading}
              onPress={logged(
                events.CancelConfirmCardPress,
                'cancel_card_confirm_button',
                props.onCancelCard,
              )}
            />
            <PageButton
              kind="quiet"
              title={i18n.t('cancelSingleUseCard.keepCardActiveButton')}
              onPress={logged(events.KeepCardActivePress, 'keep_card_active_button', props.onKeepCardActive)}
            />
          </>
        }
      >
        <CenteredText color="info">{i18n.t('cancelSingleUseCard.subTitle')}</CenteredText>
      </Sheet>
    );
  }
  // The details' cancel button stays on this sheet: it sets the step and leaves the card alone.
  return (
    <Sheet
      isVisible={isVisible}
      fsClass="fs-mask"
      title={i18n.t('singleUseCard')}
      onClose={onCloseModal}
      onCloseButtonPress={logged(events.ManageCardModalClose, 'manage_card_modal', onCloseModal)}
      foot={
        // Keyed apart from the question's buttons, so that a second press can't land on one of them by the keyboard.
        <Column key="details" gap={Spacing.EIGTH}>
          {onShopPress && !hideShopButton && (
            <PageButton title={i18n.t('manageCardDetail.shop')} onPress={onShopPress} />
          )}
          <PageButton
            kind="destructive"
            title={i18n.t('manageCardDetail.cancelCard')}
            onPress={logged(events.CancelCardPress, 'cancel_card_button', () => setWasCancelPressed(true))}
          />
        </Column>
      }
    >
      {cardPR && (
        <ManageCardDetailView
          cardPR={cardPR}
          flow={flow}
          fetchCardDetails={props.fetchCardDetails}
          addToApplePay={props.addToApplePay}
          addToGooglePay={props.addToGooglePay}
        />
      )}
    </Sheet>
  );
}
