/*
 * Builds lists of store actions that put the app into a few sample situations. Each list starts
 * with the actions of the one before it: a signed-in shopper, then the plans on sale, then a held
 * subscription. An edit to an earlier list therefore reaches the later ones.
 */
import { getPaymentMethodsSuccess } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { noMethods } from '@/features/shopper/paymentMethods/model/paymentMethodReducer';
import {
  VORPLA_LUMIVO_PRODUCT_ID,
  VORPLA_PREMIUM_PRODUCT_ID,
} from '@/features/paying/plans/model/planConstants';
import type { SubscriptionPlan, SubscriptionProduct } from '@/features/paying/plans/model/types';
import {
  getPremiumPlansSuccess,
  getUserSubscriptionSuccess,
} from '@/features/paying/plans/model/vorplaPremiumSlice';
import { receiveProfile } from '@/features/shopper/profile/model/profileActions';

const renewal = '2030-04-22T00:00:00Z';

/**
 * The ID is made of name and frequency, as in 'Vorpla Premium Monthly', so two plans that share
 * both would collide.
 */
const price = (
  ProductID: string,
  Name: string,
  Frequency: SubscriptionPlan['Frequency'],
  Amount: number,
): SubscriptionPlan => ({
  ID: `${Name} ${Frequency}`,
  ProductID,
  Name,
  Frequency,
  Amount,
  Currency: 'USD',
  RenewalDate: renewal,
  Promotions: [],
  ModalDescription: '',
});
const product = (
  ID: string,
  Name: string,
  Priority: number,
  Plans: SubscriptionPlan[],
): SubscriptionProduct => ({
  ID,
  Name,
  Priority,
  Plans,
  AutoEnableUpsell: false,
  Entitlements: [{ Description: 'Exclusive deals and discounts' }],
});

/**
 * Used twice, as a plan on sale and as the plan of the held subscription, so the two can't drift
 * apart.
 */
const monthly = price(VORPLA_PREMIUM_PRODUCT_ID, 'Vorpla Premium', 'Monthly', 1299);
const yearly = price(VORPLA_PREMIUM_PRODUCT_ID, 'Vorpla Premium', 'Annual', 11999);
const lumivo = price(VORPLA_LUMIVO_PRODUCT_ID, 'Vorpla Lumivo', 'Monthly', 1499);

/** For `withState`: what the app holds once these answers have come. */
export const signedIn = [
  receiveProfile({
    id: '1',
    first_name: 'Ava',
    last_name: 'Reed',
    dob: '04/12/1992',
    email: 'ava.reed@example.com',
    phone: '+14155550132',
    country_code: 'US',
  }),
];
export const plansOnSale = [
  ...signedIn,
  getPaymentMethodsSuccess(noMethods, false),
  getPremiumPlansSuccess([
    product(VORPLA_PREMIUM_PRODUCT_ID, 'Vorpla Premium', 2, [monthly, yearly]),
    product(VORPLA_LUMIVO_PRODUCT_ID, 'Vorpla Lumivo', 1, [lumivo]),
  ]),
];
/**
 * ShopperID matches the id of the profile in signedIn, and ProductID one of the products on sale.
 * Change them together, or the subscription no longer belongs to this shopper or product.
 */
export const memberOfPremium = [
  ...plansOnSale,
  getUserSubscriptionSuccess([
    {
      ID: 'held',
      ProductID: VORPLA_PREMIUM_PRODUCT_ID,
      ShopperID: '1',
      Status: 'active',
      RenewalDate: renewal,
      EndDate: renewal,
      Plan: monthly,
      Entitlements: [],
    },
  ]),
];
