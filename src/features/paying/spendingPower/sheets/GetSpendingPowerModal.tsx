/*
 * A sheet that gives the reason for adding a payment method and leaves both ways out to its
 * caller. It can stay mounted, as `isVisible` opens and closes it. The button doesn't call
 * `onModalClose`, so a caller that wants the sheet gone has to close it in `onContinueAddingPM`.
 */
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { ColoredRocketIcon } from '@/components/icons/ColoredRocketIcon';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = { isVisible: boolean; onModalClose: () => void; onContinueAddingPM: () => void };

/** Why a payment method is needed before there is a spending power to show. */
export function GetSpendingPowerModal({ isVisible, onModalClose, onContinueAddingPM }: Props) {
  // This changes only the button's label, to one about logging in. The press runs the same
  // callback for everyone.
  const isStandardUser = useIsStandardUser();
  const heading = i18n.t('getSpendingPowerModalHeading');
  return (
    <Sheet
      isVisible={isVisible}
      title={heading}
      isTitleHidden
      onClose={onModalClose}
      foot={
        <PageButton
          title={i18n.t(isStandardUser ? 'continue' : 'loginWithBottomsheet.loginInfoView.buttonTitle')}
          onPress={() => {
            // Runs before the event is logged, so a callback that throws leaves the press
            // unlogged.
            onContinueAddingPM();
            GAEventCatalog.SpendingPower.GetAccurateSpendingPowerPressed('spending_power');
          }}
        />
      }
    >
      <ColoredRocketIcon iconWidth={60} iconHeight={60} />
      <VorplaTextV2 dynamicType="Title2" accessibilityRole="header">
        {heading}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Subhead" color="info">
        {i18n.t('getSpendingPowerModalSubtext')}
      </VorplaTextV2>
    </Sheet>
  );
}
