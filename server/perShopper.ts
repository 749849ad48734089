import type { Shopper } from './state';

/**
 * What one feature keeps of each shopper, declared in that feature's own file and seeded when it is first asked for:
 * `const wishlistsOf = perShopper((shopper) => shopper.phone === phones.ava ? avaLists() : [])`. Routes change it in place.
 */
export function perShopper<Kept extends object>(
  seed: (shopper: Shopper) => Kept,
): (shopper: Shopper) => Kept {
  const kept = new WeakMap<Shopper, Kept>();
  return (shopper) => {
    if (!kept.has(shopper)) kept.set(shopper, seed(shopper));
    return kept.get(shopper)!;
  };
}
