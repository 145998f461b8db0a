import type { BottomSheetOperations, BottomSheetResult } from '@/ui/sheets';
import { pauseBetweenSheets } from '@/ui/sheets';
import { sleep } from '@/core/sleep';

import type { SaleEnd } from '../core/sales';

/** So long the sheet stays after a purchase, so that the user sees which one the toast means. */
const STAY_MS = 300;

type Choice<Product> = { action: 'primary'; product: Product | null } | { action: 'subscription' };

type Sale<Product, Bought, Left> = {
  /** Shows the sheet and waits for the user. */
  choose: () => Promise<BottomSheetResult<Choice<Product>>>;
  /** Shows the same sheet while the store is asked. */
  showBusy: () => void;
  /** Those of the screen that sells. */
  sheets: Pick<BottomSheetOperations, 'close' | 'getSheetId' | 'isInFront'>;
  buy: (product: Product) => Promise<SaleEnd>;
  /** True when the other way to pay has been taken to its end. */
  buySubscription?: () => Promise<boolean>;
  onSuccess: () => Bought | Promise<Bought>;
  onClose?: () => Left | Promise<Left>;
};

const DOUBLE_TAP_MS = 1000;

/** When the sale's sheet was opened that waits for the user. */
let choosingSince: number | undefined;

/**
 * A double tap asks for two sales before the first one's sheet covers the button. A sheet opened in place
 * of the first would show a choice that it was never told of, so the first one stays.
 */
async function chooseOnce<Result>(choose: () => Promise<Result>): Promise<Result> {
  const now = Date.now();
  if (choosingSince !== undefined && now - choosingSince < DOUBLE_TAP_MS) {
    throw new Error('close_bottom_sheet');
  }
  choosingSince = now;
  try {
    return await choose();
  } finally {
    choosingSince = undefined;
  }
}

/** Shows the sheet again and again until the user has bought something or leaves. */
export async function sellInSheet<Product, Bought, Left>({
  choose,
  showBusy,
  sheets,
  buy,
  buySubscription,
  onSuccess,
  onClose,
}: Sale<Product, Bought, Left>): Promise<Bought | Left> {
  const leave = () => {
    if (!onClose) throw new Error('close_bottom_sheet');
    return onClose();
  };
  // A sheet that was swapped while open names no product until the user picks another one.
  let lastProduct: Product | null = null;
  for (;;) {
    const choice = await chooseOnce(choose);
    if (choice.action === 'close') return leave();
    if (choice.action === 'subscription' && buySubscription) {
      sheets.close();
      await pauseBetweenSheets();
      if (await buySubscription()) return onSuccess();
      continue;
    }
    if (choice.action !== 'primary') throw new Error('unexpected_action_purchase_bottom_sheet');

    const product: Product | null = choice.product ?? lastProduct;
    // The wares may still come, and the sheet is open: somebody has to hear its next press.
    if (!product) continue;
    lastProduct = product;
    showBusy();
    const busySheet = sheets.getSheetId();
    // Back from the store's window, the user may find a notice of the app there, which shows only once.
    const hasGivenWay = () => ![busySheet, undefined].includes(sheets.getSheetId());
    const { result } = await buy(product);
    if (result !== 'bought' && hasGivenWay()) return leave();
    if (result === 'bought') {
      await sleep(STAY_MS);
      if (!hasGivenWay()) sheets.close();
      await pauseBetweenSheets();
      // The user has gone elsewhere meanwhile, where what the points were for would come from nowhere.
      if (!sheets.isInFront()) throw new Error('close_bottom_sheet');
      return onSuccess();
    }
  }
}
