import { convertASCIICharacter } from './general';

export const QUEBEC_CITY_NAME = 'Quebec';

/** Shoppers whose IP address lies there have to agree before anything is tracked. Geo services also write "Québec". */
export const isQuebecCity = (city?: string | null): boolean =>
  convertASCIICharacter(city ?? '').toLowerCase() === QUEBEC_CITY_NAME.toLowerCase();
