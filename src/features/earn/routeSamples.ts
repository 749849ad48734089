/*
 * Holds made-up parameters for two screens, checked against a type that is built from this
 * feature's `routes`.
 */
import type { Store } from '@/features/storeDirectory/types';
import type { RouteSamples } from '@/navigation/routes/types';
import type { routes } from './routes';

const cashback_program = {
  cashback_rate: 5,
  is_up_to: true,
  eligibility_and_exclusion_note: '<p>Not on gift cards.</p>',
  commission_confirmation_delta: 45,
};

/**
 * The store is cast to `Store`, so it can do with three fields. The compiler won't tell when a
 * screen starts to need another one.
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
  StoreCashbackBottomSheet: { store: { id: 1, name: 'Northfold Outfitters', cashback_program } as Store },
};
