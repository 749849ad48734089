import { storeDirectorySagas } from '@/features/storeDirectory/storeDirectorySagas';
import type { Watcher } from './watchRequest';

/** Every watcher of the app, feature by feature. The store starts them in this order. */
export const rootSagas: Watcher[] = [...storeDirectorySagas];
