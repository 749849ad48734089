/*
 * Heads a row of one category's stores, with the title from `useCategoryName` while events keep
 * the section's own name. The way to all stores shows only if a handler is passed, which gets
 * order and priority 1.
 */
import type { StoreCategory } from '../../types';
import { useCategoryName } from '../categories/categoryHooks';
import { HorizontalStoresListHeader } from './HorizontalStoresListHeader';

type Props = {
  section: { name: string; code: string };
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
