/*
 * Shows items as pages of a horizontal pager, with dots below and an optional timer that turns
 * them. Scrolling drives everything: the offset animates the pages' size and position, and its
 * rounded value becomes the current page. Dots and timer merely scroll the pager, and the page
 * number follows from that. The timer pauses while the pager is dragged or holds focus, and
 * doesn't run when the system asks for reduced motion. A single item is drawn without any of this.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  type ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useIsFocused } from '@react-navigation/native';
import { useReducedMotion } from 'react-native-reanimated';
import { markChosen } from '@/platform/chosen';
import { i18n } from '@/core/i18n/i18n';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';

type Props<Item> = {
  data: readonly Item[];
  renderItem: (page: { item: Item; index: number }) => ReactNode;
  aspectRatio?: number;
  /** The pages turn by themselves, and by hand. Without it only the dots turn them. */
  autoScroll?: boolean;
  /** Names the pager for screen readers, and lets pages without controls of their own be turned by hand or keyboard. */
  swipeLabel?: string;
  /**
   * Width of one page, by default the frame's. The height is still worked out from the frame's
   * width.
   */
  sliderWidth?: number;
  enablePagination?: boolean;
  disablePaginationBackground?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  paginationContainerStyle?: StyleProp<ViewStyle>;
};

const TURN_AFTER_MS = 5000;
/**
 * Size of the current page. Its neighbours get the square of this, 0.81.
 */
const SCALE = 0.9;
/** How far the neighbours are drawn in, so that their edges show. Less in a narrow window, or they would overlap. */
const offsetAt = (width: number) => Math.min(50, 0.128 * width);
export const DOTS_HEIGHT = 16;

/** Shows one item a page. */
export function Carousel<Item>({
  data,
  renderItem,
  aspectRatio,
  autoScroll = false,
  swipeLabel,
  sliderWidth,
  enablePagination = true,
  disablePaginationBackground,
  containerStyle,
  paginationContainerStyle,
}: Props<Item>) {
  const frameWidth = useFrameWidth();
  const width = sliderWidth ?? frameWidth;
  const size = { width, height: frameWidth / (aspectRatio || 1) };
  const count = data.length;
  const pager = useRef<ScrollView>(null);
  // Kept in state so that one value lasts as long as the component. A new one on each render would
  // cut the pages off from the scroll position.
  const [offset] = useState(() => new Animated.Value(0));
  const [page, setPage] = useState(0);
  // A page that is being pressed, or has the keyboard's focus, stays.
  const [isHeld, setIsHeld] = useState(false);
  const isStill = useReducedMotion();

  // All hooks stand above this return. The number of items can therefore pass from one to several
  // without changing the order of hooks, which React forbids.
  if (count <= 1) {
    return (
      <View style={[{ width: frameWidth }, containerStyle]}>
        {count === 1 && (
          <View style={[styles.page, { width }]}>{renderItem({ item: data[0], index: 0 })}</View>
        )}
      </View>
    );
  }

  // The native side moves the pages without waiting for JavaScript; the listener just keeps the
  // page number. It changes halfway: at a width of 400, an offset of 190 rounds to page 0 and 210
  // to page 1.
  const follow = Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
    useNativeDriver: true,
    listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setPage(Math.round(nativeEvent.contentOffset.x / width)),
  });
  const hold = () => setIsHeld(true);
  const release = () => setIsHeld(false);
  // Doesn't set the page itself, as the scroll events do that. The timer wraps around: on the last
  // of three pages (2 + 1) % 3 is 0, which scrolls back to the start.
  const turnTo = (next: number) => pager.current?.scrollTo({ x: next * width });

  return (
    <View style={[{ width: frameWidth }, containerStyle]} onFocus={hold} onBlur={release}>
      <Animated.ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        scrollEnabled={autoScroll || !!swipeLabel}
        {...(swipeLabel && { tabIndex: 0, role: 'group', 'aria-label': swipeLabel })}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        onScrollBeginDrag={hold}
        onScrollEndDrag={release}
        style={[styles.pager, size]}
      >
        {data.map((item, index) => {
          // Maps the scroll offset to a value for this page: the previous page showing, this one,
          // or the next. For index 1 at a width of 400 the stops are 0, 400 and 800. Beyond them
          // the value stays at its end.
          const around = (outputRange: number[]) =>
            offset.interpolate({
              inputRange: [index - 1, index, index + 1].map((place) => place * width),
              outputRange,
              extrapolate: 'clamp',
            });
          // A page to the right of the current one moves left, and one to the left moves right, so
          // both show an edge. At a width of 400 the shift is 50, at 320 it is 40.96.
          const transform = [
            { translateX: around([-offsetAt(width), 0, offsetAt(width)]) },
            { scale: around([SCALE ** 2, SCALE, SCALE ** 2]) },
          ];
          // The outer view keeps the full page width, so the pager's stops don't move. Only the
          // inner one is shifted and scaled.
          return (
            <View key={index} style={size}>
              <Animated.View style={[styles.page, size, { transform }]}>
                {renderItem({ item, index })}
              </Animated.View>
            </View>
          );
        })}
      </Animated.ScrollView>
      {autoScroll && !isHeld && !isStill && (
        <TurnsPages key={page} onTurn={() => turnTo((page + 1) % count)} />
      )}
      {enablePagination && (
        <View
          style={[styles.dots, !disablePaginationBackground && styles.dotsGround, paginationContainerStyle]}
        >
          {data.map((_, index) => (
            <Pressable
              key={index}
              accessibilityRole="button"
              accessibilityLabel={i18n.t('carousel.page', { page: index + 1, total: count })}
              {...markChosen('button', index === page)}
              hitSlop={{ top: 8, bottom: 8 }}
              onPress={() => turnTo(index)}
              style={styles.dotRoom}
            >
              <View style={[styles.dot, index === page && styles.currentDot]} />
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}

/** On its own, so that the pages aren't drawn anew whenever their screen comes to the front. */
function TurnsPages({ onTurn }: { onTurn: () => void }) {
  // Stops the timer while another screen covers this one, and starts a full wait on return.
  const isInFront = useIsFocused();
  // Calls the latest onTurn without making it a dependency, so a new function on each render
  // doesn't restart the wait. The parent's key does restart it whenever the page changes, even by
  // hand.
  const turn = useEffectEvent(onTurn);
  useEffect(() => {
    if (!isInFront) return undefined;
    const timer = setInterval(() => turn(), TURN_AFTER_MS);
    return () => clearInterval(timer);
  }, [isInFront]);
  return null;
}

const styles = StyleSheet.create({
  pager: { flexGrow: 0 },
  page: { alignItems: 'center', justifyContent: 'center' },
  dots: { flexDirection: 'row', justifyContent: 'center', height: DOTS_HEIGHT },
  dotsGround: { backgroundColor: theme.colors.backgrounds.white },
  dotRoom: { paddingHorizontal: Spacing.TWO, paddingVertical: Spacing.FOUR },
  dot: { width: 8, height: 8, borderRadius: 8, backgroundColor: theme.colors.dividerV2 },
  currentDot: { backgroundColor: theme.colors.backgroundDarkPurple },
});
