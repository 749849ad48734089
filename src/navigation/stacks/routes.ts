import { isCurrentStage, Stage } from '@/core/config/stage';
import type { Inside, RouteRow } from '../routes/types';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** Everything a signed-in shopper can open: the tabs, and over them the flows that any tab opens. */
      ProtectedMainStack: Inside;
      /** The tabs. */
      Protected: Inside;
      Storybook: undefined;
    }
  }
}

const catalogue = {
  name: 'Storybook',
  in: ['Account'],
  load: () => import('@/catalogue/MenuView').then((module) => module.MenuView),
} satisfies RouteRow;

export const routes = [
  { name: 'ProtectedMainStack', in: ['Root'], load: 'withStack', stack: { first: 'Protected' } },
  { name: 'Protected', in: ['ProtectedMainStack'], load: 'withStack', stack: {} },
  ...(isCurrentStage(Stage.PRODUCTION) ? [] : [catalogue]),
] satisfies RouteRow[];
