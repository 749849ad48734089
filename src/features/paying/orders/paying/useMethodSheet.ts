import { useState } from 'react';
import { navigateToScanCard } from '@/features/shopper/paymentMethods/model/addPaymentMethodRoutes';
import {
  type ScannedCardData,
  useRequestCameraPermissions,
} from '@/features/shopper/paymentMethods/model/paymentMethodHooks';

/** The sheet of payment methods. For the camera and for a bank's own sign-in it makes room, and comes back. */
export function useMethodSheet() {
  const [isOpen, setIsOpen] = useState(false);
  const [cardData, setCardData] = useState<ScannedCardData>();
  /** Linked at the bank: it is marked when the sheet comes back. */
  const [linkedToken, setLinkedToken] = useState<string>();
  const camera = useRequestCameraPermissions({
    onPermissionsGiven: () =>
      navigateToScanCard((card) => {
        setCardData(card);
        setIsOpen(true);
      }),
  });
  return {
    isOpen,
    cardData,
    linkedToken,
    camera,
    open: () => {
      setCardData(undefined);
      setLinkedToken(undefined);
      setIsOpen(true);
    },
    reopenWith: (token: string) => {
      // A card that was scanned before is saved by now.
      setCardData(undefined);
      setLinkedToken(token);
      setIsOpen(true);
    },
    close: () => setIsOpen(false),
  };
}

export type MethodSheet = ReturnType<typeof useMethodSheet>;
