/*
 * Sends each request either to the system or to a queue that `DialogHost` draws. The system shows
 * alerts on iOS, and on Android up to three buttons; it shows sheets on iOS only and toasts on
 * Android only. All else goes through `openAlert`, `openSheet` or `openToast` into the queue, to
 * which the host subscribes. Alerts and sheets share one list there, so they never cover each
 * other.
 */
import { useRef, useSyncExternalStore } from 'react';
import { ActionSheetIOS, Alert, Platform, ToastAndroid, type View } from 'react-native';
import { AlertCard } from './dialogs/AlertCard';
import { BannerCard } from './dialogs/BannerCard';
import { DialogLayer } from './dialogs/DialogLayer';
import {
  type AlertButton,
  getQueue,
  openAlert,
  openSheet,
  openToast,
  subscribeToQueue,
} from './dialogs/queue';
import { SheetCard } from './dialogs/SheetCard';
import { ToastCard } from './dialogs/ToastCard';
import { TopLayer } from './dialogs/TopLayer';
import { platformTexts } from './platformTexts';

export { setPlatformTexts } from './platformTexts';

/** Android's own alert shows no more buttons than these, and drops the rest. */
const ANDROID_BUTTONS = 3;

export function showAlert(
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: { cancelable: boolean },
): void {
  // No list and an empty list both get a single OK button, so there is always a way out.
  const shown = buttons?.length ? buttons : [{ text: platformTexts().ok }];
  // On Android three buttons still go to the system, four are drawn here.
  const isDrawnHere = Platform.OS === 'web' || (Platform.OS === 'android' && shown.length > ANDROID_BUTTONS);
  if (isDrawnHere) {
    openAlert(title, message, shown, options?.cancelable);
    return;
  }
  const cancel = shown.find((button) => button.style === 'cancel');
  // Android reports a dismissal without a button here, and it counts as a press on the cancel
  // button. With no such button nothing is called.
  Alert.alert(title, message, shown, { ...options, onDismiss: () => cancel?.onPress?.() });
}

/** Answers the index of the chosen option; `cancelIndex` when the sheet was dismissed. */
export function showActionSheet(sheet: {
  title?: string;
  message?: string;
  options: string[];
  cancelIndex: number;
  tintColor?: string;
}): Promise<number> {
  if (Platform.OS !== 'ios') return openSheet(sheet);
  // React Native has another name for the cancel index; the other fields pass as they are.
  const { cancelIndex, ...rest } = sheet;
  return new Promise((resolve) => {
    ActionSheetIOS.showActionSheetWithOptions({ ...rest, cancelButtonIndex: cancelIndex }, resolve);
  });
}

export function showToast(text: string, position: 'bottom' | 'center' = 'bottom'): void {
  if (Platform.OS === 'android') {
    const gravity = position === 'center' ? ToastAndroid.CENTER : ToastAndroid.BOTTOM;
    ToastAndroid.showWithGravity(text, ToastAndroid.SHORT, gravity);
  } else {
    openToast(text, position);
  }
}

/** Draws what the system doesn't. Mounted once by the app's root; what was asked for before waits for it. */
export function DialogHost() {
  // `getQueue` must return the same object until something changes, or React would render without
  // end.
  const { dialogs, toasts, banners } = useSyncExternalStore(subscribeToQueue, getQueue, getQueue);
  const firstFocus = useRef<View>(null);
  // Just the head of each list is drawn. The ids serve as keys, so the next in line mounts afresh
  // and takes over no state from the one before.
  const [dialog] = dialogs;
  const [toast] = toasts;
  const [banner] = banners;
  return (
    <>
      {dialog?.kind === 'alert' && (
        <DialogLayer
          key={dialog.id}
          position="center"
          firstFocus={firstFocus}
          label={dialog.title}
          onDismiss={dialog.dismiss}
          onPressBeside={dialog.closesBeside ? dialog.dismiss : undefined}
        >
          <AlertCard dialog={dialog} firstFocus={firstFocus} />
        </DialogLayer>
      )}
      {dialog?.kind === 'sheet' && (
        <DialogLayer
          key={dialog.id}
          position="bottom"
          firstFocus={firstFocus}
          label={dialog.title}
          onDismiss={() => dialog.answer(dialog.cancelIndex)}
          onPressBeside={() => dialog.answer(dialog.cancelIndex)}
        >
          <SheetCard sheet={dialog} firstFocus={firstFocus} />
        </DialogLayer>
      )}
      <TopLayer isEmpty={!toast && !banner}>
        {banner && <BannerCard key={banner.id} banner={banner} />}
        {toast && <ToastCard key={toast.id} toast={toast} />}
      </TopLayer>
    </>
  );
}
