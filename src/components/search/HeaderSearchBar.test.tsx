/*
 * Renders the header bar with competing props and checks which buttons end up around the field,
 * and in what order.
 */
import type { ComponentProps } from 'react';
import { screen } from '@testing-library/react-native';
import { createStore } from '@/core/store/store';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { HeaderSearchBar } from './HeaderSearchBar';

const press = () => {};
const categories = { showCategoriesMenu: true, onCategoriesMenuPress: press };
const filter = { showFilterMenu: true, onFilterMenuPress: press };

// Case 0 gives all three and `onCancel` wins. In case 2 the categories menu lacks its handler, so
// the filter gets the place. In case 3 the filter has a handler but no flag, and a
// `renderLeftElement` that gives null still displaces the back button.
test.each<[ComponentProps<typeof HeaderSearchBar>, string[]]>([
  [{ onCancel: press, ...categories, ...filter }, ['Cancel']],
  [{ ...categories, ...filter, onGoBack: press }, ['Go back', 'Categories']],
  [{ showCategoriesMenu: true, ...filter, filterBadgeCount: 5 }, ['Sort and filter, 5 on']],
  [{ onFilterMenuPress: press, onGoBack: press, renderLeftElement: () => null }, []],
])('the buttons around the field, case %#', (props, expected) => {
  renderWithWrappers(<HeaderSearchBar placeholder="Search" {...props} />, { store: createStore() });
  const labels = screen.getAllByRole('button').map((button) => button.props.accessibilityLabel);
  // The field brings two buttons of its own, its icon and its text, and both are labelled "Search"
  // here.
  expect(labels.filter((label) => label !== 'Search')).toEqual(expected);
});
