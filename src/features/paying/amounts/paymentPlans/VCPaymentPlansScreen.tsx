/*
 * Settings page for the lasting card's repayment: pay in four, pay in one, or pay in four with
 * approval assist. Preferences load on mount and again on retry. The store's answer is folded into
 * one stored setting, and a local wish overlays it while a change is on its way, so switches
 * respond at once. A plan change is dispatched directly, whereas turning assist on first opens a
 * sheet to agree to.
 */
import { useState } from 'react';
import { selectHasCardPaidInFull } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LinkButton } from '@/components/buttons/LinkButton';
import { Card } from '@/components/containers/Card';
import { Divider } from '@/components/modals/Divider';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { SettingsOption } from '@/components/page/SettingsOption';
import { useOnMount, useWhenTrue } from '@/components/hooks/useOnMount';
import {
  selectCardPaymentPlans,
  selectCardPaymentPlansStatus,
  selectPlanChangeStatus,
  selectPurchaseRequests,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import { useProgramToken } from '@/features/paying/virtualCards/model/programTokenHooks';
import {
  getCardPreferencesRequest,
  getPurchaseRequestsRequest,
  setApprovalAssistEnableRequest,
  setCardPaymentPlanRequest,
} from '@/features/paying/virtualCards/model/inStoreSlice';
import {
  isApprovalAssistEnabled,
  isPayInOneVCPaymentPlan,
} from '@/features/paying/virtualCards/model/virtualCardHelpers';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { useSingleUseMode } from '../model/useSingleUseMode';
import { ContentBlocks } from './ContentBlocks';
import { PayInFullBottomSheet } from './PayInFullBottomSheet';
import { PlanPicture } from './PlanPicture';
import { PlanChangeFailure, type PlanName } from './VCOnDemandPaymentPlansModal';

/**
 * The three are mutually exclusive here, though they are sent through two different requests.
 */
type Setting = PlanName | 'approval-assist';

/** How the lasting card repays: in four, in one, or in four with paying in one to fall back on. */
export function VCPaymentPlansScreen() {
  const events = GAEventCatalog.InStore.VirtualCard;
  const dispatch = useAppDispatch();
  const programToken = useProgramToken(useAppSelector(selectProfile));
  const preferences = useAppSelector(selectCardPaymentPlans);
  const loadStatus = useAppSelector(selectCardPaymentPlansStatus);
  const status = useAppSelector(selectPlanChangeStatus);
  // Amounts marked is_on_demand don't count towards the lock. Returning a boolean rather than a
  // filtered list spares a render when the requests change but the answer doesn't.
  const hasAmounts = useAppSelector((state) =>
    selectPurchaseRequests(state).some((one) => !one.is_on_demand),
  );
  const isSingleUse = useSingleUseMode();
  const hasPayInFull = useAppSelector(selectHasCardPaidInFull);
  // One value for all sheets, so two can't be open together. Both assist values open the same
  // sheet with the same text; agreeToAssist gives its button the power to switch assist on.
  const [sheet, setSheet] = useState<'plans' | 'assist' | 'agreeToAssist'>();
  const closeSheet = () => setSheet(undefined);

  // A switch moves at once, and shows what is stored again when that is heard anew or the change is refused.
  const [wish, setWish] = useState<{ setting: Setting; over: typeof preferences }>();
  // Pay in one is tested first and wins even if assist is enabled too. Preferences matching
  // neither fall to pay in four.
  const stored = isPayInOneVCPaymentPlan(preferences)
    ? 'pay-in-one'
    : isApprovalAssistEnabled(preferences)
      ? 'approval-assist'
      : 'pay-in-four';
  // The wish counts only against the very array it was made on. Example: pay in four is stored and
  // the shopper switches, so pay in one shows at once. A new array brings back whatever is stored
  // then, and a failure brings back pay in four although the wish is still kept.
  const setting = wish?.over === preferences && status !== 'failure' ? wish.setting : stored;
  const isPayInOne = setting === 'pay-in-one';
  const isAssisted = setting === 'approval-assist';
  const isBusy = status === 'inProgress';
  // Keeps a shopper with such amounts from leaving pay in four. Both plan switches use it, since
  // pressing either one swaps the plan.
  const isLocked = !isPayInOne && hasAmounts;

  // Also the page's retry. The void drops what dispatch returns, so callers get nothing to wait
  // for.
  const load = () => void dispatch(getCardPreferencesRequest({ programToken }));
  useOnMount(() => {
    load();
    // In single-use mode the amounts aren't fetched from here, and the lock rests on what the
    // store already holds.
    if (!isSingleUse) dispatch(getPurchaseRequestsRequest());
    events.PaymentPlansShown();
  });
  useWhenTrue(hasPayInFull, () => events.PayInFullUIShown());

  // The two plan switches are two views of one setting, so both call this and either press flips
  // the plan. From approval assist it goes to pay in one, as only pay in one leads back to four.
  const switchPlan = () => {
    const enabledPlan = isPayInOne ? 'pay-in-four' : 'pay-in-one';
    // The wish is recorded together with the request, so the switches don't wait for the answer.
    setWish({ setting: enabledPlan, over: preferences });
    dispatch(setCardPaymentPlanRequest({ enabledPlan, programToken }));
  };
  // Switching assist off lands on pay in four and happens at once; switching it on gets here only
  // from the sheet's agree button.
  const setAssisted = (enabled: boolean) => {
    events.ApprovalAssistToggled(String(enabled));
    setWish({ setting: enabled ? 'approval-assist' : 'pay-in-four', over: preferences });
    dispatch(setApprovalAssistEnableRequest({ enabled, programToken }));
  };

  // An empty answer is known too, provided the load succeeded. Preferences already held keep the
  // page up when a later load fails.
  const isKnown = preferences.length > 0 || loadStatus === 'success';
  // While nothing is known and no load has failed, isLoading and hasFailed are both true; after a
  // failure only hasFailed is. The plan card also shows without the flag if the card pays in one,
  // so that the shopper can switch back. The failure alert needs a wish, so an earlier refusal
  // from elsewhere stays out.
  return (
    <>
      <Page isLoading={!isKnown && loadStatus !== 'failure'} hasFailed={!isKnown} onRetry={load}>
        <PlanPicture payments={isPayInOne ? 1 : 4} />
        {wish && status === 'failure' && <PlanChangeFailure />}
        {(hasPayInFull || isPayInOne) && (
          <Card>
            <SettingsOption
              title={i18n.t('vcOnDemandPaymentPlanModal.payIn4')}
              subTitle={i18n.t('vcOnDemandPaymentPlanModal.payIn4SubText')}
              value={!isPayInOne}
              disabled={isBusy || isLocked}
              onPress={() => {
                // Reports the value the switch is moving to: if the card pays in one now, pay in
                // four is being turned on, hence 'true'.
                events.PayInFourToggled(String(isPayInOne));
                switchPlan();
              }}
            />
            <Divider />
            <SettingsOption
              title={i18n.t('vcOnDemandPaymentPlanModal.payIn1')}
              subTitle={i18n.t(
                isLocked
                  ? 'vcOnDemandPaymentPlanModal.payIn1DisabledSubText'
                  : 'vcOnDemandPaymentPlanModal.payIn1SubText',
              )}
              value={isPayInOne}
              disabled={isBusy || isLocked}
              onPress={() => {
                // The new value again, so the opposite of the current one.
                events.PayInOneToggled(String(!isPayInOne));
                switchPlan();
              }}
            />
            <LinkButton title={i18n.t('vcPaymentPlanView.compare')} onPress={() => setSheet('plans')} />
          </Card>
        )}
        <Card>
          <SettingsOption
            title={i18n.t('vcPaymentPlanView.assist.title')}
            subTitle={i18n.t(
              isPayInOne ? 'vcPaymentPlanView.assist.needsPayInFour' : 'vcPaymentPlanView.assist.text',
            )}
            value={isAssisted}
            disabled={isBusy || isPayInOne}
            onPress={() => (isAssisted ? setAssisted(false) : setSheet('agreeToAssist'))}
          />
          <LinkButton
            title={i18n.t('vcPaymentPlanView.assist.learnMore')}
            onPress={() => {
              events.ApprovalAssistLearnMoreClicked();
              setSheet('assist');
            }}
          />
        </Card>
      </Page>
      <PayInFullBottomSheet isVisible={sheet === 'plans'} onClose={closeSheet} onDone={closeSheet} />
      <Sheet
        isVisible={sheet === 'assist' || sheet === 'agreeToAssist'}
        title={i18n.t('vcPaymentPlanView.assist.title')}
        onClose={closeSheet}
        foot={
          <PageButton
            title={i18n.t(sheet === 'agreeToAssist' ? 'vcPaymentPlanView.assist.agree' : 'done')}
            onPress={() => {
              // Closing only schedules the state change. The sheet value read on the next line is
              // still the one from this render, so the check works after the close.
              closeSheet();
              // Opened from the link, the button merely closes the sheet.
              if (sheet !== 'agreeToAssist') return;
              events.ApprovalAssistAgreePressed();
              setAssisted(true);
            }}
          />
        }
      >
        <ContentBlocks
          blocks={[
            {
              title: i18n.t('vcPaymentPlanView.assist.howTitle'),
              body: i18n.t('vcPaymentPlanView.assist.how'),
            },
            {
              title: i18n.t('vcPaymentPlanView.assist.benefitsTitle'),
              benefits: [
                i18n.t('vcPaymentPlanView.assist.benefit1'),
                i18n.t('vcPaymentPlanView.assist.benefit2'),
              ],
            },
          ]}
        />
      </Sheet>
    </>
  );
}
