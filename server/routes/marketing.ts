import { Hono } from 'hono';

import { contentCards, playtimeCampaigns, remoteValues } from '../data/partners';
import { stores } from '../data/stores';
import {
  done,
  member,
  notFound,
  numberInQuery,
  originOf,
  readBody,
  Refusal,
  send,
  type Call,
  type ServerEnv,
} from '../http';
import { matchesSearch, shopCountry } from '../shopCaller';

/** Banners, sponsored entries and what the partners' stand-ins in the app read. */
export const marketingRoutes = new Hono<ServerEnv>();

const bannerTexts: Record<string, [en: string, es: string, fr: string]> = {
  'shop-view': ['Split it in four', 'Divídelo en cuatro', 'Payez en quatre fois'],
  'premium-member': ['Your premium perks', 'Tus beneficios premium', 'Vos avantages premium'],
  'shop-premium': ['Shop more with Premium', 'Compra más con Premium', 'Magasinez plus avec Premium'],
  'shop-premium-free-trial-3-days': [
    '3 days of Premium, free',
    '3 días de Premium gratis',
    '3 jours de Premium gratuits',
  ],
  'shop-premium-free-trial-7-days': [
    '7 days of Premium, free',
    '7 días de Premium gratis',
    '7 jours de Premium gratuits',
  ],
  'shop-premium-free-trial-14-days': [
    '14 days of Premium, free',
    '14 días de Premium gratis',
    '14 jours de Premium gratuits',
  ],
  'shop-premium-annual-only-pay-in-4': [
    'A year of Premium, in four',
    'Un año de Premium, en cuatro',
    'Un an de Premium, en quatre fois',
  ],
  'vorpla-premium-modal': ['Meet Premium', 'Conoce Premium', 'Découvrez Premium'],
  'vorpla-premium-modal-v3': ['Meet Premium', 'Conoce Premium', 'Découvrez Premium'],
  'vorpla-app-intro': ['Welcome to Vorpla', 'Te damos la bienvenida a Vorpla', 'Bienvenue chez Vorpla'],
};

marketingRoutes.get('/cms/v2/content/:space/sectionContainer/:locale', (c) => {
  const slug = c.req.query('fields.slug') ?? '';
  const texts = bannerTexts[slug];
  if (!texts) return send(c, []);
  const language = c.req.param('locale').slice(0, 2);
  const text = texts[language === 'es' ? 1 : language === 'fr' ? 2 : 0];
  const banner = {
    contentfulContentType: 'appBanner',
    name: slug,
    type: 'link',
    destination: `${originOf(c)}/pages/legal/onDemandTermsUrl`,
    image: {
      file: {
        // Addresses of this service come without a scheme.
        url: `//${new URL(c.req.url).host}/pages/images/banners/764x304/${encodeURIComponent(text)}.svg`,
        details: { image: { width: 764, height: 304 } },
      },
    },
    displayInCountry: ['US', 'CA'],
    height: 'medium',
    action: '',
    accessibilityLabel: text,
    accessibilityHint: '',
  };
  const isModal = slug.startsWith('vorpla-premium-modal');
  const content = isModal ? { contentfulContentType: 'carousel', slides: [banner] } : banner;
  return send(c, [{ contentfulId: `section-${slug}`, slug, sectionContent: [content] }]);
});

const adOf = (c: Call, store: (typeof stores)[number], idField: 'id' | 'adv_id') => {
  const id = String(store.ad_marketplace_ids?.[0]);
  return {
    [idField]: id,
    name: store.name,
    term: store.name.toLowerCase(),
    adv_name: store.name,
    image_url: store.logo_url,
    click_url: `${originOf(c)}/ad-feed/click?adv=${id}`,
    impression_url: `${originOf(c)}/ad-feed/impression?adv=${id}`,
  };
};

const sponsored = (c: Call) =>
  stores.filter((store) => store.countries.includes(shopCountry(c)) && store.id % 4 === 1);

marketingRoutes.get('/ad-feed/tiles', (c) =>
  send(c, {
    tiles: sponsored(c)
      .slice(0, numberInQuery(c, 'results', 6))
      .map((store) => adOf(c, store, 'id')),
  }),
);

marketingRoutes.get('/ad-feed/is', (c) => {
  const found = sponsored(c).filter((store) => matchesSearch(store.name, c.req.query('qt') ?? ''));
  const ads = (count: string, fallback: number) =>
    found.slice(0, numberInQuery(c, count, fallback, 0)).map((store) => adOf(c, store, 'adv_id'));
  return send(c, {
    paid_suggestions: ads('results-ps', 3),
    text_ads: ads('results-ta', 3),
    product_ads: ads('results-pa', 0).map((ad, i) => ({
      ...ad,
      price: 49.5 + i * 10,
      sale_price: 39.5 + i * 10,
    })),
  });
});

const onePixel = Buffer.from('R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7', 'base64');
marketingRoutes.get('/ad-feed/impression', (c) =>
  c.body(new Uint8Array(onePixel), 200, { 'Content-Type': 'image/gif', 'Cache-Control': 'no-store' }),
);

marketingRoutes.get('/ad-feed/click', (c) => {
  const store = stores.find((one) => one.ad_marketplace_ids?.includes(c.req.query('adv') ?? ''));
  if (!store) throw notFound('ad');
  return c.redirect(originOf(c) + store.website, 302);
});

marketingRoutes.get('/partners/content-cards', (c) => send(c, contentCards));
marketingRoutes.get('/partners/remote-values', (c) => send(c, remoteValues));
marketingRoutes.get('/partners/playtime-campaigns', (c) => send(c, playtimeCampaigns()));

marketingRoutes.put('/partners/push-subscription', async (c) => {
  const { subscribed } = await readBody(c);
  if (typeof subscribed !== 'boolean') throw new Refusal(400, { subscribed: ['required'] });
  member(c).pushSubscribed = subscribed;
  return done(c);
});
