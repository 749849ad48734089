import { buildSettings } from './buildSettings';
import { isCurrentStage, Stage } from './stage';
import { readSwitches } from './switches';
import type { Toggles } from './types';

/**
 * The toggles as the setting TOGGLES switches them, in any build but the one for shoppers. A journey sets it on the page
 * instead, which saves it a build of its own.
 */
export function withToggleSetting(toggles: Toggles): Toggles {
  if (isCurrentStage(Stage.PRODUCTION)) return toggles;
  const switched = readSwitches((globalThis as { TOGGLES?: string }).TOGGLES ?? buildSettings.TOGGLES);
  const unknown = Object.keys(switched).find((name) => !(name in toggles));
  if (unknown) throw new Error(`TOGGLES names "${unknown}", which is no toggle`);
  return { ...toggles, ...switched };
}
