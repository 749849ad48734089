import { ConfigMap } from '@/core/config/configMap';
import type { VorplaUpStatus } from './types';

type Status = Pick<VorplaUpStatus, 'vorpla_up_status'> | null | undefined;

export const isMemberBy = (status: Status): boolean => (status?.vorpla_up_status?.level ?? 0) > 0;

/** Whether the shopper is a member. */
export const useCheckVorplaUp = isMemberBy;

/** Whether the programme is offered to the shopper, here. */
export const useCheckVorplaUpEnabled = (status: Status): boolean =>
  !!status?.vorpla_up_status?.available && ConfigMap.getCurrent().toggles.vorplaUpEnabled;
