/*
 * Draws the browser's top bar: a back button, a middle part and a close button. BrowserHeader
 * keeps `place` and `onClose` for itself and hands its other props to one of two middles, chosen
 * by whether `tabCount` is given. PlainBar swaps the logo for the address once `isAddressShown` is
 * true; TabBar shows the address from the start and adds refresh, search and a tab counter. Both
 * put the store's cashback under the address. No component here keeps state of its own: the caller
 * owns it, and presses go back through the callbacks.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useCashbackEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { CashbackIcon } from '@/components/icons/CashbackIcon';
import { VorplaLogoIcon } from '@/components/icons/VorplaLogoIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { displayForm, publicForm } from '../model/addressHelpers';
import type { useHeaderOnScroll } from './useHeaderOnScroll';

type Props = {
  url: string;
  merchant: Store | null;
  canGoBack: boolean;
  /** The brand is shown until the page has been there for a moment. */
  isAddressShown: boolean;
  /** With tabs: how many there are. */
  tabCount?: number;
  /**
   * `style` carries the animated height, and `isShown` takes the header away from keyboard and
   * screen reader. Both have to come from the same hook call, or a header of height 0 could still
   * be reached.
   */
  place: Pick<ReturnType<typeof useHeaderOnScroll>, 'isShown' | 'style'>;
  onGoBack: () => void;
  onRefresh: () => void;
  onSearch: () => void;
  onTabs: () => void;
  onClose: () => void;
};

/** Where the shopper is, and the ways on from there. */
export function BrowserHeader({ place, onClose, ...bar }: Props) {
  return (
    // What is scrolled out of sight can't be reached by keyboard either.
    <Animated.View
      style={[styles.header, place.style]}
      aria-hidden={!place.isShown}
      {...{ inert: !place.isShown }}
    >
      <BaseButton
        type="icon"
        icon="chevron-left"
        iconSize={32}
        accessibilityLabel={i18n.t('webView.headerBar.goBack')}
        disabled={!bar.canGoBack}
        onPress={bar.onGoBack}
        style={styles.side}
      />
      {bar.tabCount === undefined ? <PlainBar {...bar} /> : <TabBar {...bar} tabCount={bar.tabCount} />}
      <BaseButton
        type="icon"
        icon="close"
        iconSize={26}
        testID="close-browser"
        onPress={onClose}
        style={styles.side}
      />
    </Animated.View>
  );
}

/**
 * The same two props that BrowserHeader takes out before its spread, so a prop newly added to
 * `Props` reaches both middles.
 */
type BarProps = Omit<Props, 'place' | 'onClose'>;

function PlainBar({ url, merchant, isAddressShown }: BarProps) {
  return (
    <View style={styles.centre}>
      {isAddressShown ? (
        <>
          <VorplaTextV2 dynamicType="Footnote" numberOfLines={1} ellipsizeMode="head">
            {displayForm(publicForm(url))}
          </VorplaTextV2>
          <Cashback store={merchant} />
        </>
      ) : (
        <VorplaLogoIcon width={20} height={24} containerStyle={styles.logo} fsClass="fs-unmask" />
      )}
    </View>
  );
}

/**
 * `tabCount` is handed over apart from the spread because the check for undefined narrows that one
 * property, not the whole `bar` object. A count of 0 leads here too, and is shown and read out as
 * 1.
 */
function TabBar({ url, merchant, tabCount, onRefresh, onSearch, onTabs }: BarProps & { tabCount: number }) {
  // With `||` an empty address gives way to the placeholder as well, which `??` would let through.
  // The text drawn and the label read out share this value.
  const address = displayForm(publicForm(url)) || i18n.t('webView.headerBar.noAddress');
  return (
    <>
      <View style={styles.bar}>
        <BaseButton
          type="icon"
          icon="refresh"
          iconSize={20}
          accessibilityLabel={i18n.t('webView.headerBar.refresh')}
          onPress={onRefresh}
          style={styles.refresh}
        />
        <View style={styles.centre}>
          <Pressable
            role="button"
            accessibilityLabel={i18n.t('webView.headerBar.search', { address })}
            onPress={onSearch}
            style={({ pressed }) => [styles.address, pressed && styles.pressed]}
          >
            <VorplaTextV2 dynamicType="Footnote" numberOfLines={1} ellipsizeMode="middle">
              {address}
            </VorplaTextV2>
          </Pressable>
          <Cashback store={merchant} />
        </View>
      </View>
      <BaseButton
        testID="open-tabs"
        accessibilityLabel={i18n.t('webView.headerBar.tabs', { count: tabCount || 1 })}
        hitSlop={15}
        onPress={onTabs}
        style={styles.counter}
        text={String(tabCount || 1)}
        textProps={{ dynamicType: 'Footnote', fontWeight: 'bold' }}
      />
    </>
  );
}

function Cashback({ store }: { store: Store | null }) {
  // The flag's hook stands in the condition, so it runs on every render. Put behind a check of
  // `store`, it would change the order of hooks when the store arrives.
  const program = useCashbackEnabled() ? store?.cashback_program : null;
  if (!program) return null;
  return (
    <View style={styles.cashback}>
      <CashbackIcon width={12} height={12} />
      <VorplaTextV2 dynamicType="Caption1" color="success">
        {i18n.t(program.is_up_to ? 'cashback.upTo' : 'cashback.back', { cashback: program.cashback_rate })}
      </VorplaTextV2>
    </View>
  );
}

/**
 * `overflow: 'hidden'` in `header` clips the 44 point buttons while the height shrinks to 0;
 * without it they would stick out over the page. The counter is at least 26 wide, and margins of 9
 * on both sides bring it to 44, like the side buttons.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.FOUR,
    paddingHorizontal: Spacing.EIGTH,
    overflow: 'hidden',
    backgroundColor: theme.colors.card,
  },
  side: { width: 44, height: 44 },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 32, height: 32 },
  bar: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingRight: Spacing.EIGTH,
    borderRadius: 22,
    backgroundColor: theme.colors.backgroundSecondary,
  },
  refresh: { width: 44, height: 44 },
  address: { alignSelf: 'stretch', justifyContent: 'center', flexGrow: 1, minHeight: 24 },
  pressed: { opacity: 0.6 },
  counter: {
    minWidth: 26,
    height: 26,
    marginHorizontal: 9,
    borderWidth: 2,
    borderRadius: 6,
    borderColor: theme.colors.action,
  },
  cashback: { flexDirection: 'row', alignItems: 'center', gap: Spacing.FOUR },
});
