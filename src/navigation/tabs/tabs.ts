import { stackNamed } from '../routes/routeTree';
import { firstOf } from '../routes/treeHelpers';
import type { RouteName, StackRow, Tab } from '../routes/types';

export type BarTab = Tab & { name: RouteName; row: StackRow; firstScreen: RouteName };

/** The tabs that have their screens, in the order of the bar. A feature adds its own by a row with `tab`. */
export const tabs: BarTab[] = stackNamed('Protected')
  .children.flatMap((node) => {
    const { row } = node;
    return row.stack && row.tab
      ? { ...row.tab, name: row.name, row, firstScreen: firstOf(node).row.name }
      : [];
  })
  .sort((one, other) => one.place - other.place);
