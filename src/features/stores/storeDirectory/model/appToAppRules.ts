import {
  checkIfUserIsInLumivoWithServiceFeeMemberCohort,
  checkIfUserIsInVorplaLumivo,
  checkIfUserIsPremium,
  type Cohorts,
} from '@/core/flags/cohortRules';

/** Stores that can be shopped in their own app, with a card that is approved beforehand. In lower case. */
const APP_TO_APP_STORES = ['amazon'];

type ExternalAppFlow = 'app_to_app' | 'app_to_browser';

export const isStoreEligibleForAppToApp = (storeName: string | undefined): boolean =>
  APP_TO_APP_STORES.includes(storeName?.toLowerCase() ?? '');

const hasPlan = (cohorts: Cohorts) =>
  checkIfUserIsInVorplaLumivo(cohorts)[0] ||
  checkIfUserIsPremium(cohorts)[0] ||
  checkIfUserIsInLumivoWithServiceFeeMemberCohort(cohorts);

export const shouldRouteToExternalAppFlow = (
  storeName: string | undefined,
  cohorts: Cohorts,
  isOnDemand: boolean,
) => isStoreEligibleForAppToApp(storeName) && (hasPlan(cohorts) || isOnDemand);

/** Nothing for a store without such an app. */
export function getExternalAppFlowType(
  storeName: string | undefined,
  cohorts: Cohorts,
  isOnDemand: boolean,
  isOpenStoreAppEnabled: boolean,
): ExternalAppFlow | undefined {
  if (!isStoreEligibleForAppToApp(storeName)) return undefined;
  const opensApp = isOpenStoreAppEnabled && shouldRouteToExternalAppFlow(storeName, cohorts, isOnDemand);
  return opensApp ? 'app_to_app' : 'app_to_browser';
}

/** Whether the sheet introducing the virtual card comes first: for members of a plan, at deep-link stores. */
export const checkIfNavigateToAmazon = (isDeepLinkStore: boolean, cohorts: Cohorts, isEnabled: boolean) =>
  isEnabled && isDeepLinkStore && hasPlan(cohorts);
