/*
 * Walks through a short introduction, one page at a time, with a row of dots for the place
 * reached. A single step number picks the page, the active dot and the button below. Steps only go
 * forward; Skip in the header and the button on the last page both go back to the screen beneath.
 * Three pages share one layout fed from a table, and the other holds a text field.
 */
import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { CashAtStore } from '@/components/illustrations/CashAtStore';
import { EmptyOrders } from '@/components/illustrations/EmptyOrders';
import { EmptyPaymentMethods } from '@/components/illustrations/EmptyPaymentMethods';
import { GUTTER } from '@/components/page/frame';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useP2PNavigation } from '../useP2PNavigation';
import { VorplaIdView } from './VorplaIdView';

/**
 * The numbers matter, running from 0 in the order shown: Next adds 1, and the dots compare their
 * index with the step.
 */
export enum IntroStep {
  sendMoney,
  setVorplaId,
  vorplaWallet,
  orderActivity,
}

/**
 * Must equal the number of steps in IntroStep, or the dots no longer match the pages.
 */
const TOTAL = 4;

/**
 * setVorplaId is left out, as it has a view of its own. The check for that step in WelcomeView
 * must come before the lookup here.
 */
const intros = {
  [IntroStep.sendMoney]: { texts: 'sendMoneyIntroView', Picture: CashAtStore },
  [IntroStep.vorplaWallet]: { texts: 'vorplaWalletIntroView', Picture: EmptyPaymentMethods },
  [IntroStep.orderActivity]: { texts: 'activityIntroView', Picture: EmptyOrders },
} as const;

/** Four pages about sending money, one of which asks for a name to be found by. */
export function WelcomeView() {
  const navigation = useP2PNavigation();
  // Can't run past the last step, because orderActivity offers no Next. Moving on from the name
  // page unmounts it, and the typed name goes with it.
  const [step, setStep] = useState(IntroStep.sendMoney);
  // Set before the first paint, so the stack's back button doesn't flash up; Skip takes over its
  // part.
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
        {step === IntroStep.setVorplaId ? <VorplaIdView /> : <IntroView {...intros[step]} />}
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
 * `texts` is the prefix of the text keys, as in sendMoneyIntroView.title. Picture has a capital
 * because JSX would take a lower-case name for a native element.
 */
function IntroView({ texts, Picture }: (typeof intros)[keyof typeof intros]) {
  return (
    <View style={styles.intro}>
      <View style={styles.picture}>
        <Picture width={240} />
      </View>
      <VorplaTextV2 dynamicType="Callout" fontWeight="bold" color="primary" accessibilityRole="header">
        {i18n.t(`${texts}.title`)}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Body" color="info" style={styles.text}>
        {i18n.t(`${texts}.description`)}
      </VorplaTextV2>
    </View>
  );
}

/**
 * At step 1 of 4 the second dot is active and has the testID dot-1-active; the others are dot-0,
 * dot-2 and dot-3.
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
    alignItems: 'center',
    justifyContent: 'center',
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
