/*
 * Lists the steps of an account's set-up, lets the shopper take the open ones and celebrates when
 * none is left. The steps and their state come from a shared hook; this page adds the order, the
 * retry and the reloading of the identity at each visit. The celebration is claimed in the app's
 * storage, so it is shown once and not at later visits. When its modal has gone, the shopper is
 * taken to the menu.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { i18n } from '@/core/i18n/i18n';
import {
  getCompleteShopperProfileSuccessModalShown,
  setCompleteShopperProfileSuccessModalShown,
} from '@/core/storage/appStorage';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Card } from '@/components/containers/Card';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Page } from '@/components/page/Page';
import { Row } from '@/components/page/Row';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CompleteShopperProfileProgressBar } from './CompleteShopperProfileProgressBar';
import { CompleteShopperProfileSuccessModal } from './CompleteShopperProfileSuccessModal';
import {
  type ProfileStep,
  useIsSnnVerified,
  useReloadIdentity,
  useShopperProfileSteps,
} from './useShopperProfileSteps';

/** True only the first time that it is asked. */
async function claimCelebration(): Promise<boolean> {
  if ((await getCompleteShopperProfileSuccessModalShown()) === 'yes') return false;
  // Written before the modal opens. If storage fails here, the promise rejects and nothing is
  // celebrated, rather than celebrated again at each visit.
  await setCompleteShopperProfileSuccessModalShown('yes');
  return true;
}

/** The checklist of what an account still lacks, the open steps first. */
export function CompleteShopperProfile() {
  const { navigate } = useNavigation();
  const isFocused = useIsFocused();
  const { steps, toGo, isKnown, hasFailed, loadMethods } = useShopperProfileSteps();
  const isSsnVerified = useIsSnnVerified();
  const reloadIdentity = useReloadIdentity();
  const [isCelebrating, setIsCelebrating] = useState(false);
  useEffect(() => {
    GAEventCatalog.CompleteShopperProfile.BannerClicked();
  }, []);
  // Coming back to the page asks again, since the identity may have been verified meanwhile. Once
  // it is verified, the asking stops.
  useEffect(() => {
    if (isFocused && !isSsnVerified) reloadIdentity();
  }, [isFocused, isSsnVerified, reloadIdentity]);
  useEffect(() => {
    // There is no need to wait for isKnown: a step that isn't loaded counts as open, so zero is
    // reached only with all of them completed.
    if (!isFocused || toGo) return;
    claimCelebration().then((isFirst) => isFirst && setIsCelebrating(true), captureException);
  }, [isFocused, toGo]);

  // Two filters keep the hook's order within both groups. If only the notifications are open, they
  // come first and the other six follow as they were.
  const sorted = [...steps.filter((step) => !step.isCompleted), ...steps.filter((step) => step.isCompleted)];
  // After a failed load isKnown can stay false, so hasFailed has to end the loading state, or the
  // page would wait forever.
  return (
    <>
      <Page
        isLoading={!isKnown && !hasFailed}
        hasFailed={hasFailed}
        onRetry={() => {
          // Either the payment methods or the profile may be what failed, so both are asked for
          // again.
          loadMethods();
          reloadIdentity();
        }}
      >
        <Card hasBorder shadow="none">
          <View style={styles.heading}>
            <VorplaTextV2 dynamicType="Title3" accessibilityRole="header">
              {i18n.t('accountPage.stepsToGoTitle', {
                step: toGo,
                stepText: i18n.t(toGo === 1 ? 'accountPage.step' : 'accountPage.steps'),
              })}
            </VorplaTextV2>
            <CompleteShopperProfileProgressBar
              totalStepsCompleted={steps.length - toGo}
              totalSteps={steps.length}
            />
          </View>
          {sorted.map((step) => (
            <View key={step.key} style={styles.step}>
              <StepRow step={step} />
            </View>
          ))}
        </Card>
      </Page>
      <CompleteShopperProfileSuccessModal
        isVisible={isCelebrating}
        onClose={() => setIsCelebrating(false)}
        onHidden={() => navigate('Menu', { scrollUp: true })}
      />
    </>
  );
}

/**
 * Completed wins over everything else, and a note wins over the press: a step that has a note is
 * drawn without onPress, so it can't be taken even though the step carries a handler.
 */
function StepRow({ step: { key, icon, title, isCompleted, disabledNote, onPress } }: { step: ProfileStep }) {
  const { colors } = theme;
  if (isCompleted) {
    const tick = (
      <MaterialIcon
        name="check-circle"
        size={22}
        color={colors.successAction}
        accessibilityLabel={i18n.t('done')}
      />
    );
    return <Row left={tick} title={title} />;
  }
  if (disabledNote) {
    return (
      <Row
        left={<MaterialIcon name={icon} size={22} color={colors.disableTextV2} />}
        title={title}
        subtitle={disabledNote}
      />
    );
  }
  const take = () => {
    onPress?.();
    GAEventCatalog.CompleteShopperProfile.StepClicked(key);
  };
  return <Row icon={icon} title={title} onPress={take} />;
}

const styles = StyleSheet.create({
  heading: { paddingBottom: Spacing.SIXTEEN },
  step: {
    paddingVertical: Spacing.FOUR,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.divider,
  },
});
