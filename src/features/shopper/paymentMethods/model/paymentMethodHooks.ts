import { useState } from 'react';
import { runAfterInteractions } from '@/platform/interactions';
import { checkPermission, requestPermission } from '@/platform/permissions';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { selectNumberOfPaymentMethods } from './paymentMethodSelectors';

export const useNumberOfPaymentMethods = (): number => useAppSelector(selectNumberOfPaymentMethods);

/** What the card scanner read. It stays in the screen: a card's number has no place in the app's state. */
export type ScannedCardData = { creditCardNumber?: string; validThruDate?: string };

export function useScannedCardData() {
  const [scannedCardData, setScannedCardData] = useState<ScannedCardData>();
  return { scannedCardData, setScannedCardData };
}

type CameraUse = {
  onPermissionsGiven: () => void;
  /** The events tell of the card scanner alone. */
  isForCard?: boolean;
};

/** Asks for the camera before a scanner opens. Who refused is told how to change that. */
export function useRequestCameraPermissions({ onPermissionsGiven, isForCard = true }: CameraUse) {
  const [showEnableCameraModal, setShowEnableCameraModal] = useState(false);

  const openCamera = async () => {
    const events = isForCard ? GAEventCatalog.ScanCard : undefined;
    events?.ScanCardPressed();
    if ((await checkPermission('camera')) !== 'granted') {
      if ((await requestPermission('camera')) !== 'granted') {
        events?.DisallowedCameraPermission();
        events?.CameraAccessShown();
        runAfterInteractions(() => setShowEnableCameraModal(true));
        return;
      }
      events?.AllowedCameraPermission();
    }
    events?.ScanCardScreenShown();
    onPermissionsGiven();
  };

  return { showEnableCameraModal, setShowEnableCameraModal, openCamera };
}
