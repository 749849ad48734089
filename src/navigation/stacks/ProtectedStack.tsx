import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { createBottomTabNavigator, type BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import type { ParamListBase } from '@react-navigation/native';
import { shallowEqual, useStore } from 'react-redux';
import { vibrationEffectClick, vibrationLightImpact } from '@/platform/haptics';
import { phonePlatform } from '@/platform/device';
import {
  useAccountTabRelocationEnabled,
  useIsAGuestUser,
  useIsSimpleSignupUser,
  useProductTabInNavBarEnabled,
} from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { selectIsStandardUser, useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { resetToastMessage } from '@/components/snackBar/snackBarSlice';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { WalkthroughProvider } from '@/components/walkthrough/WalkthroughProvider';
import { useSpanishDisclaimerOnLogin } from '@/features/hubs/account/settings/language/useSpanishDisclaimerOnLogin';
import { setCurrentFocusedTab } from '@/features/shopper/splash/model/splashSlice';
import { PromptsHeld } from '@/features/hubs/shop/model/promptsHeld';
import {
  loadInitialDataRequest,
  retryHomeData,
} from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import type { InitialTab } from '@/features/shopper/splash/model/useInitialTabDetermination';
import { PromoCodeOutcome } from '@/features/rewards/spends/redeem/PromoCodeOutcome';
import { onStatusChange } from '@/features/paying/orders/model/orderActions';
import { getUpcomingPaymentsRequest } from '@/features/paying/orders/model/orderManagementSlice';
import {
  selectInitialDataStatus,
  selectIsHomeDataIncomplete,
  selectIsUpdateRequired,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { AppTourTooltip } from '../appTour/AppTourTooltip';
import { roundedRectangleSvgPath } from '../appTour/roundedRectangleSvgPath';
import { TabTourStep } from '../appTour/TabTourStep';
import { useFollowMovedAccount } from '../hooks/useFollowMovedAccount';
import { useRetryWhenBack } from '../hooks/useRetryWhenBack';
import { useScreensAhead } from '../hooks/useScreensAhead';
import { useSignedInHooks } from '../hooks/useSignedInHooks';
import { screenOf } from '../routes/RouteStack';
import { getActiveRouteName } from '../routes/service';
import { TabBar } from '../tabs/TabBar';
import { TabIcon } from '../tabs/TabIcon';
import { tabs, type BarTab } from '../tabs/tabs';
import { useCachedIsShowEarnTabEnabled } from '../tabs/useCachedIsShowEarnTabEnabled';
import { useEarnTabNews } from '../tabs/useEarnTabNews';
import { UpdateAppModal } from '../UpdateAppModal';

export type ProtectedStackProps = {
  /** The bar waits for the first flags, which decide about its tabs. */
  showTab: boolean;
  showVorplaCard: boolean;
  initialTab?: InitialTab;
};

const Tabs = createBottomTabNavigator();

export function ProtectedStack({ showTab, showVorplaCard, initialTab }: ProtectedStackProps) {
  const dispatch = useAppDispatch();
  const { colors } = useAppTheme();
  const shownTabs = useShownTabs(showVorplaCard);
  const firstTab = shownTabs.find(({ name }) => name === (initialTab as string))?.name ?? shownTabs[0].name;
  // A press on the tab that the app opens with is a second one.
  const lastPressed = useRef<string>(firstTab);
  const isAskedAhead = useRef(false);
  const isUpdateRequired = useAppSelector(selectIsUpdateRequired);
  const { isPending: isDisclaimerPending, disclaimer } = useSpanishDisclaimerOnLogin();
  const store = useStore<RootState>();
  const pressEarnTab = useEarnTabNews(shownTabs.some(({ name }) => name === 'EarnTab'));

  const press = (tab: BarTab, navigation: BottomTabNavigationProp<ParamListBase>) => {
    (phonePlatform === 'ios' ? vibrationLightImpact : vibrationEffectClick)();
    if (!tab.keepsToast) dispatch(resetToastMessage());
    if (tab.name === 'EarnTab') pressEarnTab(getActiveRouteName(navigation.getState()), lastPressed.current);
    const isRepeated = lastPressed.current === tab.name;
    lastPressed.current = tab.name;
    if (isRepeated) {
      // A second press leads to the tab's first screen, which scrolls up when it is already on.
      const active = getActiveRouteName(navigation.getState());
      const scrollUp = active === tab.firstScreen || active === tab.name;
      const root = tab.pressedAgain?.(active) ?? { screen: tab.firstScreen, params: { scrollUp } };
      navigation.navigate<string>(tab.name, root);
    } else if (tab.name === 'Orders' && !isAskedAhead.current) {
      dispatch(onStatusChange('upcoming-payments'));
    }
    isAskedAhead.current = false;
    return isRepeated;
  };

  /** What the orders begin with is asked for as a finger comes down on their tab: it is there with the screen, then. */
  const touch = (tab: BarTab) => {
    if (tab.name !== 'Orders' || lastPressed.current === 'Orders') return;
    dispatch(onStatusChange('upcoming-payments'));
    if (selectIsStandardUser(store.getState())) dispatch(getUpcomingPaymentsRequest());
    isAskedAhead.current = true;
  };

  return (
    <WalkthroughProvider
      accessibilityLabel={i18n.t('appTour.title')}
      tooltipComponent={AppTourTooltip}
      svgMaskPath={roundedRectangleSvgPath}
    >
      <PromptsHeld value={isUpdateRequired || isDisclaimerPending}>
        <Tabs.Navigator
          initialRouteName={firstTab}
          backBehavior="history"
          tabBar={(bar) => <TabBar {...bar} />}
          screenOptions={{
            headerShown: false,
            tabBarActiveTintColor: colors.primary,
            tabBarInactiveTintColor: colors.texts.secondary,
            tabBarStyle: showTab ? undefined : styles.hidden,
          }}
        >
          {shownTabs.map((tab) => (
            <Tabs.Screen
              key={tab.name}
              name={tab.name}
              component={screenOf(tab.row)}
              options={{
                popToTopOnBlur: tab.opensFresh,
                tabBarButtonTestID: tab.testID,
                tabBarButton: (button) => (
                  <PlatformPressable
                    {...button}
                    onPressIn={() => touch(tab)}
                    style={[button.style, styles.button]}
                  />
                ),
                tabBarLabel: ({ color }) => (
                  <VorplaTextV2
                    fsClass="fs-unmask"
                    numberOfLines={1}
                    adjustsFontSizeToFit
                    maxFontSizeMultiplier={1.2}
                    style={[styles.label, { color }]}
                  >
                    {i18n.t(tab.label)}
                  </VorplaTextV2>
                ),
                tabBarIcon: ({ color, focused }) => (
                  <TabTourStep tab={tab.name} isCopy={focused}>
                    <TabIcon tab={tab} color={color} />
                  </TabTourStep>
                ),
              }}
              listeners={({ navigation }) => ({
                focus: () => {
                  dispatch(setCurrentFocusedTab(tab.name));
                },
                tabPress: (event) => {
                  if (press(tab, navigation)) event.preventDefault();
                },
              })}
            />
          ))}
        </Tabs.Navigator>
      </PromptsHeld>
      <PromoCodeOutcome />
      {isUpdateRequired ? <UpdateAppModal isVisible /> : disclaimer}
      <SignedInServices showVorplaCard={showVorplaCard} />
    </WalkthroughProvider>
  );
}

/** What acts beside the tabs. On its own, so that what it hears of doesn't draw all of them anew. */
function SignedInServices({ showVorplaCard }: { showVorplaCard: boolean }) {
  useHomeData();
  useFollowMovedAccount();
  useSignedInHooks(showVorplaCard);
  useScreensAhead();
  return null;
}

function useShownTabs(showVorplaCard: boolean): BarTab[] {
  const showProducts = useProductTabInNavBarEnabled();
  const showEarn = useCachedIsShowEarnTabEnabled();
  const isGuestUser = useIsAGuestUser();
  const isSimpleSignupUser = useIsSimpleSignupUser();
  const isAccountMoved = useAccountTabRelocationEnabled();
  const facts = {
    showVorplaCard,
    showProducts,
    showEarn,
    isAccountMoved,
    isVisitor: isGuestUser || isSimpleSignupUser,
  };
  return useAppSelector(
    (state) => tabs.filter(({ isShown }) => isShown?.({ state, ...facts }) ?? true),
    shallowEqual,
  );
}

/** Flags, cohorts and the other data of the shop's home, which half the app goes by. */
function useHomeData(): void {
  const dispatch = useAppDispatch();
  const isGuestUser = useIsAGuestUser();
  const isSimpleSignupUser = useIsSimpleSignupUser();
  // The start asks before the tabs are drawn.
  const isAsked = useRef(useAppSelector((state) => selectInitialDataStatus(state) !== 'initial'));
  useEffect(() => {
    if (!isAsked.current) dispatch(loadInitialDataRequest(isGuestUser, isSimpleSignupUser));
    isAsked.current = false;
  }, [dispatch, isGuestUser, isSimpleSignupUser]);

  useRetryWhenBack(useAppSelector(selectIsHomeDataIncomplete), () =>
    dispatch(retryHomeData({ isGuestUser, isSimpleSignupUser })),
  );
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  // The longest label needs the whole width of a small phone's tab.
  button: { paddingHorizontal: 0 },
  label: { fontSize: 10, marginTop: -Spacing.FOUR },
});
