/*
 * Finds the autofill configuration whose sites contain the merchant's website, or null while the
 * merchant or the remote list is absent.
 */
import { useAppSelector } from '@/core/store/hooks';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { findMerchantConfig } from './siteHelpers';

export const useMerchantConfig = (merchant: Store | null) =>
  findMerchantConfig(useAppSelector(selectAdminDashRemoteConfig)?.merchantAutofillConfigs, merchant);
