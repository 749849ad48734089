/*
 * Lays out a search field with an optional element at its left and at most one button at its
 * right. Props that the bar doesn't name itself go on to `SearchBar`; the named ones decide what
 * stands on either side. The categories and filter buttons share one square frame, and the
 * categories button also carries a target for the app tour and an icon that is animated when it
 * mounts.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useIsFocused } from '@react-navigation/native';
import { phonePlatform } from '@/platform/device';
import { i18n } from '@/core/i18n/i18n';
import { Badge } from '@/components/badges/Badge';
import { BaseButton } from '@/components/buttons/BaseButton';
import { FlatPageInfoIcon } from '@/components/icons/FlatPageInfoIcon';
import { GUTTER } from '@/components/page/frame';
import { SearchBar, type SearchBarProps } from '@/components/search/SearchBar';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { WalkthroughStep } from '@/components/walkthrough/WalkthroughStep';
import type { WalkthroughStepInfo } from '@/components/walkthrough/walkthroughContext';

/**
 * `copilot` is left out because the tour is set up through `tourStepProps`, which wraps the field
 * from outside.
 */
type Props = Omit<SearchBarProps, 'copilot'> & {
  containerStyle?: StyleProp<ViewStyle>;
  /** Makes the field a step of the app's tour. */
  tourStepProps?: WalkthroughStepInfo;
  onGoBack?: () => void;
  /** In place of the back button. */
  renderLeftElement?: () => ReactNode;
  /** At the right stands one of these three: the first that is given. */
  onCancel?: () => void;
  /**
   * A flag and its handler are needed together: with either of them missing, the choice moves on
   * to the next button.
   */
  showCategoriesMenu?: boolean;
  onCategoriesMenuPress?: () => void;
  showFilterMenu?: boolean;
  onFilterMenuPress?: () => void;
};

/** The top bar of every screen that searches. */
export function HeaderSearchBar({
  containerStyle,
  tourStepProps,
  onGoBack,
  renderLeftElement,
  onCancel,
  showCategoriesMenu,
  onCategoriesMenuPress,
  showFilterMenu,
  onFilterMenuPress,
  ...fieldProps
}: Props) {
  // Both are read here but stay in `fieldProps`, so the field gets them as well: a count of 5
  // labels the filter button and also changes the icon colour of a field that can be typed into.
  const { backgroundColor, filterBadgeCount } = fieldProps;
  let right: ReactNode = null;
  if (onCancel) {
    right = <BaseButton text={i18n.t('cancel')} accessibilityLabel={i18n.t('cancel')} onPress={onCancel} />;
  } else if (showCategoriesMenu && onCategoriesMenuPress) {
    right = <CategoriesButton backgroundColor={backgroundColor} onPress={onCategoriesMenuPress} />;
  } else if (showFilterMenu && onFilterMenuPress) {
    right = (
      <FilterButton backgroundColor={backgroundColor} count={filterBadgeCount} onPress={onFilterMenuPress} />
    );
  }
  // A `renderLeftElement` that gives null leaves the place empty, even when `onGoBack` is set.
  const left = renderLeftElement
    ? renderLeftElement()
    : onGoBack && (
        <BaseButton
          type="icon"
          icon={phonePlatform === 'ios' ? 'arrow-back-ios' : 'arrow-back'}
          iconSize={24}
          hitSlop={10}
          activeOpacity={0.7}
          accessibilityLabel={i18n.t('goBack')}
          onPress={onGoBack}
          style={styles.back}
        />
      );
  // Both wrappers below take the free width through `styles.field`. Going from one to the other
  // while mounted makes React build the field anew, and the typed text is lost with its state.
  const field = <SearchBar {...fieldProps} />;

  return (
    <View style={[styles.bar, containerStyle]}>
      {left}
      {tourStepProps ? (
        <WalkthroughStep {...tourStepProps} style={styles.field}>
          {field}
        </WalkthroughStep>
      ) : (
        <View style={styles.field}>{field}</View>
      )}
      {right && <View style={styles.right}>{right}</View>}
    </View>
  );
}

