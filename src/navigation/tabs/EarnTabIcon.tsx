/*
 * Draws the icon of the earn tab and, while the introduction stands at that tab, opens its
 * explanation. The step in the store decides whether the icon is wrapped: the wrapper opens the
 * note when it mounts, and the note's answers write another step, which takes the wrapper away
 * again.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { theme } from '@/components/styles/theme';
import { selectIsEarnTabNew } from '@/features/rewards/earn/model/earnSelectors';
import { IntroGuideStep, setIntroGuideStep } from '@/features/shopper/profile/model/profileManagementSlice';
import { selectIntroGuideStep } from '@/features/shopper/profile/model/profileSelectors';
import { EarnTabTooltip, type EarnTabTooltipHandle } from './EarnTabTooltip';

/** With a dot while the tab is new, and with the last step of the introduction while that is on. */
export function EarnTabIcon({ color }: { color: string }) {
  const isNew = useAppSelector(selectIsEarnTabNew);
  const isExplained = useAppSelector((state) => selectIntroGuideStep(state) === IntroGuideStep.EARN_TAB);
  const icon = (
    <View>
      <MaterialIcon name="paid" size={24} color={color} />
      {isNew ? <View testID="earn-tab-new" style={styles.dot} /> : null}
    </View>
  );
  return isExplained ? <ExplainedIcon icon={icon} /> : icon;
}

/** The bar draws each icon twice, and one explanation is enough. */
let isOpen = false;

function ExplainedIcon({ icon }: { icon: React.ReactNode }) {
  const dispatch = useAppDispatch();
  const tooltip = useRef<EarnTabTooltipHandle>(null);
  useEffect(() => {
    // The handle toggles, so a second copy doing the same would close the note that the first has
    // opened. The copy that finds the flag set returns no cleanup: only the one that set it clears
    // it.
    if (isOpen) return undefined;
    isOpen = true;
    tooltip.current?.toggleTooltip();
    return () => {
      isOpen = false;
    };
  }, []);
  // Makes a handler for the given step. The note is closed before the dispatch, because the new
  // step takes this component off the screen, and the handle with it.
  const leaveFor = (step: IntroGuideStep) => () => {
    tooltip.current?.toggleTooltip();
    dispatch(setIntroGuideStep(step));
  };
  return (
    <EarnTabTooltip
      tooltipRef={tooltip}
      iconComponent={icon}
      onClose={leaveFor(IntroGuideStep.INITIAL)}
      onGoBack={leaveFor(IntroGuideStep.ACCOUNT)}
    />
  );
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 0,
    right: -2,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: theme.colors.notification,
  },
});
