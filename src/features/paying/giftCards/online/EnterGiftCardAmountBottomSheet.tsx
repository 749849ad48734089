/*
 * Shows the step of the online sheet where the amount of a gift card is entered, in the old or the
 * new design as a feature flag says. The amount and its checks come from the parent; this view
 * holds just the consent to the terms, and lets Continue through when both allow it.
 */
import { useState } from 'react';
import {
  useGiftCardRedesignFeature,
  useGiftCardRedesignTermsAcknowledgementFeature,
} from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { PageButton } from '@/components/page/PageButton';
import { SheetFrame } from '@/components/page/Sheet';
import { selectMerchantLimit } from '@/features/paying/spendingPower/model/spendingPowerSelectors';
import type { GiftCardMerchant } from '@/features/stores/storeDirectory/model/storeHelpers';
import { EnterGiftCardAmount, EnterGiftCardAmountV2 } from '../amount/EnterGiftCardAmount';
import type { GiftCardAmount } from '../amount/useGiftCardAmount';
import { NonRefundableGiftCard } from '../notices/NonRefundableGiftCard';

type Props = {
  merchant: GiftCardMerchant;
  amount: GiftCardAmount;
  merchantSpendingPowerEnabled?: boolean;
  onLearnMorePress: () => void;
  onSeeOptionsPress: () => void;
  onTermsAndConditionsClick: () => void;
  onContinuePress: () => void;
  onGoBack: () => void;
  onClose: () => void;
};

export function EnterGiftCardAmountBottomSheet({
  merchant,
  amount,
  onTermsAndConditionsClick,
  ...props
}: Props) {
  const isRedesigned = useGiftCardRedesignFeature();
  // Consent is required in the new design alone, since only there is the note with its checkbox
  // drawn. Without that condition the old design would have a Continue that stays disabled with no
  // box to tick. The hook is called first so that it runs on each render.
  const needsConsent = useGiftCardRedesignTermsAcknowledgementFeature() && isRedesigned;
  // Lives as long as this view is mounted. When it is mounted anew, the box is empty and consent
  // is asked for again.
  const [isAcknowledged, setAcknowledged] = useState(false);
  // With an empty stack there is no view to return to, so the frame gets no back handler.
  const canGoBack = useAppSelector(({ giftCard }) => giftCard.purchaseViewStack.length > 0);
  const merchantLimit = useAppSelector(selectMerchantLimit);
  // With consent needed, a buyable amount and an empty box still give a disabled button (false ||
  // (true && true)); ticking the box enables it. An unbuyable amount disables it whatever the box
  // says.
  return (
    <SheetFrame
      title={merchant.name}
      onBack={canGoBack ? props.onGoBack : undefined}
      onClose={props.onClose}
      foot={
        <>
          {isRedesigned && (
            <NonRefundableGiftCard
              terms={amount.terms}
              acknowledgeTermsValue={isAcknowledged}
              onAcknowledgeTermsPress={setAcknowledged}
              onTermsAndConditionsPress={onTermsAndConditionsClick}
            />
          )}
          <PageButton
            title={i18n.t('continue')}
            disabled={amount.isUnbuyable || (needsConsent && !isAcknowledged)}
            onPress={props.onContinuePress}
          />
        </>
      }
    >
      {isRedesigned ? (
        <EnterGiftCardAmountV2
          merchant={merchant}
          amount={amount}
          merchantLimit={merchantLimit}
          isShowSpendingPower={!!props.merchantSpendingPowerEnabled}
          onLearnMorePress={props.onLearnMorePress}
          onSeeOptionsPress={props.onSeeOptionsPress}
        />
      ) : (
        <EnterGiftCardAmount
          merchant={merchant}
          amount={amount}
          onTermsAndConditionsClick={onTermsAndConditionsClick}
        />
      )}
    </SheetFrame>
  );
}
