/*
 * Draws a centred title with an optional chip, a line of text below it and, while the section is
 * locked, a step to press. `isLocked` decides both the text and the step, so the two can't
 * disagree. No state is held here: the caller passes it in and hears of a press through `onPress`.
 */
import { StyleSheet, type TextStyle, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { OnboardStep } from '@/features/shopper/creditBuilding/common/OnboardStep';

/**
 * The role lets screen readers announce the text as a heading. Without `textAlign` the style sets
 * no alignment.
 */
export function SectionHeader({ text, textAlign }: { text: string; textAlign?: TextStyle['textAlign'] }) {
  return (
    <VorplaTextV2
      accessibilityRole="header"
      dynamicType="Callout"
      fontWeight="bold"
      color="primary"
      style={{ textAlign }}
    >
      {text}
    </VorplaTextV2>
  );
}

/**
 * A null or missing `isLocked` counts as open: the open text shows and the step is left out.
 * `onPress` belongs to that step alone, so it has no effect on an open section.
 */
type Props = { title: string; isLocked?: boolean | null; isNew?: boolean; onPress?: () => void };

/** Above the brands that open once a bank account is the shopper's primary way to pay. */
export function InAppOnlySectionHeader({ title, isLocked, isNew, onPress }: Props) {
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        {isNew && (
          <Chip
            content={i18n.t('storeDirectory.inAppOnly.new')}
            chipType={CHIP_TYPE.FILTER_LABEL_GRADIENT}
            chipTextSize="small"
            textTransform="none"
          />
        )}
        <SectionHeader text={title} textAlign="center" />
      </View>
      <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.text}>
        {i18n.t(isLocked ? 'storeDirectory.inAppOnly.locked' : 'storeDirectory.inAppOnly.open')}
      </VorplaTextV2>
      {isLocked && (
        <OnboardStep
          status="next"
          iconName="account-balance"
          text={i18n.t('storeDirectory.inAppOnly.linkBank')}
          onPress={onPress}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: Spacing.EIGTH },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.EIGTH },
  text: { textAlign: 'center' },
});
