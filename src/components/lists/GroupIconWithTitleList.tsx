/*
 * Pairs each title with the same `iconProps` and leaves the layout, presses and styles to
 * `IconWithTitleList`.
 */
import type { ReactNode } from 'react';

import type { VorplaIconProps } from '../icons/VorplaIcon';
import { IconWithTitleList, type IconWithTitleListProps } from './IconWithTitleList';

/**
 * The list's own items prop is taken out, because it is built here from `titleItems`.
 */
type GroupIconWithTitleListProps = Omit<IconWithTitleListProps, 'iconWithTitleItems'> & {
  titleItems: readonly { title: ReactNode }[];
  /**
   * Left out, the rows have no icon.
   */
  iconProps?: VorplaIconProps;
};

/** The same icon before every title. */
export function GroupIconWithTitleList({ titleItems, iconProps, ...listProps }: GroupIconWithTitleListProps) {
  return (
    <IconWithTitleList
      {...listProps}
      iconWithTitleItems={titleItems.map(({ title }) => ({ title, iconProps }))}
    />
  );
}
