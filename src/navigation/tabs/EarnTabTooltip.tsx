import { memo, use, useImperativeHandle, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ToggleTabNoteContext } from './TabBar';

export type EarnTabTooltipHandle = { toggleTooltip: () => void };

type Answers = { onClose: () => void; onGoBack: () => void };
type Props = Answers & { tooltipRef: Ref<EarnTabTooltipHandle>; iconComponent: ReactNode };

/** Says what the earn tab is for, above the tab bar: the last of the introduction's two steps. */
export const EarnTabTooltip = memo(function EarnTabTooltip({ tooltipRef, iconComponent, ...answers }: Props) {
  const toggleNote = use(ToggleTabNoteContext);
  useImperativeHandle(tooltipRef, () => ({ toggleTooltip: () => toggleNote(<EarnTabNote {...answers} />) }));
  return iconComponent;
});

export function EarnTabNote({ onClose, onGoBack }: Answers) {
  return (
    <View role="alert" style={styles.note}>
      <View style={styles.row}>
        <VorplaTextV2 dynamicType="Body" fontWeight="bold" color="contrast" style={styles.title}>
          {i18n.t('earnTooltip.title')}
        </VorplaTextV2>
        <BaseButton type="icon" icon="close" iconSize={16} color={white} hitSlop={14} onPress={onClose} />
      </View>
      <VorplaTextV2 dynamicType="Caption1" color="contrast">
        {i18n.t('earnTooltip.description')}
      </VorplaTextV2>
      <View style={[styles.row, styles.steps]}>
        <VorplaTextV2 dynamicType="Caption2" fontWeight="bold" color="contrast">
          {i18n.t('bottomAppNavigator.introGuideStep', { currentStep: 2, totalSteps: 2 })}
        </VorplaTextV2>
        <BaseButton
          type="icon"
          icon="chevron-left"
          iconSize={16}
          color={white}
          hitSlop={14}
          onPress={onGoBack}
        />
      </View>
    </View>
  );
}

const { whiteText: white, backgroundDarkPurple } = theme.colors;

const styles = StyleSheet.create({
  note: {
    alignSelf: 'flex-end',
    width: 260,
    margin: Spacing.EIGTH,
    gap: Spacing.FOUR,
    paddingHorizontal: Spacing.EIGTH + Spacing.FOUR,
    paddingVertical: Spacing.EIGTH + Spacing.FOUR,
    borderRadius: 10,
    backgroundColor: backgroundDarkPurple,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.EIGTH },
  title: { flex: 1, fontSize: 15 },
  steps: { marginTop: Spacing.FOUR },
});
