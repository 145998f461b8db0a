import { lateSafetySheets } from '@/people/safety/lateSafetySheets';
import { useSafetyTools } from '@/people/safety/safetyTools';
import type { SafetyTools } from '@/people/safety/safetyTools';

import type { BridgeHandlers } from '../types';
import { getBottomSheetOption } from './getBottomSheetOption';

/**
 * Each page is answered with the first outcome of its sheet: a promise settles once, so the closing that
 * follows a choice goes unheard.
 */
export const bottomSheetHandlers = {
  BOTTOM_SHEET_OPEN: ({ data }, { bottomSheet }) =>
    new Promise((answer) => {
      bottomSheet.open(getBottomSheetOption(data, answer));
    }),
  BOTTOM_SHEET_UPDATE: ({ data }, { bottomSheet }) =>
    new Promise((answer) => {
      bottomSheet.update(getBottomSheetOption(data, answer));
    }),
  BOTTOM_SHEET_CLOSE: (_, { bottomSheet }) => {
    bottomSheet.close();
    return { action: 'close' };
  },
  BOTTOM_SHEET_OPEN_PURCHASE: ({ data }, { bottomSheet }) => bottomSheet.openPurchase.async(data),
  BOTTOM_SHEET_OPEN_SUBSCRIPTION: ({ data }, { bottomSheet }) =>
    bottomSheet.openSubscription.async(data),
  BOTTOM_SHEET_OPEN_TEXT_MENU: ({ data }, { bottomSheet }) =>
    new Promise((answer) => {
      bottomSheet.openTextMenu({
        ...data,
        onSuccess: ({ id }) => answer({ action: 'press', id }),
        onClose: () => answer({ action: 'close' }),
      });
    }),
  BOTTOM_SHEET_OPEN_SEND_LIKE: ({ data }, { bottomSheet }) => bottomSheet.openSendLike.async(data),
  BOTTOM_SHEET_OPEN_SEND_SPECIAL_LIKE: ({ data }, { bottomSheet }) =>
    bottomSheet.openSendSpecialLike.async(data),
  BOTTOM_SHEET_OPEN_CONSUME_POINT: ({ data }, { bottomSheet }) =>
    bottomSheet.openConsumePoint.async(data),
  BOTTOM_SHEET_OPEN_LOCATION_PERMISSION: (_, { bottomSheet }) =>
    new Promise((answer) => {
      bottomSheet.openLocationPermission({
        onPrimaryAction: () => answer({ action: 'primary' }),
        onClose: () => answer({ action: 'close' }),
      });
    }),
  BOTTOM_SHEET_OPEN_AREA_OF_ACTIVITY_SELECT: ({ data = {} }, { bottomSheet }) =>
    bottomSheet.openAreaOfActivitySelect.async(data),
} satisfies Partial<BridgeHandlers>;

/** The sheets about a person belong to nobody's screen here. */
const createSafetyHandlers = (tools: SafetyTools) =>
  ({
    BOTTOM_SHEET_OPEN_REPORT: async ({ data }) => {
      const { reportPerson } = await lateSafetySheets.getPart();
      return { action: (await reportPerson(tools, data)) ? 'primary' : 'close' };
    },
    BOTTOM_SHEET_OPEN_BLOCK: async ({ data }) => {
      const { blockPerson } = await lateSafetySheets.getPart();
      return { action: (await blockPerson(tools, data)) ? 'primary' : 'close' };
    },
  }) satisfies Partial<BridgeHandlers>;

export const useBottomSheetHandler = () => ({
  ...bottomSheetHandlers,
  ...createSafetyHandlers(useSafetyTools()),
});
