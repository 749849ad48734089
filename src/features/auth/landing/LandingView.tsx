/*
 * Lays out the landing screen: wordmark and country button on top, the slides in the middle, and a
 * panel with the two ways in at the bottom. The country comes from the store and goes to both the
 * button and the actions hook. That hook is called once and its result is handed down, so the
 * panel shows the loading and failure state of the very presses it sends. The components here
 * decide nothing themselves; each press goes to an action.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { i18n } from '@/core/i18n/i18n';
import { selectUserCountry, useAppSelector } from '@/core/store/hooks';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { VorplaWordmark } from '@/components/logos/VorplaWordmark';
import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CountryFlag } from '../countryPicker/CountryFlag';
import { getCountryInfo } from '../utils/countries';
import { AppIntro } from './AppIntro';
import { GradientBackground } from './GradientBackground';
import { useLandingActions } from './useLandingActions';

/** The first screen of whoever isn't signed in. */
export function LandingView() {
  const userCountry = useAppSelector(selectUserCountry);
  const actions = useLandingActions(userCountry);
  // The page style's flexGrow makes the content at least as tall as the ScrollView. The intro then
  // takes the spare height and pushes the panel to the bottom; in a short window the content is
  // taller than the view and scrolls instead.
  return (
    <StyledSafeArea fsClass="fs-unmask">
      <ScrollView contentContainerStyle={styles.page} bounces={false}>
        <View style={styles.top}>
          <VorplaWordmark width={112} height={36} />
          <CountrySelector country={userCountry} onPress={actions.openCountryPicker} />
        </View>
        <View style={styles.intro}>
          <AppIntro />
        </View>
        <Start actions={actions} />
      </ScrollView>
    </StyledSafeArea>
  );
}

function CountrySelector({ country, onPress }: { country: string; onPress: () => void }) {
  // The button shows the bare country code, so the label gives screen readers the full name. A
  // country without details leaves the part after the colon empty. The hitSlop of 8 on each side
  // makes the minimum height of 36 respond to touches over 52.
  return (
    <Pressable
      role="button"
      aria-label={`${i18n.t('userCountryPickerModal.countryOfResidence')}: ${getCountryInfo(country)?.name ?? ''}`}
      testID="country-selector"
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [styles.country, pressed && styles.pressed]}
    >
      <CountryFlag code={country} />
      <VorplaTextV2 dynamicType="Subhead" color="primary">
        {country}
      </VorplaTextV2>
      <MaterialIcon name="expand-more" size={20} color={ColorsV2.violet100} />
    </Pressable>
  );
}

function Start({ actions }: { actions: ReturnType<typeof useLandingActions> }) {
  // The inset at the bottom edge replaces the usual padding when it is larger, and isn't added to
  // it. With an inset of 0, Spacing.SIXTEEN remains.
  const { bottom } = useSafeAreaInsets();
  // While the guest entry is loading, the first button is disabled and the second shows the
  // progress, so that a shopper doesn't start both ways in at once. The failure text has the alert
  // role, which has screen readers announce it when it appears.
  return (
    <GradientBackground style={styles.start}>
      <View style={[styles.startContent, { paddingBottom: Math.max(bottom, Spacing.SIXTEEN) }]}>
        <VorplaTextV2 accessibilityRole="header" dynamicType="Title2" style={styles.title}>
          {i18n.t('landingView.title')}
        </VorplaTextV2>
        {actions.hasGuestFailed && (
          <VorplaTextV2 role="alert" dynamicType="Body" style={styles.white}>
            {i18n.t('landingView.guestFailed')}
          </VorplaTextV2>
        )}
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.CONTAINED_WHITE}
          title={i18n.t('landingView.getStarted')}
          disabled={actions.isGuestLoading}
          onPress={actions.onGetStartedButtonPress}
          testID="get-started-button"
          containerStyle={styles.button}
        />
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.FLAT_WHITE}
          title={i18n.t('landingView.continueAsGuest')}
          isLoading={actions.isGuestLoading}
          onPress={actions.onContinueAsGuest}
          testID="continue-as-guest-button"
          containerStyle={styles.button}
        />
      </View>
    </GradientBackground>
  );
}

/**
 * The country button's radius of 18 is half its minimum height of 36, which rounds its ends fully.
 * In the start style, overflow has to stay hidden, or the gradient would paint over the rounded
 * top corners.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.TWENTYFOUR,
    paddingVertical: Spacing.EIGTH,
  },
  country: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    minHeight: 36,
    paddingHorizontal: Spacing.EIGTH + Spacing.FOUR,
    borderRadius: 18,
    backgroundColor: ColorsV2.lilac100,
  },
  pressed: { opacity: 0.7 },
  intro: { flexGrow: 1, justifyContent: 'center', paddingBottom: Spacing.EIGTH },
  start: { flexGrow: 0, borderTopLeftRadius: 28, borderTopRightRadius: 28, overflow: 'hidden' },
  startContent: { gap: Spacing.EIGTH, paddingTop: Spacing.SIXTEEN, paddingHorizontal: Spacing.TWENTYFOUR },
  title: { textAlign: 'center', color: ColorsV2.white100, marginBottom: Spacing.EIGTH },
  white: { textAlign: 'center', color: ColorsV2.white100 },
  button: { alignSelf: 'stretch' },
});
