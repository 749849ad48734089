/** One entry of a flag request: the same value for everybody, or one chosen for a shopper. */
export type RemoteConfigFlagRequest =
  { type: 'general'; name: string } | { type: 'user_id_base'; name: string; id: string | number };

export type RemoteFlags = Record<string, unknown>;
export type RequestStatus = 'initial' | 'inProgress' | 'done' | 'error';
