/*
 * Adds no watchers of its own: the exported list is empty.
 */
import type { Watcher } from '@/core/store/watchRequest';

export const adSagas: Watcher[] = [];
