import { ConfigMap } from '@/core/config/configMap';
import type { VorplaUpStatus } from './types';

type Status = Pick<VorplaUpStatus, 'vorpla_up_status'> | null | undefined;

/** Whether the shopper is a member. */
export const useCheckVorplaUp = (status: Status): boolean => (status?.vorpla_up_status?.level ?? 0) > 0;

/** Whether the programme is offered to the shopper, here. */
export const useCheckVorplaUpEnabled = (status: Status): boolean =>
  !!status?.vorpla_up_status?.available && ConfigMap.getCurrent().toggles.vorplaUpEnabled;
