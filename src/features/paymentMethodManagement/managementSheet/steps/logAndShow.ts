import type { SheetComponent } from '../flowIdConstants';
import type { ManagementSheetHandle } from '../useManagementSheet';

/** What a row of an action list does. */
export const logAndShow = (sheet: ManagementSheetHandle, log: () => void, to: SheetComponent) => () => {
  log();
  sheet.show(to);
};
