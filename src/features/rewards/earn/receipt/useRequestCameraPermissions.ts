/*
 * Checks for camera access, asks for it if needed, and then either calls the given callback or
 * raises the flag for the explaining modal.
 */
import { useState } from 'react';
import { runAfterInteractions } from '@/platform/interactions';
import { checkPermission, requestPermission } from '@/platform/permissions';

/** Asks for the camera. Who refused is told how to change that. */
export function useRequestCameraPermissions({ onPermissionsGiven }: { onPermissionsGiven: () => void }) {
  const [showEnableCameraModal, setShowEnableCameraModal] = useState(false);

  async function openCamera(): Promise<void> {
    // The request is skipped if the check already says "granted"; any other final answer counts as
    // a refusal.
    const mayUse =
      (await checkPermission('camera')) === 'granted' || (await requestPermission('camera')) === 'granted';
    if (mayUse) onPermissionsGiven();
    else runAfterInteractions(() => setShowEnableCameraModal(true));
  }

  return { showEnableCameraModal, setShowEnableCameraModal, openCamera };
}
