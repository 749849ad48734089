import type { Page } from '@playwright/test';

type Push = { data: Record<string, string>; notification?: { title: string; body: string } };
type PushWindow = typeof globalThis & { pushMessage?: (message: Push, how: 'front' | 'opened') => void };

/** Plays a push message: one that was tapped, or one that arrives while the app is in front. */
export async function push(page: Page, message: Push, how: 'front' | 'opened' = 'opened'): Promise<void> {
  await page.waitForFunction(() => !!(globalThis as PushWindow).pushMessage);
  await page.evaluate(([message, how]) => (globalThis as PushWindow).pushMessage?.(message, how), [
    message,
    how,
  ] as const);
}
