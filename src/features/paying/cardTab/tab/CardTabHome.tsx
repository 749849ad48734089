/*
 * Frames the card tab's first page: a header, and below it a set of tabs built from the route
 * table. Shoppers in single card mode get the card alone, without a tab row; others get a row on
 * top as soon as their mode is known. The navigator comes from the bottom-tabs library but is
 * placed at the top, so the height of the app's real bottom bar has to be passed through to the
 * screens by hand.
 */
import { use } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { useAccountTabRelocationEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import type { TextKey } from '@/core/i18n/tables';
import { PageFrame } from '@/components/page/PageFrame';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useShouldShowVcInfo } from '@/features/paying/virtualCards/model/useShouldShowVcInfo';
import { AccountNameIcon } from '@/features/shopper/profile/NameIcon';
import { screenOf } from '@/navigation/routes/RouteStack';
import { stackNamed } from '@/navigation/routes/routeTree';
import { isSingleCardMode } from '../model/cardTabHelpers';
import { useCardFacts } from '../model/useCardFacts';
import {
  BottomTabBarHeightContext,
  createBottomTabNavigator,
  type BottomTabBarProps,
} from '@react-navigation/bottom-tabs';

const Tabs = createBottomTabNavigator();

/**
 * Looked up by route name in `TopTabs`. A further screen placed in 'TabStack' needs an entry here,
 * or its tab has no text.
 */
const labels: Record<string, TextKey> = { VirtualCard: 'vcTab.virtualCard', Locations: 'vcTab.shopInStore' };

/** The tab's first page: its header over the card, and for some shoppers the map of stores beside it. */
export function CardTabHome() {
  const navigation = useNavigation();
  const facts = useCardFacts();
  const isSingle = isSingleCardMode(facts);
  // The hook has to stay on the left of `||`. On the right it would be skipped in single card
  // mode, and the number of hooks would change between renders.
  const hasQuestions = useShouldShowVcInfo() || isSingle;
  const isAccountHere = useAccountTabRelocationEnabled();
  // Read out here, above the inner navigator, which provides a height of its own to its screens.
  // `screenLayout` then puts this outer value back.
  const barBelow = use(BottomTabBarHeightContext);
  // Taken from the route tree, so a screen joins these tabs by naming 'TabStack' as its parent.
  // Below, single card mode drops all but 'VirtualCard', which is otherwise moved to the front.
  const rows = stackNamed('TabStack').children.map(({ row }) => row);

  return (
    <PageFrame
      header={{
        title: i18n.t('virtualCard'),
        leftElement: isAccountHere ? <AccountNameIcon /> : undefined,
        actionRight: hasQuestions
          ? {
              type: 'icon',
              icon: 'help-outline',
              iconSize: 24,
              accessibilityLabel: i18n.t('vcTab.questions'),
              onPress: () => navigation.navigate(isSingle ? 'SingleUseVirtualCardFAQ' : 'VirtualCardFAQ'),
            }
          : undefined,
      }}
    >
      <Tabs.Navigator
        initialRouteName="VirtualCard"
        screenOptions={{ headerShown: false, tabBarPosition: 'top' }}
        // These tabs lie on top: what lies below the screens is still the app's own bar.
        screenLayout={({ children }) => (
          <BottomTabBarHeightContext value={barBelow}>{children}</BottomTabBarHeightContext>
        )}
        tabBar={(bar) => !isSingle && facts.isModeKnown && <TopTabs {...bar} />}
      >
        {rows
          .filter(({ name }) => name === 'VirtualCard' || !isSingle)
          .sort((one) => (one.name === 'VirtualCard' ? -1 : 1))
          .map((row) => (
            <Tabs.Screen key={row.name} name={row.name} getComponent={() => screenOf(row)} />
          ))}
      </Tabs.Navigator>
    </PageFrame>
  );
}

/**
 * Replaces the library's own bar. The selected tab follows the navigator's `state`, so it is also
 * right when something other than a press here changes the screen.
 */
function TopTabs({ state, navigation }: BottomTabBarProps) {
  return (
    <View role="tablist" style={styles.bar}>
      {state.routes.map(({ key, name }, index) => (
        <Pressable
          key={key}
          role="tab"
          aria-selected={index === state.index}
          style={[styles.tab, index === state.index && styles.chosen]}
          onPress={() => navigation.navigate(name)}
        >
          <VorplaTextV2 dynamicType="Subhead" color={index === state.index ? 'primary' : 'info'}>
            {i18n.t(labels[name])}
          </VorplaTextV2>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * Each tab has a transparent border of 2, and choosing one only colours it, so the text doesn't
 * shift when the selection moves.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.divider,
  },
  tab: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  chosen: { borderColor: theme.colors.action },
});
