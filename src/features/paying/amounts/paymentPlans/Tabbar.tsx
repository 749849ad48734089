/*
 * Lays pages out in a horizontal pager beneath a bar of tabs. The scroll offset is the one source
 * of truth: swiping and pressing a tab both move the pager, and its scroll events then move the
 * mark and update the selected index. The mark follows through a shared value, without a render
 * per event, while React state changes only when another page becomes the nearest.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = {
  /**
   * Needs at least one route, since the bar's width is divided by their number. Keys must be
   * distinct; they identify both the tab and its page.
   */
  tabRoutes: { key: string; title: string; component: ReactNode }[];
};

const TABBAR_HEIGHT = 44;
/**
 * Inset of the mark on every side, taken off twice in the tab width and used again in the styles.
 * The two must agree for the mark to end flush.
 */
const TABBAR_INNER_CONTAINER_PADDING = 3;

/** Pages side by side, from gutter to gutter, under a bar whose mark glides along with them. */
export function Tabbar({ tabRoutes }: Props) {
  // Width of one page and so the length of one paging step. The pager has to be exactly this wide,
  // or pages would stop off their edges.
  const width = useFrameWidth() - 2 * GUTTER;
  // With a width of 343 and two tabs: (343 - 6) / 2 = 168.5.
  const tabWidth = (width - 2 * TABBAR_INNER_CONTAINER_PADDING) / tabRoutes.length;
  const pager = useRef<ScrollView>(null);
  const [index, setIndex] = useState(0);
  // Measured in pages, fractions included: 0 is the first page, 0.5 halfway to the second.
  const position = useSharedValue(0);
  const glide = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() * tabWidth }] }));

  // At width 343, an offset of 171.5 gives position 0.5, which moves the mark by 84.25 and rounds
  // to page 1.
  const follow = (offset: number) => {
    position.set(offset / width);
    const nearest = Math.round(offset / width);
    // Scroll events come many times per swipe; most leave the nearest page as it was and need no
    // state update.
    if (nearest === index) return;
    setIndex(nearest);
  };

  // A press only scrolls, and the index follows from the scroll events. All pages stay mounted, so
  // those out of view are hidden from screen readers.
  return (
    <>
      <View role="tablist" style={styles.bar}>
        <Animated.View style={[styles.mark, { width: tabWidth }, glide]} />
        {tabRoutes.map(({ key, title }, place) => (
          <Pressable
            key={key}
            role="tab"
            aria-selected={place === index}
            onPress={() => pager.current?.scrollTo({ x: place * width })}
            style={styles.tab}
          >
            <VorplaTextV2
              dynamicType="Subhead"
              color={place === index ? 'secondary' : 'info'}
              fontWeight={place === index ? 'bold' : undefined}
            >
              {title}
            </VorplaTextV2>
          </Pressable>
        ))}
      </View>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        tabIndex={0}
        aria-label={tabRoutes[index]?.title}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      >
        {tabRoutes.map(({ key, component }, place) => (
          <View key={key} aria-hidden={place !== index} style={[styles.page, { width }]}>
            {component}
          </View>
        ))}
      </ScrollView>
    </>
  );
}

/**
 * The mark is positioned absolutely, so it takes no room from the tabs, and it is rendered before
 * them, so their titles lie on top.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: TABBAR_HEIGHT,
    borderRadius: TABBAR_HEIGHT / 2,
    backgroundColor: theme.colors.backgroundGrayTransparent,
  },
  mark: {
    position: 'absolute',
    top: TABBAR_INNER_CONTAINER_PADDING,
    bottom: TABBAR_INNER_CONTAINER_PADDING,
    left: TABBAR_INNER_CONTAINER_PADDING,
    borderRadius: TABBAR_HEIGHT / 2,
    backgroundColor: theme.colors.card,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  page: { gap: Spacing.SIXTEEN },
});
