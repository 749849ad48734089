/*
 * Draws a dialog over the whole screen, with a grid of tiles for the open tabs and a row of
 * buttons below it. It keeps no state of its own: the tabs come in as props, and a press only
 * calls back to the owner, who changes them. While it is shown it also asks for a picture of each
 * tab that has none, spread out over time. Until a picture comes back through the `tabs` prop, the
 * tile shows the page's address and a notice.
 */
import { useEffect, useEffectEvent } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/webImage';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { useInsets } from '@/components/containers/useInsets';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { BrowserTab } from '../model/tabTypes';

type Props = {
  tabs: BrowserTab[];
  isVisible: boolean;
  onSelectTab: (id: string) => void;
  onCloseTab: (id: string) => void;
  onCloseAllTabs: () => void;
  onAddNewTab: () => void;
  onDone: () => void;
  /** Asked for a picture of a tab's page. */
  captureTabScreenshot?: (id: string) => void;
};

/**
 * The wait before the first tile's picture; each further place in the grid adds NEXT_CAPTURE_MS to
 * it.
 */
const FIRST_CAPTURE_MS = 100;
const NEXT_CAPTURE_MS = 200;

/** All open pages side by side, over the whole screen. */
export function TabManagement({ isVisible, ...overview }: Props) {
  // The overview is unmounted while hidden, not just covered. That runs the cleanup of its effect,
  // so pictures still waiting for their turn are no longer asked for.
  return isVisible ? <Overview {...overview} /> : null;
}

function Overview({ tabs, captureTabScreenshot, ...actions }: Omit<Props, 'isVisible'>) {
  const insets = useInsets();
  // Half of the frame's width less 48, so a frame of 390 gives tiles of 171. Two tiles, the gap
  // between them and the padding at both sides must fit in one row, so the 48 has to cover three
  // times GUTTER.
  const width = (useFrameWidth() - 48) / 2;

  // One after the other: a picture of a page takes a while.
  const missing = tabs.flatMap(({ id, screenshot }, place) => (screenshot ? [] : [`${place} ${id}`])).join();
  // Calls the newest `captureTabScreenshot` without making it a dependency of the effect, so that
  // an owner who passes a new function on each render doesn't start the timers over.
  const capture = useEffectEvent((id: string) => captureTabScreenshot?.(id));
  // `missing` is text such as "0 tab-5,2 tab-9", which React compares by value: a new `tabs` array
  // with the same gaps leaves the timers alone. Here the two pictures are asked for after 100 and
  // 500 ms. Once one arrives the text changes, and the rest are timed anew from then. With no gaps
  // the text is empty, its only entry has no id, and no timer is set. The split relies on ids
  // without a space or comma.
  useEffect(() => {
    const timers = missing.split(',').flatMap((entry) => {
      const [place, id] = entry.split(' ');
      return id ? [setTimeout(() => capture(id), Number(place) * NEXT_CAPTURE_MS + FIRST_CAPTURE_MS)] : [];
    });
    return () => timers.forEach(clearTimeout);
  }, [missing]);

  // The order within a tile matters. The Pressable fills the tile and lies over title and picture,
  // so a press anywhere opens the tab. The close button comes after it and therefore stays on top
  // in its corner.
  return (
    <View
      role="dialog"
      aria-label={i18n.t('webView.tabs.title')}
      style={[StyleSheet.absoluteFill, styles.screen, { paddingTop: insets.top }]}
    >
      <ScrollView contentContainerStyle={styles.grid}>
        {tabs.map((tab) => (
          <View key={tab.id} style={[styles.tile, { width }, tab.isActive && styles.active]}>
            <View style={styles.head}>
              <VorplaTextV2 dynamicType="Footnote" fontWeight="medium" numberOfLines={1}>
                {tab.title}
              </VorplaTextV2>
            </View>
            <View style={styles.preview}>
              {tab.screenshot ? (
                <Image source={tab.screenshot} accessibilityLabel="" style={StyleSheet.absoluteFill} />
              ) : (
                <>
                  <VorplaTextV2 dynamicType="Caption1" color="info" numberOfLines={2}>
                    {tab.url}
                  </VorplaTextV2>
                  <VorplaTextV2 dynamicType="Caption1" color="info">
                    {i18n.t('webView.tabs.noScreenshot')}
                  </VorplaTextV2>
                </>
              )}
            </View>
            <Pressable
              role="button"
              accessibilityLabel={i18n.t('webView.tabs.open', { title: tab.title })}
              onPress={() => actions.onSelectTab(tab.id)}
              style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
            />
            <BaseButton
              type="icon"
              icon="close"
              iconSize={16}
              hitSlop={10}
              accessibilityLabel={i18n.t('webView.tabs.close', { title: tab.title })}
              onPress={() => actions.onCloseTab(tab.id)}
              style={styles.close}
            />
          </View>
        ))}
      </ScrollView>
      <View style={[styles.foot, { paddingBottom: insets.bottom + Spacing.EIGTH }]}>
        <BaseButton
          text={i18n.t('webView.tabs.closeAll')}
          onPress={actions.onCloseAllTabs}
          style={styles.end}
        />
        <BaseButton
          type="icon"
          icon="add"
          iconSize={24}
          color={theme.colors.whiteText}
          accessibilityLabel={i18n.t('webView.tabs.add')}
          onPress={actions.onAddNewTab}
          style={styles.add}
        />
        <BaseButton text={i18n.t('done')} onPress={actions.onDone} style={styles.end} />
      </View>
    </View>
  );
}

/**
 * The close button is as wide as the head's right padding, 36, so that a long title is cut off
 * before it reaches the button. `active` has to follow `tile` in the style list for its border to
 * win.
 */
const styles = StyleSheet.create({
  screen: { zIndex: 100, backgroundColor: theme.colors.background },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GUTTER, padding: GUTTER },
  tile: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.colors.border,
  },
  active: { borderColor: theme.colors.action, borderWidth: 2 },
  head: {
    height: 36,
    justifyContent: 'center',
    paddingLeft: Spacing.EIGTH,
    paddingRight: 36,
    backgroundColor: theme.colors.backgroundSecondary,
  },
  close: { position: 'absolute', top: 0, right: 0, width: 36, height: 36 },
  preview: { height: 120, padding: Spacing.EIGTH, gap: Spacing.FOUR },
  pressed: { backgroundColor: theme.colors.backgroundGrayTransparent },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: Spacing.EIGTH,
    paddingHorizontal: GUTTER,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.divider,
  },
  end: { minWidth: 80, minHeight: 44 },
  add: { width: 48, height: 48, borderRadius: 24, backgroundColor: theme.colors.action },
});
