/*
 * Leads through four introductory pages held in one `step` state. Three of them are a picture area
 * with translated texts, and the second is `VorplaIdView`. "Next" adds one to the step, and the
 * dots below mark the same number. The last page swaps "Next" for "Get Started", which goes back
 * just as "Skip" in the header does.
 */
import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { GUTTER } from '@/components/page/frame';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useP2PNavigation } from '../useP2PNavigation';
import { VorplaIdView } from './VorplaIdView';

/**
 * The order of the members is the order of the pages: they count from 0, "Next" adds 1 and
 * `DotView` compares the value with its index. From `setVorplaId` (1), for instance, "Next" leads
 * to `vorplaWallet` (2).
 */
export enum IntroStep {
  sendMoney,
  setVorplaId,
  vorplaWallet,
  orderActivity,
}

/**
 * Must equal the number of `IntroStep` members, or the dots no longer match the pages.
 */
const TOTAL = 4;

/**
 * Prefixes of the translation keys. `setVorplaId` has no entry because it renders its own view;
 * the check for it in `WelcomeView` also narrows `step`, so that this lookup type-checks.
 */
const intros = {
  [IntroStep.sendMoney]: 'sendMoneyIntroView',
  [IntroStep.vorplaWallet]: 'vorplaWalletIntroView',
  [IntroStep.orderActivity]: 'activityIntroView',
} as const;

/** Four pages about sending money, one of which asks for a name to be found by. */
export function WelcomeView() {
  const navigation = useP2PNavigation();
  const [step, setStep] = useState(IntroStep.sendMoney);
  // A layout effect sets the header before the screen is painted, so the default back button
  // doesn't flash up first.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => null,
      headerBackVisible: false,
      headerRight: () => <BaseButton text="Skip" onPress={navigation.goBack} />,
    });
  }, [navigation]);
  return (
    <View style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled">
        {step === IntroStep.setVorplaId ? <VorplaIdView /> : <IntroView name={intros[step]} />}
      </ScrollView>
      <DotView totalSteps={TOTAL} currentStep={step} />
      {step === IntroStep.orderActivity ? (
        <PageButton title="Get Started" onPress={navigation.goBack} />
      ) : (
        <PageButton kind="secondary" title="Next" onPress={() => setStep(step + 1)} />
      )}
    </View>
  );
}

/**
 * Reads two texts under its prefix, such as `sendMoneyIntroView.title` and
 * `sendMoneyIntroView.description`.
 */
function IntroView({ name }: { name: (typeof intros)[keyof typeof intros] }) {
  return (
    <View style={styles.intro}>
      <View style={styles.picture} />
      <VorplaTextV2 dynamicType="Callout" fontWeight="bold" color="primary" accessibilityRole="header">
        {i18n.t(`${name}.title`)}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Body" color="info" style={styles.text}>
        {i18n.t(`${name}.description`)}
      </VorplaTextV2>
    </View>
  );
}

/**
 * Steps count from 0: with 4 steps and `currentStep` 1, the second dot is highlighted and gets the
 * test id `dot-1-active`.
 */
const DotView = ({ totalSteps, currentStep }: { totalSteps: number; currentStep: number }) => (
  <View style={styles.dots}>
    {Array.from({ length: totalSteps }, (_, index) => (
      <View
        key={index}
        testID={`dot-${index}${index === currentStep ? '-active' : ''}`}
        style={[styles.dot, index === currentStep && styles.activeDot]}
      />
    ))}
  </View>
);

/**
 * Styles are built once when the module loads, where no hook can be called, so the colours come
 * from the theme object itself.
 */
const { colors } = theme;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingHorizontal: GUTTER,
    paddingTop: Spacing.TWENTYFOUR,
    paddingBottom: Spacing.SIXTEEN,
  },
  intro: { alignItems: 'center', gap: Spacing.SIXTEEN, paddingTop: Spacing.EIGTH },
  picture: {
    alignSelf: 'stretch',
    height: 380,
    marginBottom: Spacing.SIXTEEN,
    borderRadius: 10,
    backgroundColor: colors.lightBlueBackground,
  },
  text: { textAlign: 'center' },
  dots: { flexDirection: 'row', justifyContent: 'center', marginVertical: Spacing.TWENTYFOUR },
  dot: {
    width: 10,
    height: 10,
    marginHorizontal: Spacing.FOUR,
    borderRadius: 5,
    backgroundColor: colors.border,
  },
  activeDot: { backgroundColor: colors.action },
});
