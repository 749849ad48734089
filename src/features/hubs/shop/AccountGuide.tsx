import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { GUIDE_NOTE_WIDTH, GuideNote } from '@/components/tooltip/GuideNote';
import { VorplaTooltip } from '@/components/tooltip/VorplaTooltip';
import { IntroGuideStep, setIntroGuideStep } from '@/features/shopper/profile/model/profileManagementSlice';

/** Says where the account is that had a tab of its own: the first of the introduction's two steps. */
export function AccountGuide({ targetRef }: { targetRef: RefObject<View | null> }) {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const goTo = (step: IntroGuideStep) => () => dispatch(setIntroGuideStep(step));
  return (
    // The bubble is placed by where its target is in the window.
    <View pointerEvents="box-none" style={[styles.window, { top: -top }]}>
      <VorplaTooltip
        targetRef={targetRef}
        position="bottom"
        duration={null}
        tooltipWidth={GUIDE_NOTE_WIDTH}
        onDismiss={goTo(IntroGuideStep.INITIAL)}
        testID="account-guide"
        content={
          <GuideNote
            step={1}
            title={i18n.t('introGuide.account.title')}
            text={i18n.t('introGuide.account.text')}
            onClose={goTo(IntroGuideStep.INITIAL)}
            onGoOn={goTo(IntroGuideStep.EARN_TAB)}
          />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ window: { ...StyleSheet.absoluteFill, zIndex: 1 } });
