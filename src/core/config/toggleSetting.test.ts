/*
 * Checks how the TOGGLES setting changes the US toggles in different stages, against a build
 * settings object that each test fills in.
 */
import { buildSettings } from './buildSettings';
import { togglesOf } from './regions';
import { withToggleSetting } from './toggleSetting';

jest.mock('./buildSettings', () => ({ buildSettings: {} }));

/**
 * Changes the mocked object in place, as `withToggleSetting` reads it afresh on each call.
 */
function togglesWith(STAGE: string, TOGGLES: string) {
  Object.assign(buildSettings, { STAGE, TOGGLES });
  return withToggleSetting(togglesOf.US);
}

test('a build for trying things out follows the setting', () => {
  expect(togglesWith('LOCAL', 'vcCanadaEnabled,-earnTabEnabled')).toEqual({
    ...togglesOf.US,
    vcCanadaEnabled: true,
    earnTabEnabled: false,
  });
});

test('the build for shoppers ignores it', () => {
  expect(togglesWith('PRODUCTION', '-earnTabEnabled')).toEqual(togglesOf.US);
});

test('a misspelt toggle is said so', () => {
  expect(() => togglesWith('LOCAL', '-earnTab')).toThrow('"earnTab"');
});
