import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { Dispatch } from '@reduxjs/toolkit';
import { phonePlatform } from '@/platform/device';
import { openUrl } from '@/core/utils/openUrl';
import { checkIfNavigateToContentCard as isOwnLinkOf } from '@/features/shopper/contentCards/model/contentCardHelpers';
import { setDeepLinkUrl } from '@/navigation/routes/deepLinkSlice';
import {
  GamesIcon,
  GasOfferIcon,
  InviteIcon,
  LessonIcon,
  OtherOfferIcon,
  RestaurantOfferIcon,
  StoreOfferIcon,
  type OfferIconProps,
} from './cards/offerIcons';
import { OfferCategories, UpsideOfferPressedFromItem } from './model/earnConstants';
import type { WaysToEarnItem } from './model/types';

/** Links come from remote content: nothing but pages and the app's own addresses is followed. */
const isFollowed = (link: string) => /^(https?:\/\/|vrpl)/.test(link);

/** Whether the link leads to a screen of the app. */
export const checkIfNavigateToContentCard = (url: string): boolean => isOwnLinkOf({ url });

export function handleWaysToEarnCardNavigation(
  link: string,
  isInAppPage: boolean,
  userId: string,
  dispatch: Dispatch,
  navigation: Pick<NavigationProp<ParamListBase>, 'navigate'>,
): void {
  const url = link.replace('{{userUUID}}', () => encodeURIComponent(userId));
  if (!isFollowed(url)) return;
  if (checkIfNavigateToContentCard(url)) dispatch(setDeepLinkUrl(url));
  else if (isInAppPage) navigation.navigate('WebBrowser', { website: url, displayCardButton: false });
  else if (url.startsWith('https')) void openUrl(url, true);
}

/** The link that the item follows, "login_signup" where an account comes first, or nothing: it isn't shown. */
export function getEarnContentLink(item: WaysToEarnItem, isStandardUser: boolean): string | undefined {
  const link = phonePlatform === 'android' ? item.android_link : item.ios_link;
  if (!link || !isFollowed(link)) return undefined;
  return isStandardUser ? link : 'login_signup';
}

type Icon = (props: OfferIconProps) => React.ReactNode;

export const waysToEarnIconMap: Record<string, Icon> & { default: Icon } = {
  upside: GasOfferIcon,
  dining: RestaurantOfferIcon,
  adjoe: GamesIcon,
  cashback: StoreOfferIcon,
  referral: InviteIcon,
  lessons: LessonIcon,
  default: OtherOfferIcon,
};

/** The end of an "offerCard." text key. Undefined where the service doesn't say whether the place is open. */
export function mapOpenCloseStatus(status?: number): 'openStatus' | 'closedStatus' | undefined {
  if (status === undefined) return undefined;
  return status === 1 ? 'openStatus' : 'closedStatus';
}

const listOffers: Record<string, UpsideOfferPressedFromItem> = {
  [OfferCategories.GAS]: UpsideOfferPressedFromItem.GAS_OFFERS_LIST_OFFER,
  [OfferCategories.RESTAURANT]: UpsideOfferPressedFromItem.RESTAURANT_OFFERS_LIST_OFFER,
  [OfferCategories.GROCERY]: UpsideOfferPressedFromItem.GROCERY_OFFERS_LIST_OFFER,
  [OfferCategories.CONVENIENCE_STORE]: UpsideOfferPressedFromItem.CSTORE_OFFERS_LIST_OFFER,
};

export const mapCategoryFilterToPressedFrom = (category: string) =>
  listOffers[category] ?? UpsideOfferPressedFromItem.ALL_OFFERS_LIST_OFFER;
