import type { SheetComponent } from '../../model/managementSheet/flowIdConstants';
import type { ManagementSheetHandle } from '../../model/managementSheet/useManagementSheet';

/** What a row of an action list does. */
export const logAndShow = (sheet: ManagementSheetHandle, log: () => void, to: SheetComponent) => () => {
  log();
  sheet.show(to);
};
