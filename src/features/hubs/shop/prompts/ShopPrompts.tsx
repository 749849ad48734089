/*
 * Decides which prompt the shop shows and puts it on screen. Hooks hand names to `raise`, the
 * queue gives back a single `open`, and that one is drawn by a component here or by a dialog
 * loaded on demand from `promptDialogs`. `close` takes the open prompt out of the queue and so
 * lets the next one through: a prompt that never calls `onClose` holds up those behind it. Push,
 * tour and guide draw nothing themselves; they start something shown elsewhere and watch for its
 * end through `useWhileOn`.
 */
import { createElement, useEffect, useEffectEvent, useRef, type ComponentType } from 'react';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { useAccountTabRelocationEnabled, useIsAGuestUser } from '@/core/flags/featureFlags';
import { setIntroGuideShown } from '@/core/storage/appStorage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useWalkthrough } from '@/components/walkthrough/walkthroughContext';
import { useLoadedWhen } from '@/components/hooks/useLoadedWhen';
import { IntroGuideStep, setIntroGuideStep } from '@/features/shopper/profile/model/profileManagementSlice';
import { selectIntroGuideStep } from '@/features/shopper/profile/model/profileSelectors';
import { selectFirstDataRequestComplete } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { checkNotificationPermission, isGuideDue, isTourReminderDue } from './promptChecks';
import { promptDialogs, type PromptProps } from './promptDialogs';
import { useAccountChecks } from './useAccountChecks';
import { useSsnBackfillPrompt, useTierPrompt } from './useAccountPrompts';
import { usePromptQueue, type Prompt } from './usePromptQueue';

type Raise = (prompt: Prompt) => void;

/** All that the shop asks of the shopper or tells them, one thing at a time. */
export function ShopPrompts() {
  const { open, raise, close } = usePromptQueue();
  useAccountChecks();
  useAskedPrompts(raise);
  useWelcomePrompts(raise);
  useTierPrompt(raise);
  // The hook needs to know when its own prompt opens, as that is when it stores the mark that the
  // shopper was asked.
  useSsnBackfillPrompt(raise, open === 'ssnBackfill');

  if (open === 'push') return <PushPrompt onClose={close} />;
  if (open === 'tour') return <Tour onClose={close} />;
  if (open === 'guide') return <Guide onClose={close} />;
  const load = open && promptDialogs[open];
  // The key gives each prompt a `Dialog` of its own, so a component loaded for one prompt isn't
  // carried over to the next.
  return load ? <Dialog key={open} load={load} onClose={close} /> : null;
}

function Dialog({ load, onClose }: PromptProps & { load: () => Promise<ComponentType<PromptProps>> }) {
  const loaded = useLoadedWhen(true, load);
  return loaded ? createElement(loaded, { onClose }) : null;
}

/**
 * The order counts when several parameters are set. With `clickPlaidIdentityBanner` and
 * `showAppTour` together, the bank prompt is raised first; clearing its parameter makes `asked`
 * the tour, and the effect runs again for that.
 */
const byParameter = {
  clickPlaidIdentityBanner: 'identityByBank',
  showPlaidVerificationModal: 'identity',
  showVerificationModal: 'ssnResult',
  showAppTour: 'tour',
  showAppTourAfterSsn: 'tour',
} as const;

/** Other screens ask for a prompt by a parameter, which counts once. */
function useAskedPrompts(raise: Raise): void {
  const navigation = useStackNavigation<'StoreDirectory'>();
  const params = useRouteParams<'StoreDirectory'>();
  const asked = (Object.keys(byParameter) as (keyof typeof byParameter)[]).find((name) => params[name]);
  useEffect(() => {
    if (!asked) return;
    // Without clearing it, `asked` would keep its value, and the same request made later wouldn't
    // run the effect again.
    navigation.setParams({ [asked]: undefined });
    if (asked === 'clickPlaidIdentityBanner') GAEventCatalog.PlaidIdentityVerification.BannerClicked();
    const prompt = byParameter[asked];
    // `promptDialogs` is a partial table. A name without an entry would open as nothing, with no
    // `onClose` to free the queue; the tour is let through because it isn't in the table.
    if (prompt === 'tour' || promptDialogs[prompt]) raise(prompt);
  }, [asked, navigation, raise]);
}

