/*
 * Renders the gate around a plain text that takes the place of the amount screen, and moves the
 * list of payment methods along by dispatching its actions to a store made for each test. The
 * reducer, the selectors and the gate are thus tested together, without a server.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createStore } from '@/core/store/store';
import {
  getPaymentMethodsFailure,
  getPaymentMethodsRequest,
  getPaymentMethodsSuccess,
} from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { noMethods } from '@/features/shopper/paymentMethods/model/paymentMethodReducer';
import { NavigationService } from '@/navigation/routes/service';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { seedCard } from '../../../../../server/data/wallet';
import { ForAccountHolders } from './ForAccountHolders';

function open() {
  const store = createStore();
  const { navigation } = renderWithWrappers(
    <ForAccountHolders>
      <Text>How much?</Text>
    </ForAccountHolders>,
    { store },
    { routes: ['AddCard'] },
  );
  // The add-card button gets no navigation object from the gate, so the service is given the
  // test's own, whose current route is read afterwards.
  NavigationService.setTopLevelNavigator(navigation);
  // `void` keeps the dispatch result from being returned to `act`, which would wait for it if it
  // were a promise.
  const loaded = (cards: (typeof noMethods)['cards']) =>
    act(() => void store.dispatch(getPaymentMethodsSuccess({ ...noMethods, cards }, false)));
  return { store, navigation, loaded };
}
const isAmountAsked = () => !!screen.queryByText('How much?');

test('who has no way to pay adds a card first, and is then asked for the amount', () => {
  const { store, navigation, loaded } = open();
  loaded([]);
  expect(isAmountAsked()).toBe(false);
  fireEvent.press(screen.getByRole('button', { name: 'Add card' }));
  expect(navigation.getCurrentRoute()?.name).toBe('AddCard');

  // Coming back and the reload belong to one step, so the next check sees the list while it is
  // being refreshed.
  act(() => {
    navigation.goBack();
    store.dispatch(getPaymentMethodsRequest());
  });
  expect(screen.queryByText('No payment methods yet')).toBeNull();
  loaded([
    seedCard('dan', { name: 'Dan Fox', digits: '4242', institution: 'Lakeside Bank', scheme: 'visa' }),
  ]);
  expect(isAmountAsked()).toBe(true);
});

test('a list that isn’t known holds nobody up', () => {
  const { store, loaded } = open();
  expect(isAmountAsked()).toBe(true);
  loaded([]);
  // The list before was known to be empty. A failed load makes it unknown again, which opens the
  // gate.
  act(() => void store.dispatch(getPaymentMethodsFailure({})));
  expect(isAmountAsked()).toBe(true);
});
