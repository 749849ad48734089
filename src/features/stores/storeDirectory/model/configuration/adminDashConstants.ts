import type { AdminDashConfig } from './adminDashTypes';

/** Stands until the first answer, so that readers never meet a missing record. */
export const defaultAdminDashRemoteConfig: AdminDashConfig = {
  forceUpdateVals: { foreground: 600_000 },
};