/** Once a start. A guest is left to look around. */
function useWelcomePrompts(raise: Raise): void {
  const dispatch = useAppDispatch();
  // The array makes both hooks run on each render. With `&&` the second would be skipped while the
  // first is false, which breaks the rule that hooks keep their order.
  const isDue = [useAppSelector(selectFirstDataRequestComplete), !useIsAGuestUser()].every(Boolean);
  const isAccountMoved = useAccountTabRelocationEnabled();
  useEffect(() => {
    if (!isDue) return;
    // This check catches its own failures and answers false, so it needs no handler, unlike the
    // tour and guide checks.
    checkNotificationPermission(dispatch).then((asks) => asks && raise('push'));
    isTourReminderDue().then((reminds) => reminds && raise('tour'), captureException);
  }, [dispatch, isDue, raise]);
  // Kept apart from the effect above so that a change of `isAccountMoved` doesn't repeat the push
  // and tour checks.
  useEffect(() => {
    if (isDue && isAccountMoved) isGuideDue().then((guides) => guides && raise('guide'), captureException);
  }, [isAccountMoved, isDue, raise]);
}

/** For a prompt that something else shows: begins it, and closes it when it has been on and is over. */
function useWhileOn(begin: () => void, isOn: boolean, onClose: () => void): void {
  // `isOn` is still false on the first run, before `begin` has had any effect. Only off, on, off
  // closes the prompt; without this memory it would close at once.
  const wasOn = useRef(false);
  const start = useEffectEvent(begin);
  useEffect(() => {
    start();
  }, []);
  useEffect(() => {
    if (wasOn.current && !isOn) onClose();
    wasOn.current = isOn;
  }, [isOn, onClose]);
}

function PushPrompt({ onClose }: PromptProps) {
  const navigation = useNavigation();
  // "On" means that the shop has lost focus: opening the permission screen takes it away, and
  // coming back closes the prompt.
  useWhileOn(() => navigation.navigate('NotificationPermission'), !useIsFocused(), onClose);
  return null;
}

/** A link or a push can open another screen meanwhile, which has nothing that the steps point at. */
function Tour({ onClose }: PromptProps) {
  const { start, stop, currentStep } = useWalkthrough();
  const end = useEffectEvent(stop);
  const isShopInFront = useIsFocused();
  // The cleanup runs when focus changes and when the prompt is unmounted, so the walkthrough
  // doesn't go on over another screen. Once `currentStep` is gone, `useWhileOn` closes the prompt.
  useEffect(() => () => end(), [isShopInFront]);
  useWhileOn(start, !!currentStep, onClose);
  return null;
}

/** Each step is shown by the control that it explains. */
function Guide({ onClose }: PromptProps) {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector((state) => selectIntroGuideStep(state) !== IntroGuideStep.INITIAL);
  const hasLeftShop = useCurrentTabAndPage().currentTab !== 'Shop';
  useEffect(() => {
    // `INITIAL` stands for "not running". Setting it turns `isOn` false, which closes the prompt
    // through `useWhileOn`.
    if (hasLeftShop) dispatch(setIntroGuideStep(IntroGuideStep.INITIAL));
  }, [dispatch, hasLeftShop]);
  const begin = () => {
    dispatch(setIntroGuideStep(IntroGuideStep.ACCOUNT));
    // Marked as shown when it begins, not when it ends: a guide left halfway isn't due again,
    // since `isGuideDue` refuses on 'yes'.
    setIntroGuideShown('yes').catch(captureException);
  };
  useWhileOn(begin, isOn, onClose);
  return null;
}
