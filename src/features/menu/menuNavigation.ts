import { NavigationService } from '@/navigation/service';
import type { AddressFormParams, AddressManagementParams, AddressSearchParams } from './address/routeParams';

/** Opens a screen of the account tab from anywhere; going back leads to the account menu. */
export function navigateToAccountScreen(screen: string, params?: object): void {
  NavigationService.navigate({
    routeName: 'Protected',
    params: { screen: 'Account', params: { screen, params, initial: false } },
  });
}

export type ProfileParams = { emailUpdatedSuccess?: boolean; emailVerifiedSuccess?: boolean };

export const navigateToProfile = (params?: ProfileParams) => navigateToAccountScreen('Profile', params);
export const navigateToAddressManagement = (params?: AddressManagementParams) =>
  navigateToAccountScreen('Address', params);

// Several stacks have these two: the one that is open shows them.
export const navigateToAddressForm = (params: AddressFormParams) =>
  NavigationService.navigate({ routeName: 'AddressForm', params });
export const navigateToAddressInputSearch = (params: AddressSearchParams) =>
  NavigationService.navigate({ routeName: 'AddressInputSearch', params });
