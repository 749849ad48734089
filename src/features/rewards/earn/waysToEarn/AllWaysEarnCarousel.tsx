import { memo } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { Image } from '@/platform/webImage';
import { captureException } from '@/platform/crashReporting';
import { phonePlatform } from '@/platform/device';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { GUTTER } from '@/components/page/frame';
import { pillShortcutsGradient } from '@/components/styles/gradients';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { OfferCategories } from '../model/earnConstants';
import { onboardUserToUpsideRequest } from '../model/earnSlice';
import { getEarnContentLink } from '../earnUtils';
import { useMapOffersNeighborhood } from '../map/useMapOffersNeighborhood';
import type { WaysToEarnItem } from '../model/types';
import { SourceIcon } from './SourceIcon';
import { useFollowEntry } from './useFollowEntry';

/** These two tiles open the map. */
const GasDining = 'Gas';
const Dining = 'Dining';

/** The titles of those two are codes. */
const captionOf = ({ shortcut_title }: WaysToEarnItem) =>
  shortcut_title === GasDining || shortcut_title === Dining
    ? i18n.t(`earnShortcut.${shortcut_title}`)
    : shortcut_title;

type Props = {
  allWaysToEarnShorcuts: WaysToEarnItem[];
  shouldShowSignInSignUpModal: () => void;
  isStandardUser: boolean;
  userId: string;
};

/** Shortcuts to the ways to earn, in a row that scrolls sideways. */
export const AllWaysEarnCarousel = memo(function AllWaysEarnCarousel({
  allWaysToEarnShorcuts,
  shouldShowSignInSignUpModal,
  isStandardUser,
  userId,
}: Props) {
  const dispatch = useAppDispatch();
  const isOnboarded = useAppSelector((state) => state.earnSlice.upsideOnboardSuccess);
  const { navigateToMapScreen } = useMapOffersNeighborhood();
  const follow = useFollowEntry();

  const press = (item: WaysToEarnItem) => {
    const { source, shortcut_title } = item;
    GAEventCatalog.EarnTab.EarnShortcutPressed(source.toLowerCase());
    if (shortcut_title === GasDining) return navigateToMapScreen([OfferCategories.GAS]);
    if (shortcut_title === Dining) navigateToMapScreen([OfferCategories.RESTAURANT]);
    if (getEarnContentLink(item, isStandardUser) === 'login_signup') return shouldShowSignInSignUpModal();
    if (!isOnboarded && source.toLowerCase() === 'upside') dispatch(onboardUserToUpsideRequest());
    const link = phonePlatform === 'android' ? item.android_link : item.ios_link;
    if (link) follow({ ...item, link, userId }).catch(captureException);
  };

  const shown = allWaysToEarnShorcuts.filter(
    (item) => [GasDining, Dining].includes(item.shortcut_title) || getEarnContentLink(item, isStandardUser),
  );
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {shown.map((item, index) => (
        <Pressable
          key={`${item.source}-${item.title || item.shortcut_title}-${index}`}
          testID="earn-shortcut"
          accessibilityRole="button"
          onPress={() => press(item)}
          style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
        >
          <View style={styles.square}>
            {item.logo_url ? (
              <Image source={item.logo_url} accessibilityLabel="" contentFit="contain" style={styles.logo} />
            ) : (
              <SourceIcon source={item.source} size={48} />
            )}
          </View>
          {item.shortcut_pill ? (
            <LinearGradient
              colors={pillShortcutsGradient}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={styles.pill}
            >
              <VorplaTextV2 color="contrast" fontWeight="bold" numberOfLines={2} style={styles.pillText}>
                {item.shortcut_pill}
              </VorplaTextV2>
            </LinearGradient>
          ) : null}
          <VorplaTextV2 dynamicType="Caption1" numberOfLines={1} style={styles.title}>
            {captionOf(item)}
          </VorplaTextV2>
        </Pressable>
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  row: { gap: Spacing.EIGTH, paddingHorizontal: GUTTER, paddingTop: Spacing.EIGTH },
  tile: { width: 74, alignItems: 'center', gap: Spacing.FOUR },
  pressed: { opacity: 0.7 },
  square: {
    width: 60,
    height: 60,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.backgroundSecondary,
  },
  logo: { width: 40, height: 40 },
  pill: {
    position: 'absolute',
    top: -Spacing.SIX,
    right: 0,
    maxWidth: 60,
    paddingHorizontal: Spacing.SIX,
    paddingVertical: Spacing.TWO,
    borderRadius: 10,
  },
  pillText: { fontSize: 10, lineHeight: 12, textAlign: 'center' },
  title: { alignSelf: 'stretch', textAlign: 'center' },
});
