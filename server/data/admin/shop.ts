import { inEveryLocale } from './inEveryLocale';

export const shopTopics = {
  dailyDealsContentCard: {},
  searchBoxPlaceholders: inEveryLocale(
    ['Search stores and products', 'Try “rain jacket”', 'Try “headphones”'],
    ['Busca tiendas y productos', 'Prueba con “chamarra”', 'Prueba con “audífonos”'],
    ['Cherchez boutiques et produits', 'Essayez « imperméable »', 'Essayez « écouteurs »'],
  ),
  singleProductCollectionRowOneInfo: {
    collectionId: 1,
    title: inEveryLocale('Daily deals', 'Ofertas del día', 'Offres du jour'),
  },
  singleProductCollectionRowTwoInfo: {
    collectionId: 2,
    title: inEveryLocale('New arrivals', 'Novedades', 'Nouveautés'),
  },
  viewAllCollectionImageURL: '/pages/images/banners/600x600/More.svg',
};
