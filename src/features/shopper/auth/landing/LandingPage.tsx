/*
 * Draws the landing screen from its props alone, in three parts from top to bottom: a row with the
 * wordmark and the country button, the intro slides, and a panel with the start buttons. Presses
 * travel up through one `onPress`, which gets 'country', 'getStarted' or 'guest'. What became of
 * them comes back down as `waitingFor` and `failed`, which pick the control that shows a loading
 * state and the message that appears. The parts hold no state of their own, so a caller can draw
 * the same screen again just by passing the same values.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { LoadingDots } from '@/components/containers/LoadingDots';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { VorplaWordmark } from '@/components/logos/VorplaWordmark';
import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CountryFlag } from '@/components/icons/countries/CountryFlag';
import { AppIntro } from './AppIntro';
import type { LandingPress } from '../model/frontDoor';
import { GradientBackground } from './GradientBackground';

/**
 * `LandingPage` gathers these as `start` and spreads them into `Start`, so a prop added here
 * reaches the panel without further wiring. The country button also reads `waitingFor` and
 * `onPress` from it.
 */
type StartProps = {
  /**
   * Left out, it counts as true through the default in `Start`: only an explicit false hides the
   * guest button.
   */
  hasGuests?: boolean;
  /** What was pressed and isn't done yet. */
  waitingFor?: LandingPress;
  /** What was pressed and couldn't be done. */
  failed?: LandingPress;
  onPress: (press: LandingPress) => void;
};

/**
 * `country` is a code such as 'US'. It picks the flag and the translated name, is shown as it
 * stands, and remounts the intro when it changes.
 */
type Props = StartProps & { country: string; campaign?: string; isBankNamed?: boolean };

/** How the first screen looks. It is drawn before the app is there, so it knows neither the app's state nor its routes. */
export function LandingPage({ country, campaign, isBankNamed, ...start }: Props) {
  // The page is at least as tall as the scroll view, and the intro takes the spare height while
  // the panel keeps its own. So the panel sits at the bottom of a tall screen, and on a short one
  // everything scrolls.
  return (
    <StyledSafeArea fsClass="fs-unmask">
      <ScrollView contentContainerStyle={styles.page} bounces={false}>
        <View style={styles.top}>
          <VorplaWordmark width={112} height={36} />
          <CountrySelector
            country={country}
            isLoading={start.waitingFor === 'country'}
            onPress={() => start.onPress('country')}
          />
        </View>
        <View style={styles.intro}>
          {/* Another country has other slides, and begins with the first. */}
          <AppIntro key={country} country={country} campaign={campaign} isBankNamed={isBankNamed} />
        </View>
        <Start {...start} />
      </ScrollView>
    </StyledSafeArea>
  );
}

/**
 * `isLoading` swaps the arrow for dots and reports the button as busy. It doesn't disable the
 * button.
 */
type SelectorProps = { country: string; isLoading: boolean; onPress: () => void };

function CountrySelector({ country, isLoading, onPress }: SelectorProps) {
  // The key is put together at run time, hence the cast. For a code without a translation the
  // label still has the code itself in brackets.
  const name = i18n.t(`countries.${country}` as TextKey, { defaultValue: '' });
  // Dots and arrow share a box of 20 by 20, so the button keeps its width when loading begins.
  // With `hitSlop` the touch area asked for is 8 larger on each side: a height of 36 becomes 52.
  return (
    <Pressable
      role="button"
      aria-label={`${i18n.t('userCountryPickerModal.countryOfResidence')}: ${name} (${country})`}
      aria-busy={isLoading}
      testID="country-selector"
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [styles.country, pressed && styles.pressed]}
    >
      <CountryFlag code={country} />
      <VorplaTextV2 dynamicType="Subhead" color="primary">
        {country}
      </VorplaTextV2>
      <View style={styles.arrow}>
        {isLoading ? (
          <LoadingDots size={4} />
        ) : (
          <Svg width={20} height={20} viewBox="0 0 20 20" aria-hidden>
            <Path d="M5.5 8L10 12.5L14.5 8" stroke={ColorsV2.violet100} strokeWidth={2} fill="none" />
          </Svg>
        )}
      </View>
    </Pressable>
  );
}

/**
 * Waiting for 'guest' disables the other button as well, while waiting for 'getStarted' only puts
 * that button into its loading state. A failed 'guest' has a message of its own; the other presses
 * share a general one.
 */
function Start({ hasGuests = true, waitingFor, failed, onPress }: StartProps) {
  // The larger of inset and spacing is taken, not their sum: an inset of 34 gives 34 if the
  // spacing is 16, and an inset of 0 gives the spacing.
  const { bottom } = useSafeAreaInsets();
  return (
    <GradientBackground style={styles.start}>
      <View style={[styles.startContent, { paddingBottom: Math.max(bottom, Spacing.SIXTEEN) }]}>
        <VorplaTextV2 accessibilityRole="header" dynamicType="Title2" style={styles.title}>
          {i18n.t('landingView.title')}
        </VorplaTextV2>
        {failed && (
          <VorplaTextV2 role="alert" dynamicType="Body" style={styles.white}>
            {i18n.t(failed === 'guest' ? 'landingView.guestFailed' : 'notLoaded')}
          </VorplaTextV2>
        )}
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.CONTAINED_WHITE}
          title={i18n.t('landingView.getStarted')}
          disabled={waitingFor === 'guest'}
          isLoading={waitingFor === 'getStarted'}
          onPress={() => onPress('getStarted')}
          testID="get-started-button"
          containerStyle={styles.button}
        />
        {hasGuests && (
          <VorplaButtonsV2
            buttonType={BUTTON_TYPE.FLAT_WHITE}
            title={i18n.t('landingView.continueAsGuest')}
            isLoading={waitingFor === 'guest'}
            onPress={() => onPress('guest')}
            testID="continue-as-guest-button"
            containerStyle={styles.button}
          />
        )}
      </View>
    </GradientBackground>
  );
}

/**
 * The country button's radius of 18 is half its least height of 36, which makes its ends round, so
 * change the two together. `overflow: 'hidden'` on `start` clips the gradient to the rounded top
 * corners.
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
  arrow: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
  intro: { flexGrow: 1, justifyContent: 'center', paddingBottom: Spacing.EIGTH },
  start: { flexGrow: 0, borderTopLeftRadius: 28, borderTopRightRadius: 28, overflow: 'hidden' },
  startContent: { gap: Spacing.EIGTH, paddingTop: Spacing.SIXTEEN, paddingHorizontal: Spacing.TWENTYFOUR },
  title: { textAlign: 'center', color: ColorsV2.white100, marginBottom: Spacing.EIGTH },
  white: { textAlign: 'center', color: ColorsV2.white100 },
  button: { alignSelf: 'stretch' },
});
