/*
 * Collects the server's groups of routes, each from its own module, into one exported array. It
 * adds no path, handler or state itself. Importing a module registers the handlers on that
 * module's group, but requests reach them only once the group is mounted. A new group therefore
 * needs both an import and an entry in the array.
 */
import { accountRoutes } from './account';
import { addCardRoutes } from './addCard';
import { addressRoutes } from './addresses';
import { analyticsRoutes } from './analytics';
import { authRoutes } from './auth';
import { autofillRoutes } from './autofill';
import { bankAccountRoutes } from './bankAccounts';
import { cardRoutes } from './cards';
import { cashPayRoutes } from './cashPay';
import { checkoutRoutes } from './checkout';
import { checkoutPageRoutes } from './checkoutPages';
import { communityRoutes } from './community';
import { configRoutes } from './config';
import { creditBuildingRoutes } from './creditBuilding';
import { demoStoreRoutes } from './demoStores';
import { earnRoutes } from './earn';
import { earnClaimRoutes } from './earnClaims';
import { gameRoutes } from './games';
import { giftCardRoutes } from './giftCards';
import { giveawayRoutes } from './giveaways';
import { identityRoutes } from './identity';
import { infoPageRoutes } from './infoPages';
import { lessonRoutes } from './lessons';
import { loyaltyRoutes } from './loyalty';
import { marketingRoutes } from './marketing';
import { nativeCheckoutRoutes } from './nativeCheckout';
import { noticeRoutes } from './notices';
import { olderSignUpRoutes } from './olderSignUp';
import { orderRoutes } from './orders';
import { paymentMethodRoutes } from './paymentMethods';
import { payNowRoutes } from './payNow';
import { pictureRoutes } from './pictures';
import { planRoutes } from './plans';
import { productRoutes } from './products';
import { referralRoutes } from './referrals';
import { sessionRoutes } from './session';
import { spendRoutes } from './spends';
import { storeRoutes } from './stores';
import { streakRoutes } from './streaks';
import { supportRoutes } from './support';
import { wishlistRoutes } from './wishlists';

/**
 * Hono tries handlers in the order in which they were registered. If these groups are mounted in
 * the order of the list and two patterns fit the same path, the earlier group gets the request
 * first, so moving an entry can change who answers. The plan pages have no entry because
 * planRoutes already mounts them; listing them as well would register their handlers twice.
 */
export const routes = [
  authRoutes,
  sessionRoutes,
  olderSignUpRoutes,
  configRoutes,
  analyticsRoutes,
  accountRoutes,
  addressRoutes,
  creditBuildingRoutes,
  identityRoutes,
  storeRoutes,
  productRoutes,
  marketingRoutes,
  paymentMethodRoutes,
  addCardRoutes,
  bankAccountRoutes,
  payNowRoutes,
  orderRoutes,
  cardRoutes,
  cashPayRoutes,
  checkoutRoutes,
  checkoutPageRoutes,
  nativeCheckoutRoutes,
  autofillRoutes,
  communityRoutes,
  earnRoutes,
  earnClaimRoutes,
  gameRoutes,
  giftCardRoutes,
  giveawayRoutes,
  lessonRoutes,
  loyaltyRoutes,
  noticeRoutes,
  planRoutes,
  referralRoutes,
  spendRoutes,
  streakRoutes,
  supportRoutes,
  wishlistRoutes,
  demoStoreRoutes,
  pictureRoutes,
  infoPageRoutes,
];
