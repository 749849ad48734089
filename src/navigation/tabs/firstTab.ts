import type { HomeField } from '@/features/stores/storeDirectory/model/home/homeData';

type FirstTab = {
  /** The lists of the home data that it shows without scrolling. The others are asked for after its paint. */
  homeLists: HomeField[];
};

/**
 * The data of the tab that the app opens on, asked for before that tab is drawn. Its screen tells `useFirstContent` when
 * it shows them; `scripts/firstScreens.ts` names its code for the build, and its content for the benchmark.
 */
export const firstTab: FirstTab = { homeLists: ['featuredStores', 'dealStores'] };
