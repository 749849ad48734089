/*
 * Explains in three steps how to shop at a store with a virtual card, and offers to get one. It
 * keeps no state: the store's name and logo come in as props, and the two ways out go back through
 * callbacks. The continue button calls `onGetCardPress`, while the header's close button and a
 * press on the backdrop both call `onNoThanksPress`. The caller has to unmount it after either.
 */
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/webImage';
import { i18n } from '@/core/i18n/i18n';
import { StepView } from '@/components/layout/StepView';
import { FocusModal } from '@/components/modals/FocusModal';
import { closeAction } from '@/components/modals/headerActions';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import type { Affiliate } from '@/features/stores/storeDirectory/model/storeHelpers';
import { VorplaVirtualCardImage } from '@/features/paying/virtualCards/card/VorplaVirtualCardImage';

/**
 * `Pick` asks for two fields of the affiliate, so a caller can pass a small object as well as a
 * whole one.
 */
type Props = {
  affiliate: Pick<Affiliate, 'doing_business_as' | 'storefront_image'>;
  onGetCardPress: () => void;
  onNoThanksPress: () => void;
  /**
   * Used only for the card's picture; the steps and buttons don't depend on it.
   */
  programToken?: string;
};

/** For a shopper without a card, at a store that needs one. Shown while it is mounted. */
export function IntroVirtualCardStepsModal({
  affiliate,
  onGetCardPress,
  onNoThanksPress,
  programToken,
}: Props) {
  // The name goes into the header and into each step's details. The logo may be missing: the round
  // badge is then still drawn, but empty. The step numbers in the JSX are `as const`, so `step`
  // has the type 1, 2 or 3 and the text keys built from it, such as
  // `introVirtualCardStepsModal.step2.title`, stay literal types.
  const { doing_business_as: merchantName, storefront_image: logo } = affiliate;
  return (
    <FocusModal
      headerTitle={`${i18n.t('vorplaitat')} ${merchantName}`}
      headerSubTitle={`${i18n.t('partneredwith')} ${merchantName} ${i18n.t('threeeasysteps')}`}
      headerRightButtonProps={closeAction(onNoThanksPress)}
      onBackdropPress={onNoThanksPress}
      upperChildrenStyle={styles.picture}
      upperChildren={
        <>
          <VorplaVirtualCardImage programToken={programToken} style={styles.card} />
          <View style={styles.badge}>
            {logo ? (
              <Image source={logo} contentFit="contain" style={styles.logo} accessibilityLabel="" />
            ) : null}
          </View>
        </>
      }
      childrenViewContainerStyle={styles.steps}
      stackedButtonsProps={{
        primaryAction: true,
        primaryActionTitle: i18n.t('continue'),
        primaryAccessibilityLabel: i18n.t('continue'),
        primaryButtonOnPress: onGetCardPress,
      }}
    >
      {([1, 2, 3] as const).map((step) => (
        <StepView
          key={step}
          step={step}
          title={i18n.t(`introVirtualCardStepsModal.step${step}.title`)}
          description={i18n.t(`introVirtualCardStepsModal.step${step}.details`, { merchantName })}
        />
      ))}
    </FocusModal>
  );
}

/**
 * The badge is 60 square with a radius of 30, which makes a circle, and `overflow: 'hidden'` clips
 * the logo to it. Its offsets of -16 push it out past the lower left corner of the picture, so a
 * change to its size needs the radius changed too.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginBottom: Spacing.TWENTYFOUR },
  card: { width: 195, height: 120 },
  badge: {
    position: 'absolute',
    left: -16,
    bottom: -16,
    width: 60,
    height: 60,
    borderRadius: 30,
    overflow: 'hidden',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.border,
    backgroundColor: theme.colors.card,
  },
  logo: { flex: 1 },
  steps: { alignItems: 'stretch', marginHorizontal: 0, marginTop: Spacing.EIGTH },
});
