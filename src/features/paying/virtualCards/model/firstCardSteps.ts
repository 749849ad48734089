import { i18n, type TextKey } from '@/core/i18n/i18n';
import { PlatformIsIOS } from '@/core/utils/general';

const step = (key: TextKey) => ({
  /** Read anew each time: the shopper may change the language. */
  get text() {
    return i18n.t(key, { walletType: PlatformIsIOS ? 'Apple' : 'Google' });
  },
});

/** How the first card is used. */
export const FIRST_VC_STEPS = [
  step('firstVCShow.steps.one'),
  step('firstVCShow.steps.two'),
  step('firstVCShow.steps.three'),
  step('firstVCShow.steps.four'),
];
