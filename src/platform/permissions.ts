import type { PermissionResponse } from 'expo';
import { PermissionsAndroid, Platform } from 'react-native';
import { captureException } from './crashReporting';

export type PermissionKind =
  | 'camera'
  | 'photoLibrary'
  | 'contacts'
  | 'locationWhenInUse'
  | 'locationAlways'
  | 'notifications'
  | 'faceID';

/** `denied` may still be asked, `blocked` only be changed in the settings; `limited` goes on like `granted`. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export type Rationale = { title: string; message: string; accept: string; deny: string };

/** A shopper may open only some of their photos to the app. */
type Answer = PermissionResponse & { accessPrivileges?: 'all' | 'limited' | 'none' };

type Question = { check: () => Promise<Answer>; request: () => Promise<Answer> };

/** Android explains itself before it asks. */
function askAndroidForContacts(rationale?: Rationale): Question {
  const permission = 'android.permission.READ_CONTACTS';
  const toAnswer = (result: string) =>
    ({ granted: result === 'granted', canAskAgain: result !== 'never_ask_again' }) as Answer;
  return {
    check: async () => toAnswer((await PermissionsAndroid.check(permission)) ? 'granted' : 'denied'),
    request: async () =>
      toAnswer(
        await PermissionsAndroid.request(
          permission,
          rationale && {
            title: rationale.title,
            message: rationale.message,
            buttonPositive: rationale.accept,
            buttonNegative: rationale.deny,
          },
        ),
      ),
  };
}

/** The system's question of a kind; null where this phone or build has none. */
async function findQuestion(kind: PermissionKind, rationale?: Rationale): Promise<Question | null> {
  switch (kind) {
    case 'camera': {
      const { Camera } = await import('expo-camera');
      return { check: Camera.getCameraPermissionsAsync, request: Camera.requestCameraPermissionsAsync };
    }
    case 'photoLibrary': {
      const picker = await import('expo-image-picker');
      return {
        check: picker.getMediaLibraryPermissionsAsync,
        request: picker.requestMediaLibraryPermissionsAsync,
      };
    }
    case 'contacts': {
      if (Platform.OS === 'android') return askAndroidForContacts(rationale);
      const { getPermissionsAsync, requestPermissionsAsync } = await import('expo-contacts');
      return { check: getPermissionsAsync, request: requestPermissionsAsync };
    }
    case 'locationWhenInUse': {
      const location = await import('expo-location');
      return {
        check: location.getForegroundPermissionsAsync,
        request: location.requestForegroundPermissionsAsync,
      };
    }
    case 'locationAlways': {
      if (Platform.OS === 'android') return null;
      const location = await import('expo-location');
      return {
        check: location.getBackgroundPermissionsAsync,
        request: location.requestBackgroundPermissionsAsync,
      };
    }
    case 'notifications': {
      const notifications = await import('expo-notifications');
      return { check: notifications.getPermissionsAsync, request: notifications.requestPermissionsAsync };
    }
    default:
      return null;
  }
}

function toStatus(answer: Answer): PermissionStatus {
  if (answer.accessPrivileges === 'limited') return 'limited';
  if (answer.granted) return 'granted';
  return answer.canAskAgain ? 'denied' : 'blocked';
}

async function ask(
  kind: PermissionKind,
  how: keyof Question,
  rationale?: Rationale,
): Promise<PermissionStatus> {
  try {
    if (kind === 'faceID') return await lookAtFaceID();
    // Android's picker hands over the chosen photo without a permission, and the app declares none for the storage.
    if (kind === 'photoLibrary' && Platform.OS === 'android') return 'granted';
    const question = await findQuestion(kind, rationale);
    return question ? toStatus(await question[how]()) : 'unavailable';
  } catch (error) {
    captureException(error);
    return 'unavailable';
  }
}

/**
 * Face ID has no question of its own: the system asks at the first prompt. A phone that has it, but says that its
 * hardware isn't there, was refused.
 */
async function lookAtFaceID(): Promise<PermissionStatus> {
  if (Platform.OS !== 'ios') return 'unavailable';
  const { AuthenticationType, hasHardwareAsync, supportedAuthenticationTypesAsync } =
    await import('expo-local-authentication');
  const types = await supportedAuthenticationTypesAsync();
  if (!types.includes(AuthenticationType.FACIAL_RECOGNITION)) return 'unavailable';
  return (await hasHardwareAsync()) ? 'granted' : 'blocked';
}

export function checkPermission(kind: PermissionKind): Promise<PermissionStatus> {
  return ask(kind, 'check');
}

/** The rationale is Android's, for kinds whose question needs words of the app before it. */
export function requestPermission(kind: PermissionKind, rationale?: Rationale): Promise<PermissionStatus> {
  return ask(kind, 'request', rationale);
}

/** True when Face ID is granted or may still be asked. */
export async function checkForFaceIDPermission(): Promise<boolean> {
  const status = await checkPermission('faceID');
  return status === 'granted' || status === 'denied';
}

export function requestFaceIDPermission(): Promise<PermissionStatus> {
  return requestPermission('faceID');
}

export function openAppSettings(): void {
  import('expo-linking').then(({ openSettings }) => openSettings()).catch(captureException);
}
