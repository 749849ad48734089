/*
 * Ties the state of the camera permission hook to the sheet that explains how to allow access, and
 * reports to analytics which way the shopper left it.
 */
import { openAppSettings } from '@/platform/permissions';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import type { useRequestCameraPermissions } from '../model/paymentMethodHooks';
import { EnableCameraAccessBottomSheet } from './EnableCameraAccessBottomSheet';

/** The shopper refused the camera, and is told how to change that. */
export function CameraSheet({ camera }: { camera: ReturnType<typeof useRequestCameraPermissions> }) {
  return (
    <EnableCameraAccessBottomSheet
      isVisible={camera.showEnableCameraModal}
      onModalClose={() => {
        GAEventCatalog.ScanCard.CameraAccessDismissed();
        camera.setShowEnableCameraModal(false);
      }}
      onOpenSettingsTap={() => {
        // Going to the settings leaves the flag as it is; here only `onModalClose` lowers it.
        GAEventCatalog.ScanCard.CameraAccessOpenSettings();
        openAppSettings();
      }}
    />
  );
}
