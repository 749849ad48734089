import type { RouteName, RouteRow, StackRow } from './types';

export type RouteNode = {
  row: RouteRow;
  /** The routes from the root down to this one. */
  way: RouteName[];
  /** How many routes of that way are away from their home stack: 0 where its address leads. */
  detours: number;
  children: RouteNode[];
};

function rowsHeldBy(holder: StackRow | undefined, table: RouteRow[]): RouteRow[] {
  const own = table.filter((row) => row.in.includes(holder?.name ?? 'Root'));
  const borrowed = (holder?.stack.borrows ?? [])
    .filter((name) => !own.some((row) => row.name === name))
    .flatMap((name) => table.find((row) => row.name === name) ?? []);
  return [...own, ...borrowed];
}

/** The navigators and screens below a stack, or below the root. */
export function growTree(
  table: RouteRow[],
  holder?: StackRow,
  above: Pick<RouteNode, 'way' | 'detours'> = { way: [], detours: 0 },
): RouteNode[] {
  return rowsHeldBy(holder, table).map((row) => {
    const isAtHome = row.in[0] === (holder?.name ?? 'Root');
    const place = { way: [...above.way, row.name], detours: above.detours + (isAtHome ? 0 : 1) };
    if (!row.stack) return { row, ...place, children: [] };
    return { row, ...place, children: growTree(table, row, place) };
  });
}

export const flatten = (nodes: RouteNode[]): RouteNode[] =>
  nodes.flatMap((node) => [node, ...flatten(node.children)]);

export const nodeNamed = (nodes: RouteNode[], name: string | undefined) =>
  nodes.find(({ row }) => row.name === name);

/** What a stack opens with. */
export const firstOf = ({ row, children }: Pick<RouteNode, 'row' | 'children'>): RouteNode =>
  nodeNamed(children, row.stack?.first) ?? children[0];

export const addressOf = ({ row, detours }: RouteNode): string | undefined =>
  row.stack || detours ? undefined : row.path;
