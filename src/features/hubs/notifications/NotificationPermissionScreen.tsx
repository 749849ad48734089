/*
 * Chooses between the two notification prompts by the simple sign-up flag, and adds no layout or
 * logic of its own.
 */
import { useSimpleSignupFlowEnabled } from '@/core/flags/featureFlags';
import { NotificationPermissionModal } from './NotificationPermissionModal';
import { NotificationPermissionModalV2 } from './NotificationPermissionModalV2';

/** The newer prompt came with the simple sign-up. */
export function NotificationPermissionScreen() {
  return useSimpleSignupFlowEnabled() ? <NotificationPermissionModalV2 /> : <NotificationPermissionModal />;
}
