/*
 * Checks the summary of a batch, with and without events.
 */
import { getBatchDisplayInfo } from './eventDisplay';

test('a batch is summed up by its first event and the places it happened at', () => {
  const events = [{ name: 'a' }, { name: 'b', location: 'top' }, { location: 'foot' }];
  // Three events leave 2 after the first, and two different places leave 1 after 'top'.
  expect(getBatchDisplayInfo(events)).toEqual({
    primaryType: 'a',
    additionalCount: 2,
    primaryLocation: 'top',
    locationAdditionalCount: 1,
  });
  expect(getBatchDisplayInfo([])).toEqual({
    primaryType: '',
    additionalCount: 0,
    primaryLocation: '',
    locationAdditionalCount: 0,
  });
});
