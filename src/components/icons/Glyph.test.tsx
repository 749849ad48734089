/*
 * Checks that Glyph recovers when fetching an icon set fails: the import throws until the test
 * brings the line back.
 */
import { act, render, waitFor } from '@testing-library/react-native';

import { onConnectionChange } from '@/platform/network';

import { Glyph } from './Glyph';

/**
 * Jest lifts the mocks above the imports and lets their factories use outer variables only if the
 * names begin with "mock".
 */
let mockHasLine = false;
const mockIcon = jest.fn((_props: object) => null);
jest.mock('@/platform/network', () => ({ onConnectionChange: jest.fn(() => jest.fn()) }));
jest.mock('@expo/vector-icons/Octicons', () => {
  if (!mockHasLine) throw new Error('no line');
  return { __esModule: true, default: mockIcon };
});

it('shows an icon whose set couldn’t be fetched once the line is back', async () => {
  render(<Glyph family="Octicons" name="beaker" size={16} />);
  await waitFor(() => expect(onConnectionChange).toHaveBeenCalled());
  mockHasLine = true;
  // The mocked network reports nothing by itself, so the test calls the listener that Glyph
  // registered.
  await act(async () =>
    jest.mocked(onConnectionChange).mock.calls[0][0]({ type: 'wifi', isConnected: true }),
  );
  expect(mockIcon.mock.calls[0][0]).toMatchObject({ name: 'beaker' });
});
