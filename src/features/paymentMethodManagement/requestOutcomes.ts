import type { Task } from 'redux-saga';
import { fork, join, take } from 'typed-redux-saga';
import { captureException } from '@/platform/crashReporting';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { whileSignedIn, type Watcher } from '@/core/store/watchRequest';
import { AlertHelper } from '@/core/utils/alertHelper';
import { isRecord } from '@/core/utils/isRecord';
import { isHttpClientError } from '@/core/utils/errors';
import type { RequestFailure } from './types';

/** The body of a refusal; empty when no answer came. */
export function refusalOf(error: unknown): { status?: number; body: Record<string, unknown> } {
  const response = isHttpClientError(error) ? error.response : undefined;
  return { status: response?.status, body: isRecord(response?.data) ? response.data : {} };
}

export function describeFailure(error: unknown): RequestFailure {
  const { status, body } = refusalOf(error);
  return { ...(status && { status }), ...(typeof body.code === 'string' && { code: body.code }) };
}

/** What a caller does with an outcome can't change the outcome. */
export function tell(callback: (() => void) | undefined): void {
  try {
    callback?.();
  } catch (error) {
    captureException(error);
  }
}

export const showSuccess = (key: TextKey) => AlertHelper.show('success', i18n.t('success'), i18n.t(key));
export const showError = (message: string) => AlertHelper.show('error', i18n.t('error'), message);

type Request = { type: string };

/**
 * For requests that change a payment method. They run one after the other, so that the last choice wins, and a second
 * press on the same choice is dropped while the first one runs.
 */
export function takeChanges<Change extends Request>(
  request: { type: Change['type'] },
  targetOf: (change: Change) => string,
  handler: (change: Change) => Generator,
): Watcher {
  return function* watcher() {
    let newest: { target: string; task: Task } | undefined;
    while (true) {
      const change = (yield* take(request.type)) as unknown as Change;
      const target = targetOf(change);
      const before = newest?.task;
      if (newest?.target === target && before?.isRunning()) continue;
      const inTurn = whileSignedIn(function* () {
        if (before) yield* join(before);
        try {
          yield* handler(change);
        } catch (error) {
          captureException(error);
        }
      });
      newest = { target, task: yield* fork(inTurn as () => Generator) };
    }
  };
}
