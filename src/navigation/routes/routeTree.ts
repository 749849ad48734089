import { routeTable } from './routeTable';
import { flatten, growTree, type RouteNode } from './treeHelpers';
import type { RouteName, RouteRow, StackRow } from './types';

type Undrawn = Exclude<RouteName, (typeof routeTable)[number]['name']>;

// Names each declared route that has no row, as a type error.
const table: RouteRow[] = routeTable satisfies [Undrawn] extends [never] ? RouteRow[] : Undrawn;

/** The whole tree of navigators, mounted or not. */
export const routeTree = growTree(table);
export const routeNodes = flatten(routeTree);

/** Everywhere that a route is held, its home first. */
export const placesOf = (name: string): RouteNode[] =>
  routeNodes.filter(({ row }) => row.name === name).sort((one, other) => one.detours - other.detours);

/** A stack with what it holds, also one that the root doesn't show. */
export function stackNamed(name: RouteName): Pick<RouteNode, 'row' | 'children'> {
  const row = table.find((entry): entry is StackRow => entry.name === name && !!entry.stack);
  if (!row) throw new Error(`No row makes ${name} a stack`);
  return { row, children: growTree(table, row) };
}
