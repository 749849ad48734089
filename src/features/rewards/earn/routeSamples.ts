/*
 * Holds sample parameters for four routes, typed by `RouteSamples` against the route table. One
 * offer serves both the details and the receipt scanner. The routes are imported as a type alone,
 * so this module doesn't load them when it runs.
 */
import type { Store } from '@/features/stores/storeDirectory/model/types';
import type { RouteSamples } from '@/navigation/routes/types';
import type { routes } from './routes';
import type { EarnOffer } from './model/types';

const cashback_program = {
  cashback_rate: 5,
  is_up_to: true,
  eligibility_and_exclusion_note: '<p>Not on gift cards.</p>',
  commission_confirmation_delta: 45,
};

/** As little as the service may send. */
const offer: EarnOffer = {
  uuid: 'offer',
  locationUuid: 'place',
  name: 'Juniper Fuel',
  address: '120 Market Street',
  locationCoordinates: { latitude: 37.78, longitude: -122.42 },
  offerCategory: 'GAS',
  gasDiscountDetails: [{ grade: 'REGULAR', fuelSignPrice: { amount: 4.39, currency: 'USD' } }],
  redemptionMethods: ['CARD', 'RECEIPT'],
};

/**
 * The cast lets the store stand with `id`, `name` and `cashback_program` alone; code that reads
 * another field of it gets undefined.
 */
export const samples: RouteSamples<typeof routes> = {
  AllWaysToEarn: {
    waysToEarn: [
      {
        source: 'adjoe',
        title: 'Play games',
        body: 'Reach levels and earn.',
        pill: 'Up to $20',
        open_url_in_web_view: true,
        shortcut_title: 'Games',
        android_link: 'https://games.vorpla.example/catalog',
        ios_link: 'https://games.vorpla.example/catalog',
      },
    ],
    userId: 'shopper',
  },
  OfferDetails: { offer },
  ReceiptScanner: { offer, userCoordinates: { latitude: 37.78, longitude: -122.42, source: 'GEO_IP' } },
  StoreCashbackBottomSheet: { store: { id: 1, name: 'Northfold Outfitters', cashback_program } as Store },
};
