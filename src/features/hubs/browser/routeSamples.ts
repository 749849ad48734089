/*
 * Holds example parameters for the WebBrowser route, typed against the route table.
 */
import type { RouteSamples } from '@/navigation/routes/types';
import type { routes } from './routes';

export const samples: RouteSamples<typeof routes> = {
  WebBrowser: { website: 'https://store.example.com', displayCardButton: true },
};
