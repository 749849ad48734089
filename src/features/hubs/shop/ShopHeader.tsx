/*
 * Builds the top of the shop: a bar with the profile, the wordmark and a row of icons, and the
 * search bar below it. The plan brands are read once here and serve both the search and the
 * categories menu. The scroll offset passes straight through to the animated bar. While the
 * introduction is at its account step, a bubble that points at the profile's icon is drawn as
 * well.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import type { SharedValue } from 'react-native-reanimated';
import { useIsStandardUser, useIsWishlistsEnabled } from '@/core/flags/featureFlags';
import { selectHasChatbot } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { Badge } from '@/components/badges/Badge';
import { BackAndForth } from '@/components/containers/BackAndForth';
import { ChatbotIcon } from '@/components/icons/ChatbotIcon';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { VorplaWordmark } from '@/components/logos/VorplaWordmark';
import { theme } from '@/components/styles/theme';
import { useLoadedWhen } from '@/components/hooks/useLoadedWhen';
import { IntroGuideStep } from '@/features/shopper/profile/model/profileManagementSlice';
import { ProfileComponent } from '@/features/paying/spendingPower/ProfileComponent';
import { useShowSpendingPowerBanner } from '@/features/paying/spendingPower/model/useShowSpendingPowerBanner';
import { useNavigateToWishlistOverview } from '@/features/hubs/wishlist/model/wishlistNavigation';
import { selectIntroGuideStep } from '@/features/shopper/profile/model/profileSelectors';
import { selectNumberOfUnreadNotices } from '@/features/stores/storeDirectory/model/state/noticesSelectors';
import { AnimatedHeaderBar } from './AnimatedHeaderBar';
import { useHandleNavigateToShopByCategory } from './categories/useHandleNavigateToShopByCategory';
import { ShopSearchBar } from './ShopSearchBar';
import { usePlanBrands } from './model/usePlanBrands';

/**
 * Imported on demand, as the guide is needed only during one step of the introduction.
 */
const loadGuide = () => import('./AccountGuide');

/** Who is shopping, the ways to what is theirs, and the search. */
export function ShopHeader({ storeRootTranslateY }: { storeRootTranslateY: SharedValue<number> }) {
  const navigation = useNavigation();
  const { brands } = usePlanBrands();
  const openCategories = useHandleNavigateToShopByCategory(brands);
  const { showSpendingPower, showSpendingPowerGetStarted } = useShowSpendingPowerBanner();
  // Shared by two components: the profile attaches it to its icon, and the guide takes it as the
  // target to point at.
  const nameIcon = useRef<View>(null);
  const isExplained = useAppSelector((state) => selectIntroGuideStep(state) === IntroGuideStep.ACCOUNT);
  // This is the module, not the component, and may not be there yet, hence the test for it below.
  // The step is tested there too, so the bubble goes as soon as the step changes, even with the
  // module loaded.
  const guide = useLoadedWhen(isExplained, loadGuide);
  // The wordmark gives up the centre when either form of the spending power banner is to be shown.
  // The guide comes last, so that it lies over the bar and the search.
  return (
    <>
      <AnimatedHeaderBar
        storeRootTranslateY={storeRootTranslateY}
        leftElement={<ProfileComponent nameIconRef={nameIcon} onTap={() => navigation.navigate('Account')} />}
        leftElementStyle={styles.profile}
        centerElement={
          showSpendingPower || showSpendingPowerGetStarted ? undefined : <VorplaWordmark height={20} />
        }
        rightElement={<HeaderIcons />}
      />
      <ShopSearchBar
        brands={brands}
        tourStepProps={{ name: 'searchBox', order: 1, text: i18n.t('appTour.step1') }}
        showCategoriesMenu
        onCategoriesMenuPress={openCategories}
      />
      {isExplained && guide && <guide.AccountGuide targetRef={nameIcon} />}
    </>
  );
}

/**
 * Wishlists and chat depend on flags, while the bell is always there. With unread notices the bell
 * gets a badge and swings in scale between 0.92 and 1.08; at zero it is drawn plain, and its label
 * changes as well.
 */
function HeaderIcons() {
  const navigation = useNavigation();
  const openWishlists = useNavigateToWishlistOverview();
  const hasWishlists = useIsWishlistsEnabled();
  const isChatbotOn = useAppSelector(selectHasChatbot);
  // The array makes sure that useIsStandardUser is called on each render. Written as isChatbotOn
  // && useIsStandardUser(), the hook would be skipped while the chatbot is off, and React's order
  // of hooks would break.
  const hasChatbot = [isChatbotOn, useIsStandardUser()].every(Boolean);
  const count = useAppSelector(selectNumberOfUnreadNotices);
  // Made once and placed in either branch below, so the bell looks the same with and without a
  // badge.
  const bell = <MaterialIcon name="notifications-none" size={24} color={theme.colors.action} />;
  return (
    <View fsClass="fs-unmask" style={styles.icons}>
      {hasWishlists && (
        <HeaderIcon label={i18n.t('storeDirectory.header.wishlists')} onPress={openWishlists}>
          <MaterialIcon name="favorite-outline" size={24} color={theme.colors.action} />
        </HeaderIcon>
      )}
      {hasChatbot && (
        <HeaderIcon
          label={i18n.t('storeDirectory.header.chat')}
          onPress={() => navigation.navigate('ChatbotStack')}
        >
          <ChatbotIcon />
        </HeaderIcon>
      )}
      <HeaderIcon
        label={i18n.t(count ? 'storeDirectory.header.newNotices' : 'storeDirectory.header.notices', {
          count,
        })}
        onPress={() => navigation.navigate('NotificationPage')}
      >
        {count ? (
          <Badge badgeContent="count" count={count} fontWeight="medium" style={styles.count}>
            <BackAndForth from={{ scale: 0.92 }} to={{ scale: 1.08 }} duration={700}>
              {bell}
            </BackAndForth>
          </Badge>
        ) : (
          bell
        )}
      </HeaderIcon>
    </View>
  );
}

/**
 * The icons carry no text, so the label is what a screen reader says. The box of 38 plus a hitSlop
 * of 3 on each side gives a touch area of 44.
 */
function HeaderIcon({ label, ...props }: { label: string; onPress: () => void; children: ReactNode }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={3}
      style={styles.icon}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  profile: { maxWidth: '60%' },
  icons: { flexDirection: 'row' },
  icon: { width: 38, height: 38, alignItems: 'center', justifyContent: 'center' },
  count: { top: -4, right: -6 },
});
