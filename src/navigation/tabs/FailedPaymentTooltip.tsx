import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Badge } from '@/components/badges/Badge';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { TooltipLayer } from './TooltipLayer';

export type FailedPaymentTooltipHandle = { toggleTooltip: () => void };

type Props = {
  tooltipRef: Ref<FailedPaymentTooltipHandle>;
  iconComponent: ReactNode;
  onPayNowPress: () => void;
  onIgnorePress: () => void;
};

const WIDTH = 220;
const HEIGHT = 172;

/** Marks an icon with an exclamation point, and says above it that a payment is overdue. */
export function FailedPaymentTooltip({ tooltipRef, iconComponent, onPayNowPress, onIgnorePress }: Props) {
  const { colors } = useAppTheme();
  const window = useWindowDimensions();
  const anchor = useRef<View>(null);
  const [place, setPlace] = useState<{ left: number; top: number }>();

  const toggleTooltip = () => {
    if (place) {
      setPlace(undefined);
      return;
    }
    anchor.current?.measureInWindow((x, y, width) => {
      const furthest = window.width - WIDTH - Spacing.EIGTH;
      const left = Math.min(Math.max(x + width / 2 - WIDTH / 2, Spacing.EIGTH), furthest);
      setPlace({ left, top: y - HEIGHT - Spacing.SIXTEEN });
    });
  };
  useImperativeHandle(tooltipRef, () => ({ toggleTooltip }));

  return (
    <View ref={anchor} collapsable={false}>
      <Badge
        badgeContent="icon"
        icon="priority-high"
        badgeIconSize="small"
        disableLayoutCalculation
        style={styles.mark}
      >
        {iconComponent}
      </Badge>
      <TooltipLayer isVisible={!!place} onPressBeside={() => setPlace(undefined)}>
        <View
          role="alert"
          style={[styles.bubble, { backgroundColor: colors.backgroundSecondary }, place ?? null]}
        >
          <VorplaTextV2 dynamicType="Subhead" style={[styles.text, { color: colors.errorAction }]}>
            {i18n.t('bottomAppNavigator.overdue')}
          </VorplaTextV2>
          <VorplaButtonsV2
            buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
            title={i18n.t('bottomAppNavigator.payNow')}
            onPress={onPayNowPress}
            containerStyle={styles.button}
          />
          <VorplaButtonsV2
            buttonType={BUTTON_TYPE.FLAT_VIOLET}
            title={i18n.t('bottomAppNavigator.ignore')}
            onPress={onIgnorePress}
          />
        </View>
      </TooltipLayer>
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { top: -8, right: -4 },
  bubble: {
    position: 'absolute',
    pointerEvents: 'auto',
    width: WIDTH,
    height: HEIGHT,
    justifyContent: 'center',
    alignItems: 'center',
    padding: Spacing.SIXTEEN,
    borderRadius: 10,
    boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.25)',
  },
  text: { textAlign: 'center', marginBottom: Spacing.EIGTH },
  button: { alignSelf: 'stretch' },
});
