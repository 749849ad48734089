/*
 * Fills the shop's front: a card of daily deals, the hints in the search box, and the titles of
 * two product rows. gearDeal holds what the deal card has in common across languages, and the
 * topics below supply the words.
 */
import type { DailyDeal } from '@/features/stores/storeDirectory/model/configuration/adminDashTypes';
import { promoPath } from '../promos';
import { inEveryLocale } from './inEveryLocale';

/**
 * Takes just the three texts that are translated. The discounts, images, link and colour are the
 * same in each language, so a new discount is changed once, here.
 */
const gearDeal = (category_name: string, cta_text: string, disclaimer_text: string): DailyDeal => ({
  background_image_url: promoPath('style', 'ground'),
  overall_discount_amount_text: '40%',
  category_name,
  cta_text,
  cta_link: 'https://shop.vorpla.example/collections/daily-deals',
  disclaimer_text,
  product1_image_url: promoPath('sound', 'thing'),
  product1_discount_amount_text: '40%',
  product2_image_url: promoPath('gadgets', 'thing'),
  product2_discount_amount_text: '25%',
  product3_image_url: promoPath('style', 'thing'),
  product3_discount_amount_text: '30%',
  border_color_hex: 'F9B0D0',
});

/**
 * The deal card is keyed by language (en, es, fr), unlike the other texts here, which are keyed by
 * locale through inEveryLocale. The row titles are translated while their collectionId stays one
 * number for all locales.
 */
export const shopTopics = {
  dailyDealsContentCard: {
    gear: {
      en: gearDeal('workout gear', 'Shop the deals', 'While supplies last. Prices are set by the stores.'),
      es: gearDeal('deportes', 'Ver ofertas', 'Hasta agotar existencias. Las tiendas fijan los precios.'),
      fr: gearDeal(
        'sport',
        'Voir les aubaines',
        'Jusqu’à épuisement des stocks. Prix fixés par les magasins.',
      ),
    },
  },
  searchBoxPlaceholders: inEveryLocale(
    ['Search stores and products', 'Try “rain jacket”', 'Try “headphones”'],
    ['Busca tiendas y productos', 'Prueba con “Northfold”', 'Prueba con “Tidewater”'],
    ['Magasins et produits', 'Essayez « Northfold »', 'Essayez « Tidewater »'],
  ),
  singleProductCollectionRowOneInfo: {
    collectionId: 1,
    title: inEveryLocale('Daily deals', 'Ofertas del día', 'Offres du jour'),
  },
  singleProductCollectionRowTwoInfo: {
    collectionId: 2,
    title: inEveryLocale('New arrivals', 'Novedades', 'Nouveautés'),
  },
  viewAllCollectionImageURL: '/pages/images/products/collection-all.svg',
};