type ButtonProps = { backgroundColor?: string; onPress: () => void };

/**
 * The default background also applies when `undefined` is passed on, as happens when the bar has
 * no `backgroundColor`. The rest holds `onPress`, `testID` and the children.
 */
function SquareButton({
  backgroundColor = theme.colors.background,
  label,
  ...props
}: ButtonProps & { label: string; testID: string; children: ReactNode }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={4}
      style={[styles.square, { backgroundColor }]}
      {...props}
    />
  );
}

/**
 * The tour target is an empty layer beside the button, not around it. It is drawn first, so the
 * button lies on top of it and still gets the taps.
 */
function CategoriesButton(props: ButtonProps) {
  const isInFront = useIsFocused();
  return (
    <View>
      {/* Screens further back have the button too, and the tour must not point at theirs. */}
      {isInFront && (
        <WalkthroughStep name="menuIcon" order={2} text={i18n.t('appTour.step2')} style={styles.tourTarget}>
          {null}
        </WalkthroughStep>
      )}
      <SquareButton label={i18n.t('headerSearchBar.categories')} testID="categoriesMenu" {...props}>
        <MenuIcon />
      </SquareButton>
    </View>
  );
}

/** Four tiles that spring up one after the other, once. */
function MenuIcon() {
  // The initialiser makes one value per mount, so another render doesn't throw the progress back
  // to 0.
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The progress runs to 4, one unit for each tile.
    const animation = Animated.timing(progress, { toValue: 4, duration: 500, useNativeDriver: true });
    animation.start();
    return () => animation.stop();
  }, [progress]);
  return (
    <View style={styles.tiles}>
      {[0, 1, 2, 3].map((place) => {
        // Tile 1 grows while the progress goes from 1 to 2: at 1.5 it has a scale of 0.7, tile 0
        // is at full size and tiles 2 and 3 wait at 0.4. Without the clamp tile 0 would go on
        // growing to 2.8.
        const scale = progress.interpolate({
          inputRange: [place, place + 1],
          outputRange: [0.4, 1],
          extrapolate: 'clamp',
        });
        return <Animated.View key={place} style={[styles.tile, { transform: [{ scale }] }]} />;
      })}
    </View>
  );
}

/**
 * Without a count, or with 0, the icon stands bare. From 1 up the number is in the label as well
 * as in the badge, so a screen reader gets it too.
 */
function FilterButton({ count = 0, ...props }: ButtonProps & { count?: number }) {
  const label =
    count > 0 ? i18n.t('headerSearchBar.filtersOn', { count }) : i18n.t('headerSearchBar.filters');
  return (
    <SquareButton label={label} testID="filterMenu" {...props}>
      {count > 0 ? (
        <Badge
          badgeContent="count"
          count={count}
          badgeBackgroundColor={theme.colors.backgrounds.violet}
          style={styles.count}
        >
          <FlatPageInfoIcon color={theme.colors.action} />
        </Badge>
      ) : (
        <FlatPageInfoIcon />
      )}
    </SquareButton>
  );
}

/**
 * The tiles fit exactly: 24 less a padding of 2 on each side leaves 20, which is two tiles of 9
 * and a gap of 2, so four of them wrap into two rows. The tour target reaches 11 and 9 beyond the
 * button's width of 40, which makes 60.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', padding: GUTTER, paddingTop: Spacing.EIGTH },
  back: { width: 36, height: 40, alignItems: 'flex-start' },
  field: { flex: 1 },
  right: { marginLeft: 12 },
  square: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: theme.colors.borderLight,
  },
  // The tour cuts its hole this much inside of what it is pointed at.
  tourTarget: { ...StyleSheet.absoluteFill, left: -11, right: -9 },
  tiles: { width: 24, height: 24, padding: 2, flexDirection: 'row', flexWrap: 'wrap', gap: 2 },
  tile: { width: 9, height: 9, borderRadius: 3, borderWidth: 2, borderColor: theme.colors.action },
  count: { top: -12, right: -8 },
});
