import { usePurchaseContext } from '@/features/store/core/PurchaseProvider';
import { useSafetyTools } from '@/people/safety/safetyTools';
import { useLocationPermissionSheet } from '@/ui/sheets/useLocationPermissionSheet';

import { latePageSheets } from '../latePageSheets';
import type { BridgeHandlers } from '../types';
import { getBottomSheetOption, type SheetAnswer } from './getBottomSheetOption';

/**
 * Each page is answered with the first outcome of its sheet: a promise settles once, so the closing that
 * follows a choice goes unheard.
 */
export const bottomSheetHandlers = {
  BOTTOM_SHEET_OPEN: ({ data }, { bottomSheet }) =>
    bottomSheet.ask<SheetAnswer>((choose) => getBottomSheetOption(data, choose)),
  BOTTOM_SHEET_UPDATE: ({ data }, { bottomSheet }) =>
    new Promise((answer) => {
      bottomSheet.update(getBottomSheetOption(data, answer));
    }),
  BOTTOM_SHEET_CLOSE: (_, { bottomSheet }) => {
    bottomSheet.close();
    return { action: 'close' };
  },
  BOTTOM_SHEET_OPEN_PURCHASE: async ({ data }, { bottomSheet }) =>
    (await latePageSheets.getPart()).askForPack(bottomSheet, data),
  BOTTOM_SHEET_OPEN_TEXT_MENU: async ({ data }, { bottomSheet }) => {
    const { openTextMenu } = await latePageSheets.getPart();
    return new Promise((answer) => {
      openTextMenu(bottomSheet, {
        ...data,
        onSuccess: ({ id }) => answer({ action: 'press', id }),
        onClose: () => answer({ action: 'close' }),
      });
    });
  },
  BOTTOM_SHEET_OPEN_SEND_LIKE: async ({ data }, { bottomSheet }) =>
    (await latePageSheets.getPart()).askForLike(bottomSheet, data),
  BOTTOM_SHEET_OPEN_SEND_SPECIAL_LIKE: async ({ data }, { bottomSheet }) =>
    (await latePageSheets.getPart()).askForSpark(bottomSheet, data),
  BOTTOM_SHEET_OPEN_CONSUME_POINT: async ({ data }, { bottomSheet }) =>
    (await latePageSheets.getPart()).askForPoints(bottomSheet, data),
  BOTTOM_SHEET_OPEN_AREA_OF_ACTIVITY_SELECT: async ({ data }, { bottomSheet }) =>
    (await latePageSheets.getPart()).askForArea(bottomSheet, data),
} satisfies Partial<BridgeHandlers>;

/** Sheets that need more than their page's request. */
export function useBottomSheetHandler() {
  const tools = useSafetyTools();
  const { subscription } = usePurchaseContext();
  const describeLocationPermission = useLocationPermissionSheet();

  return {
    ...bottomSheetHandlers,
    BOTTOM_SHEET_OPEN_SUBSCRIPTION: async ({ data }, { bottomSheet }) =>
      (await latePageSheets.getPart()).askForPlan(bottomSheet, { ...data, subscription }),
    BOTTOM_SHEET_OPEN_LOCATION_PERMISSION: (_, { bottomSheet }) =>
      new Promise((answer) => {
        bottomSheet.open(
          describeLocationPermission({
            onPrimaryAction: () => answer({ action: 'primary' }),
            onClose: () => answer({ action: 'close' }),
          }),
        );
      }),
    BOTTOM_SHEET_OPEN_REPORT: async ({ data }, { bottomSheet }) => {
      const { reportPerson } = await latePageSheets.getPart();
      const isReported = await reportPerson({ ...tools, sheets: bottomSheet }, data);
      return { action: isReported ? 'primary' : 'close' };
    },
    BOTTOM_SHEET_OPEN_BLOCK: async ({ data }, { bottomSheet }) => {
      const { blockPerson } = await latePageSheets.getPart();
      const isBlocked = await blockPerson({ ...tools, sheets: bottomSheet }, data);
      return { action: isBlocked ? 'primary' : 'close' };
    },
  } satisfies Partial<BridgeHandlers>;
}
