/*
 * Sample parameters for three screens that take some, typed against the route table in `./routes`.
 */
import type { RouteSamples } from '@/navigation/routes/types';
import type { routes } from './routes';

export const samples: RouteSamples<typeof routes> = {
  VerifyEmail: { token: 'sample-token' },
  EmailEdit: { email: 'ava.reed@example.com' },
  AddressInputSearch: { type: 'street', country: 'US' },
};
