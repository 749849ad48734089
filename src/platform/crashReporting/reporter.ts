/*
 * Starts Sentry with facts about the device and returns the function that hands it a report.
 * Whatever is captured, by that function or by the error handlers, passes `beforeSend`, which adds
 * the shopper's context and cleans the fields that may hold secrets.
 */
import { captureException, captureMessage, init } from '@sentry/react-native';
import { getModel, getReadableVersion, getSystemName, getSystemVersion } from '../device';
import { clean } from './clean';

export type CrashReport = {
  error?: unknown;
  text?: string;
  tags?: Record<string, string>;
  extra?: Record<string, unknown>;
};
type CrashContext = { user: string; attributes: Record<string, string>; lines: string[] };

/** The package's others note presses, requests and addresses. */
const ADDITIONS = ['ReactNativeErrorHandlers', 'GlobalHandlers', 'Dedupe', 'RewriteFrames', 'ExpoContext'];

/** From here on it also hears of what nobody caught. Nothing leaves while there is no context. */
export async function startReporter(
  settings: Record<string, string>,
  contextOf: () => CrashContext | undefined,
): Promise<(report: CrashReport) => void> {
  const device = { model: await getModel() };
  const os = { name: await getSystemName(), version: await getSystemVersion() };
  init({
    dsn: settings.SENTRY_DSN,
    environment: settings.STAGE,
    release: `vorpla@${await getReadableVersion()}`,
    initialScope: { contexts: { device, os } },
    // It would send past the cleaning below, and isn't in the builds.
    enableNative: false,
    sendClientReports: false,
    // Picks from the package's defaults by name; a name that isn't among them adds nothing.
    integrations: (additions) => additions.filter(({ name }) => ADDITIONS.includes(name)),
    beforeSend(event, { originalException }) {
      const context = contextOf();
      // Null drops the event. The context is asked for at each event, so a withdrawn consent
      // counts at once.
      if (!context) return null;
      const { user, attributes, lines } = context;
      const { exception, extra, tags } = event;
      // An event's own tag wins over an attribute of the same name, while `lines` and `error`
      // replace extras so named.
      return {
        ...event,
        user: user ? { id: user } : undefined,
        tags: clean({ ...attributes, ...tags }) as typeof tags,
        message: clean(event.message) as string | undefined,
        exception: exception && { values: clean(exception.values) as typeof exception.values },
        extra: clean({ ...extra, lines, error: originalException }) as Record<string, unknown>,
      };
    },
  });
  return ({ error, text, tags, extra }) => {
    // The text decides, since a thrown value may itself be undefined.
    if (text === undefined) captureException(error, { tags, extra });
    else captureMessage(text);
  };
}
