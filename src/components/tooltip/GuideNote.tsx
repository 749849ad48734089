/*
 * Lays out one step of an introduction: a bold title beside a close button, the text below it, and
 * a last row with the step counter and the chevrons. It holds no state, so whoever draws it
 * decides which step is current and passes the matching texts and callbacks. Each press goes
 * straight to one of those callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '../buttons/BaseButton';
import { Spacing } from '../styles/spacing';
import { theme } from '../styles/theme';
import { VorplaTextV2 } from '../text/VorplaTextV2';

/**
 * The note stretches over its parent and never sets this width itself; the view around it has to.
 */
export const GUIDE_NOTE_WIDTH = 260;
/**
 * Goes only into the counter text. A longer introduction needs this raised by hand.
 */
const TOTAL_STEPS = 2;

type Props = {
  title: string;
  text: string;
  step: number;
  onClose: () => void;
  /**
   * Left out, its chevron is not drawn, which is how a first step goes without a way back;
   * `onGoOn` works the same way.
   */
  onGoBack?: () => void;
  onGoOn?: () => void;
};

/** What one step of the introduction says, on dark ground. */
export function GuideNote({ title, text, step, onClose, onGoBack, onGoOn }: Props) {
  // `as const` keeps `'icon'` a literal type, where a plain object would widen it to `string`.
  const button = { type: 'icon', iconSize: 16, color: theme.colors.whiteText, hitSlop: 14 } as const;
  return (
    <View style={styles.note}>
      <View style={styles.row}>
        <VorplaTextV2 dynamicType="Body" fontWeight="bold" color="contrast" style={styles.title}>
          {title}
        </VorplaTextV2>
        <BaseButton {...button} icon="close" onPress={onClose} />
      </View>
      <VorplaTextV2 dynamicType="Caption1" color="contrast">
        {text}
      </VorplaTextV2>
      <View style={[styles.row, styles.steps]}>
        <VorplaTextV2 dynamicType="Caption2" fontWeight="bold" color="contrast">
          {i18n.t('bottomAppNavigator.introGuideStep', { currentStep: step, totalSteps: TOTAL_STEPS })}
        </VorplaTextV2>
        {onGoBack && <BaseButton {...button} icon="chevron-left" onPress={onGoBack} />}
        {onGoOn && (
          <BaseButton
            {...button}
            icon="chevron-right"
            accessibilityLabel={i18n.t('appTour.next')}
            onPress={onGoOn}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { alignSelf: 'stretch', gap: Spacing.FOUR },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.EIGTH },
  title: { flex: 1, fontSize: 15 },
  steps: { marginTop: Spacing.FOUR },
});
