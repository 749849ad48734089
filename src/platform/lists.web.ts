import { InteractionManager } from 'react-native';

/**
 * Lists put off their further rows until the browser is idle, which it never is while somebody scrolls: a flick right
 * after opening would find a list cut off. With a deadline they take turns with the browser's own work instead.
 */
export function drawRowsWhileScrolling(): void {
  InteractionManager.setDeadline(8);
}
