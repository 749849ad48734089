import { type ReactElement, useRef, useState } from 'react';
import { Text } from 'react-native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createStore } from '@/core/store/store';
import { receiveProfile } from '@/features/shopper/profile/model/profileActions';
import type { ShopperProfile } from '@/features/shopper/profile/model/types';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { FailedPaymentTooltip, type FailedPaymentTooltipHandle } from './FailedPaymentTooltip';
import { ToggleTabNoteContext } from './TabBar';

const nothing = () => {};

/**
 * The plain state setter takes the place of the toggle. It puts a note up and never takes one
 * away, so when the text vanishes, it is the note's own reading of the store that did it.
 */
function Bar() {
  const [note, setNote] = useState<ReactElement>();
  const tooltip = useRef<FailedPaymentTooltipHandle>(null);
  return (
    <ToggleTabNoteContext value={setNote}>
      {note}
      <Text onPress={() => tooltip.current?.toggleTooltip()}>Remind</Text>
      <FailedPaymentTooltip
        tooltipRef={tooltip}
        iconComponent={null}
        onPayNowPress={nothing}
        onIgnorePress={nothing}
      />
    </ToggleTabNoteContext>
  );
}

test('the note on an overdue payment goes when the payment has been made elsewhere', () => {
  const store = createStore();
  // The braceless callback returns undefined through void, so act stays synchronous and the screen
  // is up to date on the next line.
  const setOverdue = (is_delinquent: boolean) =>
    act(() => void store.dispatch(receiveProfile({ is_delinquent } as ShopperProfile)));
  renderWithWrappers(<Bar />, { store });
  setOverdue(true);
  fireEvent.press(screen.getByText('Remind'));
  expect(screen.getByText('Payment overdue')).toBeVisible();
  setOverdue(false);
  expect(screen.queryByText('Payment overdue')).toBeNull();
});
