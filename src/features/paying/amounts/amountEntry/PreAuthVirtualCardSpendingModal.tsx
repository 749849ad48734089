/*
 * Puts the amount form into a sheet that can switch to an explanation and back. One step is
 * rendered at a time, so the form unmounts whenever an explanation is open; the sheet keeps the
 * typed amount and offers it again as the preset. Which explanation opens depends on whether
 * single-use cards are in use. Opening and closing are recorded here, while the amount itself goes
 * on to the host or the checkout from within the form.
 */
import { useState } from 'react';
import { trackConversion } from '@/platform/experiments';
import { useOnDemandFeature, useVCCanadaFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Sheet } from '@/components/page/Sheet';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { selectShopStores } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { SingleUseCardLearnMoreView } from '../explainers/CardLearnMoreViews';
import { SplitPaymentModalView } from '../explainers/SplitPaymentModalView';
import { helpAction } from './helpAction';
import {
  type AmountEntryProps,
  PreAuthVirtualCardSpendingContent,
} from './PreAuthVirtualCardSpendingContent';
import { useSingleUseMode } from '../model/useSingleUseMode';

type Props = Pick<
  AmountEntryProps,
  | 'onContinue'
  | 'buttonIsLoading'
  | 'presetAmount'
  | 'openedFrom'
  | 'associatedMerchantUUID'
  | 'flow'
  | 'isOrbixRequiredForPR'
  | 'usageType'
> & {
  isVisible: boolean;
  onClose: () => void;
  showHelpButton?: boolean;
  onHelpPress?: () => void;
};

type Step = 'entry' | 'splitPayment' | 'singleUseCard';

/** The sheet that asks for an amount. Its host watches for the checkout: see `useOpenCheckout`. */
export function PreAuthVirtualCardSpendingModal({
  isVisible,
  onClose,
  showHelpButton,
  onHelpPress,
  ...entry
}: Props) {
  const { openedFrom, associatedMerchantUUID } = entry;
  const { currentTab, currentPage } = useCurrentTabAndPage();
  const isOnDemand = useOnDemandFeature();
  // Both hooks are called inside the array before `some` looks at the results. Joined with `||`,
  // the second would be skipped whenever the first is true, and React needs the same hooks in the
  // same order on each render.
  const hasSingleUseCards = [useSingleUseMode(), useVCCanadaFeature()].some(Boolean);
  // Events carry the store's own id, while the host only knows the merchant's UUID. Without a UUID
  // or a matching store this is undefined, and the viewing event sends 0.
  const storeId = useAppSelector((state) =>
    associatedMerchantUUID
      ? Object.values(selectShopStores(state) ?? {}).find(
          (one) => one?.merchant_uuid === associatedMerchantUUID,
        )?.id
      : undefined,
  );
  const [step, setStep] = useState<Step>('entry');
  // Outlives the form while an explanation is shown. If 2500 was typed, the form comes back with
  // 2500 as its preset. An emptied field is kept as 0, which `??` lets through, so the host's
  // preset doesn't return in its place.
  const [typed, setTyped] = useState<number>();
  const place = [currentTab, 'od_shopping', currentPage, 'enter_order_total_modal'] as const;

  useWhenTrue(isVisible, () => {
    // The on-demand feature decides between two sets of events. Without it, this one is sent and
    // the rest is skipped, conversion tracking included.
    if (!isOnDemand)
      return GAEventCatalog.VCOnDemand.RequestAmountModal.ModalViewed(openedFrom, storeId ?? 0);
    if (openedFrom === 'VcScreen' || openedFrom === 'VCStoreSearchScreen')
      trackConversion('singleUseCardPrModalShowEvent');
    GAEventCatalog.VCOnDemand.EnterOrderTotalModal.Shown(...place);
  });

  // Used when the sheet itself is closed. The form gets the plain `onClose`, so leaving to join a
  // plan isn't recorded as closing the sheet.
  const close = () => {
    if (isOnDemand) GAEventCatalog.VCOnDemand.EnterOrderTotalModal.Closed(...place);
    onClose();
  };
  const backToEntry = () => setStep('entry');
  // Runs once the sheet is hidden, not when closing begins, so the contents don't jump back to the
  // form while it is still on screen. The next opening then starts from the host's preset.
  const startAfresh = () => {
    backToEntry();
    setTyped(undefined);
  };
  const toggleHelp = () => {
    // The same header button opens the explanation and leads back, so from any step but the entry
    // it returns to the entry.
    setStep(step === 'entry' ? 'splitPayment' : 'entry');
    onHelpPress?.();
  };

  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t('preAuthVirtualCardSpending.sheet')}
      isTitleHidden
      actionLeft={showHelpButton && !hasSingleUseCards ? helpAction(step === 'entry', toggleHelp) : undefined}
      onClose={close}
      onModalHide={startAfresh}
      fsClass="fs-mask"
    >
      {step === 'entry' && (
        <PreAuthVirtualCardSpendingContent
          {...entry}
          presetAmount={typed ?? entry.presetAmount}
          onAmountChange={setTyped}
          onClose={onClose}
          onLearnMoreClick={() => setStep(hasSingleUseCards ? 'singleUseCard' : 'splitPayment')}
        />
      )}
      {step === 'splitPayment' && (
        <SplitPaymentModalView openedFrom={openedFrom} showOnlyLearnMore onPress={backToEntry} />
      )}
      {step === 'singleUseCard' && (
        <SingleUseCardLearnMoreView merchantName="" onContinuePressed={backToEntry} />
      )}
    </Sheet>
  );
}
