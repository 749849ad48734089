/*
 * Puts a category's header over its row of stores. The title is what the category hook makes of
 * name and code, while analytics get the plain name, and "view all" is offered only if there is a
 * handler.
 */
import type { StoreCategory } from '../model/types';
import { useCategoryName } from '../model/categoryHooks';
import { HorizontalStoresListHeader } from './HorizontalStoresListHeader';

type Props = {
  section: { name: string; code: string };
  /**
   * Order and priority are 1 here for whichever category was pressed.
   */
  onViewCategoryStoresPress?: (category: StoreCategory & { order: number }) => void;
};

export function CategoryStoresListHeader({ section: { name, code }, onViewCategoryStoresPress }: Props) {
  const nameOf = useCategoryName();
  return (
    <HorizontalStoresListHeader
      title={nameOf({ name, code })}
      eventName={name}
      shouldShowViewAll={!!onViewCategoryStoresPress}
      viewAllPressed={() => onViewCategoryStoresPress?.({ name, code, order: 1, priority: 1 })}
    />
  );
}
