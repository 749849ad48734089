import { ConfigMap } from '@/core/config/configMap';
import { logEvent } from '@/platform/analytics';
import { logAttributionEvent } from '@/platform/attribution';
import { captureException } from '@/platform/crashReporting';
import { logCustomEvent } from '@/platform/engagement';
import { shouldDisableEventsForCA } from '../events/consentGate';
import { EVENT_STATUS } from '../events/constants';
import { type Fields, sendableFields } from '../events/fields';
import { getMobileProductEvent } from '../events/productEvents';
import type { FunnelStep, MobileFunnelClient } from '../funnels/MobileFunnelClient';

/*
 * The words in which the catalogue's tables are written. A member logs one occurrence: nothing is awaited,
 * and whatever a caller passes or a partner does, the caller goes on.
 */

export type Member<A extends unknown[]> = (...args: A) => void;

/** Arguments as screens have them: what isn't there yet is left out of the event. */
export type Text = string | null;
export type Id = string | number | null;
export type Amount = number | null;
export type Flag = boolean | null;
export type Funnel = MobileFunnelClient | null;

interface Options<A extends unknown[]> {
  /** The analytics partner gets the region as `tag` unless this is false. */
  tag?: false;
  /** The analytics partner's fields, where they differ from those of the service's own event. */
  analytics?: NoInfer<(...args: A) => Fields>;
  /** Logs one of the two copies only. */
  only?: 'analytics' | 'product';
}

function attempt<T>(event: string, work: () => T): T | undefined {
  try {
    return work();
  } catch (error) {
    captureException(error, { tags: { event } });
    return undefined;
  }
}

/** No fields for the analytics partner. */
export const none = () => ({});

/**
 * Logs the event with the analytics partner, as far as the shopper allows it, and posts it to the service.
 * Some callers name the event themselves; without a name there is none.
 */
export function event<A extends unknown[] = []>(
  eventName: string | ((...args: A) => Text | undefined),
  fields?: (...args: A) => Fields,
  { tag, analytics = fields, only }: Options<A> = {},
): Member<A> {
  return (...args) => {
    const name = typeof eventName === 'string' ? eventName : attempt('unnamed', () => eventName(...args));
    if (!name || typeof name !== 'string') return;
    const read = (from?: (...args: A) => Fields) =>
      from && attempt(name, () => sendableFields(from(...args)));
    const own = read(fields);

    if (only !== 'product') {
      attempt(name, () => {
        if (shouldDisableEventsForCA()) return;
        const copy = analytics === fields ? own : read(analytics);
        if (tag !== false) logEvent(name, { tag: ConfigMap.getCurrent().meta.region, ...copy });
        else if (copy && Object.keys(copy).length) logEvent(name, copy);
        else logEvent(name);
      });
    }
    if (only !== 'analytics') attempt(name, () => getMobileProductEvent()?.postEvent({ ...own, name }));
  };
}

/** An event that is its name and nothing else, not even the region. */
export const bare = (name: string) => event(name, undefined, { tag: false });

/** A custom event of the engagement partner. */
export function engagementEvent<A extends unknown[] = []>(
  name: string,
  fields?: (...args: A) => Fields,
): Member<A> {
  return (...args) => {
    attempt(name, () => {
      const properties = sendableFields(fields?.(...args));
      if (Object.keys(properties).length) logCustomEvent(name, properties);
      else logCustomEvent(name);
    });
  };
}

/** An event of the attribution partner. */
export function attributionEvent<A extends unknown[] = []>(
  name: string,
  fields?: (...args: A) => Fields,
): Member<A> {
  return (...args) => {
    attempt(name, () => logAttributionEvent(name, sendableFields(fields?.(...args))));
  };
}

/** A step of the funnel that `step` names. The step counts as reached unless it says otherwise. */
export function funnelStep<A extends unknown[]>(
  curStep: string,
  step: (...args: A) => Partial<FunnelStep> & { funnel: MobileFunnelClient | null | undefined },
): Member<A> {
  return (...args) => {
    attempt(curStep, () => {
      const { funnel, ...rest } = step(...args);
      funnel?.dispatchFunnelEvent(
        { curStep, status: EVENT_STATUS.SUCCESS, ...rest },
        shouldDisableEventsForCA(),
      );
    });
  };
}

/** A member that logs several things, in this order. Its arguments are named: `inTurn<[uuid?: Id]>(…)`. */
export function inTurn<A extends unknown[] = []>(...members: ((...args: A) => void)[]): Member<A> {
  return (...args) => members.forEach((log) => attempt('in turn', () => log(...args)));
}
