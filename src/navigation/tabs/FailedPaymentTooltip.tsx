/*
 * Marks an icon and lets its owner toggle a note about the payment. The handle passes the note to
 * the tab bar through the context, so the bar draws it, and it can outlive the icon that opened
 * it. For that reason the note watches the store itself. What the buttons do, closing the note
 * included, is left to the owner.
 */
import { use, useImperativeHandle, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { Badge } from '@/components/badges/Badge';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectIsDelinquent } from '@/features/shopper/profile/model/profileSelectors';
import { ToggleTabNoteContext } from './TabBar';

export type FailedPaymentTooltipHandle = { toggleTooltip: () => void };

type Answers = { onPayNowPress: () => void; onIgnorePress: () => void };
type Props = Answers & { tooltipRef: Ref<FailedPaymentTooltipHandle>; iconComponent: ReactNode };

/** Marks an icon with an exclamation point, and says above the tab bar that a payment is overdue. */
export function FailedPaymentTooltip({ tooltipRef, iconComponent, ...answers }: Props) {
  const toggleNote = use(ToggleTabNoteContext);
  // Made anew at each render, so it holds the current answers and toggle. With an OverdueNote up,
  // a call takes it away; with another kind of note up, it replaces that one.
  useImperativeHandle(tooltipRef, () => ({ toggleTooltip: () => toggleNote(<OverdueNote {...answers} />) }));
  return (
    <Badge
      badgeContent="icon"
      icon="priority-high"
      badgeIconSize="small"
      disableLayoutCalculation
      style={styles.mark}
    >
      {iconComponent}
    </Badge>
  );
}

function OverdueNote({ onPayNowPress, onIgnorePress }: Answers) {
  const { colors } = useAppTheme();
  // The payment may be made elsewhere while the note is up. The icon that takes it away is gone, then.
  const isOverdue = useAppSelector(selectIsDelinquent);
  // This stands after the hooks, which must run in the same order at every render. Returning null
  // stops only the drawing: the element stays in the bar's state until it is toggled or the tab
  // changes.
  if (!isOverdue) return null;
  // The background is set here because it comes from the theme hook, while the sheet below is made
  // once, when the module loads.
  return (
    <View role="alert" style={[styles.note, { backgroundColor: colors.backgroundSecondary }]}>
      <VorplaTextV2 dynamicType="Subhead" color="error" style={styles.text}>
        {i18n.t('bottomAppNavigator.overdue')}
      </VorplaTextV2>
      <View style={styles.buttons}>
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
          buttonSize="medium"
          title={i18n.t('bottomAppNavigator.payNow')}
          onPress={onPayNowPress}
          containerStyle={styles.button}
        />
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.FLAT_VIOLET}
          buttonSize="medium"
          title={i18n.t('bottomAppNavigator.ignore')}
          onPress={onIgnorePress}
          containerStyle={styles.button}
          innerContainerStyle={styles.quiet}
        />
      </View>
    </View>
  );
}

/**
 * Wrapping counts the text at its basis of 80, not at its full length, so a long sentence breaks
 * into lines beside the buttons. Only when 80, the gap and the buttons no longer fit in one row do
 * the buttons move down.
 */
const styles = StyleSheet.create({
  mark: { top: -8, right: -4 },
  note: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    paddingHorizontal: GUTTER,
    paddingVertical: Spacing.FOUR,
  },
  // In large type the buttons go below it.
  text: { flexGrow: 1, flexShrink: 1, flexBasis: 80 },
  buttons: { flexDirection: 'row', maxWidth: '100%' },
  button: { minHeight: 44, flexShrink: 1 },
  quiet: { marginHorizontal: Spacing.EIGTH },
});
