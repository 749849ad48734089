/*
 * Keeps a shopper's home and billing addresses, suggests addresses while one is typed, and reports
 * a position. Adding and changing a billing address both go through `saveBillingAddress`, while
 * removal passes the default mark on by itself. The two map routes work as a pair: the `PlaceID`
 * of a suggestion carries the place and the house number to the lookup that returns the full
 * address.
 */
import { Hono } from 'hono';

import { places } from '../data/places';
import { member, notFound, readBody, Refusal, send, textOf, type ServerEnv } from '../http';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import { matchesSearch } from '../shopCaller';
import type { Shopper } from '../state';
import { readAddress } from '../validation';

export const addressRoutes = new Hono<ServerEnv>();

addressRoutes.get('/v2/shopper/residency-address', (c) => send(c, member(c).homeAddress ?? {}));

addressRoutes.post('/v2/shopper/residency-address', async (c) => {
  const shopper = member(c);
  shopper.homeAddress = readAddress(c, await readBody(c), shopper.country);
  return send(c, shopper.homeAddress);
});

const billing = '/v3/customer/dashboard/billing-address';

/** Exactly one address is the default, whatever the form says. */
function saveBillingAddress(shopper: Shopper, address: AddressRecord) {
  const others = shopper.billingAddresses.filter((one) => one.uuid !== address.uuid);
  // The mark can be moved but not taken away: the default address keeps it even if the form says
  // false, and loses it when another one is saved as default.
  const wasDefault = shopper.billingAddresses.some((one) => one.uuid === address.uuid && one.is_default);
  // The last condition covers the first address: with no others there is no default yet, so it
  // becomes one unasked.
  const is_default = address.is_default || wasDefault || !others.some((one) => one.is_default);
  // Nothing was filtered out, so the uuid is not in the list yet.
  const isNew = others.length === shopper.billingAddresses.length;
  const saved = { ...address, is_default };
  // A changed address keeps its place in the list. If A is the default and B is saved as default,
  // A is copied with false and B carries the mark.
  const kept = shopper.billingAddresses.map((one) =>
    one.uuid === address.uuid ? saved : { ...one, is_default: one.is_default && !is_default },
  );
  shopper.billingAddresses = isNew ? [...kept, saved] : kept;
}

addressRoutes.get(billing, (c) => send(c, member(c).billingAddresses));

addressRoutes.post(billing, async (c) => {
  const shopper = member(c);
  saveBillingAddress(shopper, readAddress(c, await readBody(c), shopper.country));
  return send(c, shopper.billingAddresses);
});

addressRoutes.put(`${billing}/:uuid`, async (c) => {
  const shopper = member(c);
  const uuid = c.req.param('uuid');
  // An unknown uuid has to be stopped here, because `saveBillingAddress` would append it as a new
  // address.
  if (!shopper.billingAddresses.some((one) => one.uuid === uuid)) throw notFound('address');
  // The uuid of the path comes after the body, so a different one in the form cannot redirect the
  // change.
  saveBillingAddress(shopper, readAddress(c, { ...(await readBody(c)), uuid }, shopper.country));
  return send(c, shopper.billingAddresses);
});

addressRoutes.delete(`${billing}/:uuid`, (c) => {
  const shopper = member(c);
  const removed = shopper.billingAddresses.find((one) => one.uuid === c.req.param('uuid'));
  if (!removed) throw notFound('address');
  const left = shopper.billingAddresses.filter((one) => one !== removed);
  // If the default was removed, the first address that is left takes over; otherwise the marks
  // stay as they are. Removing the last address leaves an empty list, without a default.
  shopper.billingAddresses = left.map((one, i) => ({
    ...one,
    is_default: one.is_default || (removed.is_default && i === 0),
  }));
  return send(c, shopper.billingAddresses);
});

/** A place is named by its street and the house number that was typed for it. */
const numberOf = (text: string) => /^\s*(\d{1,5})\b/.exec(text)?.[1] ?? '';

addressRoutes.get('/maps/address_street', (c) => {
  const typed = textOf(c.req.query('address_street'));
  const country = c.req.query('country')?.toUpperCase();
  // `12 Main` is split into the number `12` and the street `Main`, because the places are stored
  // without house numbers.
  const number = numberOf(typed);
  const street = typed.replace(/^\s*\d+\s*/, '');
  // Places of other countries are left out unless `allow_international` is `true`. Without a
  // `country` they all take part.
  const found = places.filter(
    (place) =>
      (!country || place.country_code === country || c.req.query('allow_international') === 'true') &&
      matchesSearch(`${place.street} ${place.city} ${place.postal_code}`, street),
  );
  // Fewer than two typed characters give no suggestions, and more than five are cut off. A missing
  // house number becomes 100, so that the `PlaceID` passes the number check of the next route.
  return send(
    c,
    (typed.length < 2 ? [] : found.slice(0, 5)).map((place) => ({
      PlaceID: `${place.id}.${number || '100'}`,
      Description: `${number || '100'} ${place.street}, ${place.city}, ${place.state}, ${place.country_code}`,
    })),
  );
});

addressRoutes.get('/maps/postal_code', (c) => {
  // Undoes the `PlaceID` from above: `p1.12` gives `p1` and `12`. Ids of places must therefore not
  // contain a dot.
  const [id, number] = textOf(c.req.query('place_id')).split('.');
  const place = places.find((one) => one.id === id);
  if (!place) throw notFound('place');
  if (!/^\d{1,5}$/.test(number ?? '')) throw new Refusal(400, { place_id: ['invalid'] });
  // Takes the bare id out, so that `rest` does not send it along. In the answer `street` has to
  // follow `rest`, or the numbered street would be overwritten by the bare name.
  const { id: google_place_id, ...rest } = place;
  const street = `${number} ${place.street}`;
  return send(c, {
    google_place_id: `${google_place_id}.${number}`,
    formatted_address: `${street}, ${place.city}, ${place.state} ${place.postal_code}`,
    ...rest,
    street,
    street2: '',
  });
});

/**
 * Near the demo offers. The position must differ from `STAGING_LOCATION_…` (`earnConstants.ts`), which the
 * app takes for "not located yet".
 */
addressRoutes.get('/geo/v1/geoip/ipdetails', (c) =>
  send(c, { city: c.get('state').options.geoCity, latitude: 37.7793, longitude: -122.4193 }),
);
