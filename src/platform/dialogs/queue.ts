export type AlertButton = { text: string; style?: 'cancel' | 'destructive'; onPress?: () => void };

export type AlertDialog = {
  kind: 'alert';
  id: number;
  title: string;
  message?: string;
  buttons: AlertButton[];
  /** Present when the dialog may be dismissed: what Escape and the back button do. */
  dismiss?: () => void;
  /** A press beside the dialog dismisses it too. */
  closesBeside: boolean;
};

type SheetOptions = {
  title?: string;
  message?: string;
  options: string[];
  cancelIndex: number;
  tintColor?: string;
};

export type SheetDialog = SheetOptions & { kind: 'sheet'; id: number; answer: (index: number) => void };

export type Toast = { id: number; text: string; position: 'bottom' | 'center' };

export type Banner = { id: number; title: string; message: string; onPress: () => void };

type DialogQueue = {
  dialogs: (AlertDialog | SheetDialog)[];
  toasts: Toast[];
  banners: Banner[];
};

let queue: DialogQueue = { dialogs: [], toasts: [], banners: [] };
let lastId = 0;
const listeners = new Set<() => void>();

function change(next: Partial<DialogQueue>): void {
  queue = { ...queue, ...next };
  [...listeners].forEach((listener) => listener());
}

export function subscribeToQueue(listener: () => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** What waits to be drawn. The first of each list is on the screen as soon as there is a host. */
export function getQueue(): DialogQueue {
  return queue;
}

function closeDialog(id: number): boolean {
  const isOpen = queue.dialogs.some((dialog) => dialog.id === id);
  if (isOpen) change({ dialogs: queue.dialogs.filter((dialog) => dialog.id !== id) });
  return isOpen;
}

export function openAlert(
  title: string,
  message: string | undefined,
  buttons: AlertButton[],
  cancelable: boolean | undefined,
): void {
  const id = ++lastId;
  // The dialog is gone before its button acts, which may open the next one; a double press acts once.
  const closeWith = (button?: AlertButton) => () => {
    if (closeDialog(id)) button?.onPress?.();
  };
  const cancel = buttons.find((button) => button.style === 'cancel');
  const onlySaysSomething = buttons.length === 1 && !buttons[0].onPress;
  const mayBeDismissed = cancelable ?? (cancel !== undefined || onlySaysSomething);
  const dialog: AlertDialog = {
    kind: 'alert',
    id,
    title,
    message,
    buttons: buttons.map((button) => ({ ...button, onPress: closeWith(button) })),
    dismiss: mayBeDismissed ? closeWith(cancel) : undefined,
    closesBeside: cancelable === true,
  };
  change({ dialogs: [...queue.dialogs, dialog] });
}

/** Answers the index of the option, and `cancelIndex` when the sheet was dismissed. */
export function openSheet(sheet: SheetOptions): Promise<number> {
  return new Promise((resolve) => {
    const id = ++lastId;
    const answer = (index: number) => {
      if (closeDialog(id)) resolve(index);
    };
    change({ dialogs: [...queue.dialogs, { ...sheet, kind: 'sheet', id, answer }] });
  });
}

export function openToast(text: string, position: Toast['position']): void {
  // The same words pressed for twice are said once.
  if (queue.toasts.some((toast) => toast.text === text)) return;
  change({ toasts: [...queue.toasts, { id: ++lastId, text, position }] });
}

export function closeToast(id: number): void {
  change({ toasts: queue.toasts.filter((toast) => toast.id !== id) });
}

export function openBanner(banner: Omit<Banner, 'id'>): void {
  change({ banners: [...queue.banners, { ...banner, id: ++lastId }] });
}

export function closeBanner(id: number): void {
  change({ banners: queue.banners.filter((banner) => banner.id !== id) });
}
