/*
 * Draws just the icon it is given, and offers its owner a handle to toggle the note. The note
 * travels as an element through the context to the tab bar, which keeps and draws it. The bar
 * compares notes by component type, so a second toggle removes the first note although its element
 * is a new one.
 */
import { memo, use, useImperativeHandle, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { GUIDE_NOTE_WIDTH, GuideNote } from '@/components/tooltip/GuideNote';
import { ToggleTabNoteContext } from './TabBar';

export type EarnTabTooltipHandle = { toggleTooltip: () => void };

type Answers = { onClose: () => void; onGoBack: () => void };
type Props = Answers & { tooltipRef: Ref<EarnTabTooltipHandle>; iconComponent: ReactNode };

/** Says what the earn tab is for, above the tab bar: the last of the introduction's two steps. */
export const EarnTabTooltip = memo(function EarnTabTooltip({ tooltipRef, iconComponent, ...answers }: Props) {
  const toggleNote = use(ToggleTabNoteContext);
  // Without a dependency list the handle is made anew at each render, and so has the latest
  // answers and toggle. A note already up keeps the answers it was opened with.
  useImperativeHandle(tooltipRef, () => ({ toggleTooltip: () => toggleNote(<EarnTabNote {...answers} />) }));
  return iconComponent;
});

export const EarnTabNote = ({ onClose, onGoBack }: Answers) => (
  <View role="alert" style={styles.note}>
    <GuideNote
      step={2}
      title={i18n.t('earnTooltip.title')}
      text={i18n.t('earnTooltip.description')}
      onClose={onClose}
      onGoBack={onGoBack}
    />
  </View>
);

const styles = StyleSheet.create({
  note: {
    alignSelf: 'flex-end',
    width: GUIDE_NOTE_WIDTH,
    margin: Spacing.EIGTH,
    padding: Spacing.EIGTH + Spacing.FOUR,
    borderRadius: 10,
    backgroundColor: theme.colors.backgroundDarkPurple,
  },
});
