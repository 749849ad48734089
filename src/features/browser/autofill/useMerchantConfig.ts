/*
 * Finds the remote configuration's autofill entry for a store, or null without a store, a list or
 * a matching site.
 */
import { useAppSelector } from '@/core/store/hooks';
import { selectAdminDashRemoteConfig } from '@/features/storeDirectory/storeDirectorySelectors';
import type { Store } from '@/features/storeDirectory/types';
import { findMerchantConfig } from './siteHelpers';

export const useMerchantConfig = (merchant: Store | null) =>
  findMerchantConfig(useAppSelector(selectAdminDashRemoteConfig)?.merchantAutofillConfigs, merchant);
