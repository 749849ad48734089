/** Of what is asked for once or again: not asked yet, on its way, answered, failed. */
export type RequestStatus = 'initial' | 'inProgress' | 'done' | 'error';

/**
 * What a screen may show of it. What is held stays, also while it is asked for again. Only an answer says that there is nothing:
 * neither silence nor a failure does.
 */
export function phaseOf(status: RequestStatus, held: unknown): 'there' | 'empty' | 'loading' | 'failed' {
  if (Array.isArray(held) ? held.length > 0 : held != null) return 'there';
  if (status === 'done') return 'empty';
  return status === 'error' ? 'failed' : 'loading';
}
