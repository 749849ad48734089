/*
 * Turns a funnel step into one flat event and sends it two ways: through the inherited postEvent
 * and, unless told otherwise, through logEvent. sendableFields drops absent values and secrets on
 * the way. Groups collected with addToGroup stay with the client and go out with later steps too.
 */
import { ConfigMap } from '@/core/config/configMap';
import { logEvent } from '@/platform/analytics';
import { complain } from '../events/complain';
import { MobileProductEvent } from '../events/MobileProductEvent';
import type { EventStatus } from '../events/constants';
import { type Fields, sendableFields } from '../events/fields';

export enum FUNNEL_STEP {
  /**
   * The position is the number sent as step_level, so inserting a member shifts those after it.
   * ZERO goes out as 0, since only absent values are dropped.
   */
  ZERO,
  ONE,
  TWO,
  THREE,
  FOUR,
  FIVE,
  SIX,
  SEVEN,
  EIGHT,
}

export interface FunnelStep {
  curStep: string;
  nextStep?: string | null;
  status: EventStatus;
  stepLevel?: FUNNEL_STEP;
  commissionUuid?: string | null;
  extraPayload?: Fields;
}

/** Reports the steps of one journey, such as signing up. */
export class MobileFunnelClient extends MobileProductEvent {
  readonly groups = new Set<string>();

  constructor(
    readonly funnelName: string,
    environment: string,
  ) {
    super(environment);
  }

  /** Adds the experiments and flags that this shopper's journey belongs to. */
  addToGroup(names: string[]) {
    names.forEach((name) => this.groups.add(name));
  }

  dispatchFunnelEvent(step: FunnelStep, skipAnalytics = false) {
    try {
      const name = this.funnelName.toLowerCase();
      // The payload is spread last, so its fields replace same-named ones, name included.
      const event = {
        name,
        ...sendableFields({
          analytics_type: 'wpe_funnel',
          step: step.curStep,
          next_steps: step.nextStep,
          status: step.status,
          step_level: step.stepLevel,
          group: [...this.groups].join(';'),
          commission_uuid: step.commissionUuid,
          ...step.extraPayload,
        }),
      };
      this.postEvent(event);
      if (!skipAnalytics) logEvent(name, { tag: ConfigMap.getCurrent().meta.region, ...event });
    } catch (error) {
      complain(`Funnel ${this.funnelName}`, error);
    }
  }
}
