import { memo } from 'react';
import { FlatList, type FlatListProps, type ListRenderItemInfo } from 'react-native';

type Draw<Item> = (info: Omit<ListRenderItemInfo<Item>, 'separators'>) => React.ReactElement | null;
type CellProps<Item> = { draw: Draw<Item>; item: Item; index: number };

function DrawnCell<Item>({ draw, item, index }: CellProps<Item>) {
  return draw({ item, index });
}

/** In a browser a list draws all its cells anew whenever it adds or drops one. This one stays as it is. */
export const SteadyCell = memo(DrawnCell) as typeof DrawnCell;

type Props<Item> = Omit<FlatListProps<Item>, 'renderItem'> & { renderItem: Draw<Item> };

/** A sideways list that is cheap to scroll past: beyond its first tiles it draws one at a time, and each only once. */
export function TileRow<Item>({ renderItem, ...list }: Props<Item>) {
  return (
    <FlatList
      horizontal
      maxToRenderPerBatch={1}
      {...list}
      renderItem={({ item, index }) => <SteadyCell draw={renderItem} item={item} index={index} />}
    />
  );
}
