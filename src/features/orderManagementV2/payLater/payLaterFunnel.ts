import { funnel } from '@/analytics/funnels/funnels';

export const SPLIT_ORDER_PAY_LATER = 'pay_later';
export const getSplitOrderPayLaterFunnel = funnel(SPLIT_ORDER_PAY_LATER);

/** The address of a checkout without what would sign somebody in. */
export const withoutHandOff = (link: string): string =>
  link.replace(/([?&](?:authorization_code|code_verifier)=)[^&]*/g, '$1');
