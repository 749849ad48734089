import { ThanksViewID } from '@/features/paying/checkout/model/thanksViews';
import { browserTopics } from './admin/browser';
import { cardTopics } from './admin/cards';
import { checkoutTopics } from './admin/checkout';
import { creditTopics } from './admin/credit';
import { earnTopics } from './admin/earn';
import { inEveryLocale } from './admin/inEveryLocale';
import { planTopics } from './admin/plans';
import { rewardTopics } from './admin/rewards';
import { shopTopics } from './admin/shop';

/** Texts, links and tables that the app takes from its administration instead of holding them itself. */
export const adminConfig = {
  forceUpdateVals: { foreground: 600000 },
  thanksPartnerIDs: { ...ThanksViewID },
  vanillaDirectPayUrl: '/pages/cash-stores',
  trackingDisclaimerWithLocale: inEveryLocale(
    'We use this data to measure our ads and to show you offers that fit you. You can change your choice at any time.',
    'Usamos estos datos para medir nuestros anuncios y mostrarte ofertas que te sirvan. Puedes cambiar tu elección cuando quieras.',
    'Ces données nous servent à mesurer nos publicités et à vous montrer des offres pertinentes. Vous pouvez changer d’avis en tout temps.',
  ),
  ...browserTopics,
  ...cardTopics,
  ...checkoutTopics,
  ...creditTopics,
  ...earnTopics,
  ...planTopics,
  ...rewardTopics,
  ...shopTopics,
};
