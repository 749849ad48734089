import type { VorplaUpStatus } from '../model/types';
import { STATUS_ACTIVE, STATUS_DONE, STATUS_LOCKED, type StepStatus } from '../vorplaUpConstants';

type Steps = { order: StepStatus; method: StepStatus; identity: StepStatus };

/** The three steps, strictly one after the other. The last one is never done: it ends in joining. */
export function stepsOf(record: VorplaUpStatus | null): Steps {
  const standing = record?.vorpla_up_status;
  if (!standing?.has_completed_order)
    return { order: STATUS_ACTIVE, method: STATUS_LOCKED, identity: STATUS_LOCKED };
  return standing.ach_primary_payment_method
    ? { order: STATUS_DONE, method: STATUS_DONE, identity: STATUS_ACTIVE }
    : { order: STATUS_DONE, method: STATUS_ACTIVE, identity: STATUS_LOCKED };
}

/** A method may be linked while the first order is still being paid. Nobody is asked for an SSN who couldn't join yet. */
export function secondVersionStepsOf(record: VorplaUpStatus | null, isSsnVerified: boolean): Steps {
  const { order, method, identity } = stepsOf(record);
  const early = record?.vorpla_up_status?.ach_primary_payment_method ? STATUS_DONE : 'next';
  return {
    order,
    method: method === STATUS_LOCKED ? early : method,
    identity: identity === STATUS_ACTIVE && isSsnVerified ? STATUS_DONE : identity,
  };
}
