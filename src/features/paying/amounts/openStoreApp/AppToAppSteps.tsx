/*
 * Draws a guide of four steps, one at a time, with bars for the progress, a numbered title and a
 * picture. The index of the step is the only state; all that is shown follows from it. Two
 * invisible halves lie over the whole guide and change that index.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useOnDemandFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { CalendarReschedule } from '@/components/illustrations/CalendarReschedule';
import { OnboardingShop } from '@/components/illustrations/OnboardingShop';
import { OnboardingVirtualCard } from '@/components/illustrations/OnboardingVirtualCard';
import { PhoneWithCode } from '@/components/illustrations/PhoneWithCode';
import { SuccessCheck } from '@/components/illustrations/SuccessCheck';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/**
 * Called at each drawing, so the titles are looked up then and not once when the module loads.
 * Both variants have four steps, so the index stays valid if the flag changes.
 */
const getSteps = (isOnDemand: boolean) => {
  // Picks the texts of the other variant by the end of their key: step2 becomes step2Alt. The
  // first step is the same for both.
  const card = isOnDemand ? '' : 'Alt';
  return [
    { title: i18n.t('openStoreApp.appToApp.step1.title'), Picture: OnboardingShop },
    {
      title: i18n.t(`openStoreApp.appToApp.step2${card}.title`),
      Picture: isOnDemand ? PhoneWithCode : CalendarReschedule,
    },
    { title: i18n.t(`openStoreApp.appToApp.step3${card}.title`), Picture: OnboardingVirtualCard },
    { title: i18n.t(`openStoreApp.appToApp.step4${card}.title`), Picture: SuccessCheck },
  ];
};

/** How to pay in a store's own app. The right half turns to the next step, the left one back, both round and round. */
export function AppToAppSteps() {
  const steps = getSteps(useOnDemandFeature());
  const [index, setIndex] = useState(0);
  const { title, Picture } = steps[index];
  // `by` is 1 or -1. The length is added because the remainder of a negative number is negative in
  // JavaScript: back from the first step gives (0 - 1 + 4) % 4 = 3, where -1 % 4 would find no
  // step. Forward from the last gives (3 + 1 + 4) % 4 = 0.
  const half = (by: number, label: string, icon: string) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() => setIndex((index + by + steps.length) % steps.length)}
      style={[styles.half, by > 0 && styles.right]}
    >
      <MaterialIcon name={icon} size={28} color={theme.colors.primary} />
    </Pressable>
  );

  // The picture has the index as its key, so each step mounts a new one and the fade runs again.
  // The title is a live region, so a screen reader speaks it when it changes. The halves come last
  // and so lie on top; drawn earlier, they would be covered by the picture.
  return (
    <View style={styles.steps}>
      <View style={styles.row}>
        {steps.map((_, place) => (
          <View key={place} style={[styles.bar, place <= index && styles.reached]} />
        ))}
      </View>
      <View style={[styles.row, styles.title]} aria-live="polite">
        <View style={styles.badge}>
          <VorplaTextV2 dynamicType="Footnote" color="contrast">
            {index + 1}
          </VorplaTextV2>
        </View>
        <VorplaTextV2 dynamicType="Callout" style={styles.text}>
          {title}
        </VorplaTextV2>
      </View>
      <Animated.View key={index} entering={FadeIn} style={styles.picture}>
        <Picture width={240} />
      </Animated.View>
      <View style={styles.halves}>
        {half(-1, i18n.t('openStoreApp.appToApp.previousStep'), 'chevron-left')}
        {half(1, i18n.t('openStoreApp.appToApp.nextStep'), 'chevron-right')}
      </View>
    </View>
  );
}

/**
 * `halves` fills the guide without taking up room in the layout. The minimum height of `title`
 * keeps the picture from moving up under a short text.
 */
const styles = StyleSheet.create({
  steps: { gap: Spacing.SIXTEEN, padding: Spacing.SIXTEEN },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  bar: { flex: 1, height: 4, borderRadius: 2, backgroundColor: theme.colors.lilacDarkHightlight },
  reached: { backgroundColor: theme.colors.primary },
  title: { minHeight: Spacing.FORTYEIGHT },
  badge: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.backgrounds.violet,
  },
  text: { flex: 1 },
  picture: { alignItems: 'center', paddingBottom: Spacing.SIXTEEN },
  halves: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  half: { flex: 1, justifyContent: 'center', paddingTop: Spacing.SEVENTYTWO },
  right: { alignItems: 'flex-end' },
});
