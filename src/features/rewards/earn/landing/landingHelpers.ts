import { OfferCategories } from '../model/earnConstants';
import { earnOfferViewMapping } from '../model/earnHelpers';
import type { EarnOffer, EarnOfferMap } from '../model/types';

const isGas = ({ offerCategory }: EarnOffer) => offerCategory === OfferCategories.GAS;

/** Whether it gives back more than the other, where the two can be compared. */
function isBetter(one: EarnOffer, other: EarnOffer): boolean {
  if (isGas(one) !== isGas(other)) return false;
  return isGas(one)
    ? (one.discountPerGallon?.amount ?? 0) > (other.discountPerGallon?.amount ?? 0)
    : (one.percentOff ?? 0) > (other.percentOff ?? 0);
}

/** For the circles: offers with a logo, and of neighbours that are one store, the one that gives back most. */
export function oneOfEachBrand(offers: EarnOfferMap[]): EarnOffer[] {
  const chosen: EarnOffer[] = [];
  for (const offer of offers.filter(({ location }) => location.brand).map(earnOfferViewMapping)) {
    const last = chosen.at(-1);
    if (!last || last.name !== offer.name) chosen.push(offer);
    else if (isBetter(offer, last)) chosen[chosen.length - 1] = offer;
  }
  return chosen;
}
