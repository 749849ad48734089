import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { i18n } from '@/core/i18n/i18n';
import { setAppTourReminderTime, setAppTourShown } from '@/core/storage/appStorage';
import { BaseButton } from '@/components/buttons/BaseButton';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useWalkthrough } from '@/components/walkthrough/walkthroughContext';
import { getShouldShowVCTab } from '@/features/paying/virtualCards/model/cardStorage';

const SEPARATOR = '||subtext||';

/** Explains one control of the shop, and leads to the next. */
export function AppTourTooltip() {
  const { colors } = useAppTheme();
  const { currentStep, isFirstStep, isLastStep, goToNext, goToPrev, stop } = useWalkthrough();
  const totalSteps = useTotalSteps();
  const [heading, subtext] = currentStep?.text.includes(SEPARATOR) ? currentStep.text.split(SEPARATOR) : [];

  const finish = () => {
    setAppTourShown('yes').catch(captureException);
    stop();
  };
  const remindLater = () => {
    Promise.all([setAppTourShown('no'), setAppTourReminderTime(new Date().toString())]).catch(
      captureException,
    );
    stop();
  };

  return (
    <View style={[styles.card, { backgroundColor: colors.card }]}>
      <View style={styles.row}>
        <VorplaTextV2 dynamicType="Caption1">
          {i18n.t('appTour.step', { currentStep: currentStep?.order, totalSteps })}
        </VorplaTextV2>
        <BaseButton type="icon" icon="close" iconSize={26} onPress={finish} />
      </View>
      <View aria-live="polite" style={styles.words}>
        <VorplaTextV2 dynamicType="Headline" accessibilityRole="header">
          {heading}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Subhead">{subtext}</VorplaTextV2>
      </View>
      <View style={[styles.row, styles.buttons]}>
        {isLastStep ? (
          <View />
        ) : (
          <BaseButton
            type="text"
            text={i18n.t('appTour.remindLater')}
            textStyle={styles.link}
            onPress={remindLater}
          />
        )}
        <View style={styles.steps}>
          {!isFirstStep && (
            <VorplaButtonsV2
              buttonType={BUTTON_TYPE.OUTLINED_DARKPURPLE}
              buttonSize="medium"
              title={i18n.t('appTour.back')}
              onPress={goToPrev}
            />
          )}
          <VorplaButtonsV2
            buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
            buttonSize="medium"
            title={i18n.t(isLastStep ? 'appTour.finish' : 'appTour.next')}
            onPress={isLastStep ? finish : goToNext}
          />
        </View>
      </View>
    </View>
  );
}

/** The card tab has a step of its own, for shoppers who have that tab. */
function useTotalSteps(): number {
  const [hasCardTab, setHasCardTab] = useState(false);
  useEffect(() => {
    getShouldShowVCTab().then(setHasCardTab, captureException);
  }, []);
  return hasCardTab ? 4 : 3;
}

const styles = StyleSheet.create({
  card: { padding: Spacing.SIXTEEN, gap: Spacing.EIGTH, borderRadius: 10 },
  words: { gap: Spacing.EIGTH },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  buttons: { flexWrap: 'wrap', gap: Spacing.EIGTH, marginTop: Spacing.EIGTH },
  steps: { flexDirection: 'row', gap: Spacing.EIGTH },
  link: { textDecorationLine: 'underline' },
});
