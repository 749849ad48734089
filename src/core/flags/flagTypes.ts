import type { FlagName } from './flagNames';

/** One entry of a flag request: the same value for everybody, or one chosen for a shopper. */
export type RemoteConfigFlagRequest =
  { type: 'general'; name: FlagName } | { type: 'user_id_base'; name: FlagName; id: string | number };

export type RemoteFlags = Partial<Record<FlagName, unknown>>;
