/*
 * Shows the shopper's virtual card in a sheet, with ways to copy its details, before they go on to
 * the store. The card list feeds the lock check, the three copy handlers and the card face, so
 * these agree with one another. The merchant's limit and the shopper's standing decide whether a
 * link to the spending power is offered. That link sets local state, which mounts a second modal
 * in the foot of this sheet. Closing, going to the store and paying are left to the caller's
 * callbacks.
 */
import { useState } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { LinkButton } from '@/components/buttons/LinkButton';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { ViewHeading } from '@/components/layout/ViewHeading';
import type { CardEntry } from '@/features/paying/virtualCards/model/types';
import { StoreLogo } from '@/features/stores/storeDirectory/tiles/StoreLogo';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import {
  useCheckVirtualCardLocked,
  useCopyVirtualCardNumberOnPress,
  useCopyVirtualCardSecurityCodeOnPress,
  useCopyVirtualCardValidThruOnPress,
} from '@/features/paying/cardTab/model/useCopyVirtualCard';
import { cardFaceOf } from '@/features/paying/cardTab/model/useMultiUseCardFace';
import { useStanding } from '@/features/paying/spendingPower/model/useStanding';
import { MerchantSpendingPowerModalV1 } from './MerchantSpendingPowerModalV1';
import { SheetCardFace } from '../approvedAmounts/SheetCardFace';
import { useMerchantLimit } from '../model/useMerchantLimit';

/**
 * The sheet has no visibility prop: the caller mounts it to show it and should unmount it in
 * answer to `onClose`.
 */
type Props = {
  /**
   * The same list goes to all the card hooks and to `cardFaceOf`; passing different lists could
   * show one card and copy another.
   */
  vorplaCards: CardEntry[];
  virtualCardToken: string;
  programToken: string;
  amazonStore: Store;
  onClose: () => void;
  onProceedToAffiliatePress: () => void;
  /**
   * Passed through to the spending power modal, so it can be called only once that modal has been
   * opened.
   */
  onMakeAPaymentPress: () => void;
};

/** Before the retailer's own app opens: the card to add there. Shown while it is mounted. */
export function AmazonVirtualCardIntro({
  vorplaCards,
  virtualCardToken,
  programToken,
  amazonStore,
  onClose,
  onProceedToAffiliatePress,
  onMakeAPaymentPress,
}: Props) {
  const storeName = amazonStore.name;
  // A falsy limit hides both the link and the modal, so the sheet works without one and simply
  // says nothing of spending power.
  const limit = useMerchantLimit(amazonStore.merchant_uuid);
  const isInGoodStanding = useStanding() === 'good';
  // Only a wish to see the modal: the limit and the standing are tested again where it is
  // rendered. If either goes while it is open, the modal disappears, and it comes back with them
  // because this flag is still true.
  const [isPowerShown, setPowerShown] = useState(false);
  // Made a strict boolean as it goes to `disabled` and to the card face. While locked, the copy
  // button is off, but the button to the store still works.
  const isLocked = !!useCheckVirtualCardLocked(vorplaCards);
  // Shared by the foot's button and the card face, so both copy the number in the same way.
  const copyNumber = useCopyVirtualCardNumberOnPress(vorplaCards);
  const copyCode = useCopyVirtualCardSecurityCodeOnPress(vorplaCards);
  const copyExpiry = useCopyVirtualCardValidThruOnPress(vorplaCards);
  // Used twice: as the sheet's own title, which is hidden, and as the heading that is seen.
  const title = i18n.t('openStoreApp.appToApp.title', { storeName });
  return (
    <Sheet
      isVisible
      title={title}
      isTitleHidden
      onClose={onClose}
      fsClass="fs-mask"
      foot={
        <>
          <PageButton
            kind="secondary"
            title={i18n.t('copyCardNumber')}
            disabled={isLocked}
            onPress={copyNumber}
          />
          <PageButton
            title={i18n.t('openStoreApp.appToApp.takeMeToStore', { storeName })}
            onPress={() => onProceedToAffiliatePress()}
          />
          {limit && isInGoodStanding && isPowerShown && (
            <MerchantSpendingPowerModalV1
              store={amazonStore}
              merchantLimit={limit}
              fsClass="fs-mask"
              onClose={() => setPowerShown(false)}
              onMakeAPaymentPress={onMakeAPaymentPress}
            />
          )}
        </>
      }
    >
      <ViewHeading
        picture={<StoreLogo store={amazonStore} size={56} />}
        title={title}
        text={i18n.t('amazonVirtualCardIntro.text')}
      />
      <SheetCardFace
        {...cardFaceOf(vorplaCards)}
        showVirtualCard
        programToken={programToken}
        vcToken={virtualCardToken}
        isVirtualCardLocked={isLocked}
        onCopiedCardNumber={copyNumber}
        onCopiedSecurityCode={copyCode}
        onCopiedValidThrough={copyExpiry}
      />
      {limit && isInGoodStanding && (
        <LinkButton
          title={i18n.t('amazonVirtualCardIntro.spendingPower')}
          onPress={() => setPowerShown(true)}
        />
      )}
    </Sheet>
  );
}
