import type {
  AddressFormParams,
  AddressManagementParams,
  AddressSearchParams,
} from '@/features/shopper/address/model/routeParams';
import type { Inside, RouteParams } from '@/navigation/routes/types';
import { NavigationService } from '@/navigation/routes/service';

/** Opens a screen of the account tab from anywhere; going back leads to the account menu. */
export function navigateToAccountScreen(destination: NonNullable<Inside>): void {
  NavigationService.navigate({ routeName: 'Account', params: { ...destination, initial: false } });
}

export const navigateToProfile = (params?: RouteParams['Profile']) =>
  navigateToAccountScreen({ screen: 'Profile', params });
export const navigateToAddressManagement = (params?: AddressManagementParams) =>
  navigateToAccountScreen({ screen: 'Address', params });

// Several stacks have these two: the one that is open shows them.
export const navigateToAddressForm = (params: AddressFormParams) =>
  NavigationService.navigate({ routeName: 'AddressForm', params });
export const navigateToAddressInputSearch = (params: AddressSearchParams) =>
  NavigationService.navigate({ routeName: 'AddressInputSearch', params });
