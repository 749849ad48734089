/*
 * Checks the animated success icon while the module of its animation throws on loading: a
 * MaterialIcon named "done" must appear.
 */
import { render, screen, waitFor } from '@testing-library/react-native';

import { MaterialIcon } from './MaterialIcon';
import { SuccessIcon } from './SuccessIcon';

jest.mock('./SuccessAnimation', () => {
  throw new Error('no line');
});

it('shows the tick when its animation can’t be fetched', async () => {
  render(<SuccessIcon isAnimated />);
  await waitFor(() => expect(screen.UNSAFE_getByType(MaterialIcon).props.name).toBe('done'));
});
