import type { SaleEnd } from '../core/sales';
import { sellInSheet } from './sellInSheet';

jest.mock('@/core/sleep', () => ({ sleep: async () => undefined }));

type Choice = Awaited<
  ReturnType<Parameters<typeof sellInSheet<string, string, string>>[0]['choose']>
>;
type End = SaleEnd['result'];

const pick = (product: string | null): Choice => ({ action: 'primary', product });
const leave: Choice = { action: 'close' };
const plan: Choice = { action: 'subscription' };

/** The user's choices, sheet by sheet, and how the store ends each purchase; then what happened. */
async function play(
  choices: Choice[],
  ends: End[],
  { notice, ...options }: { onClose?: () => string; notice?: boolean } = {},
) {
  const steps: string[] = [];
  let sheetId = 0;
  const result = await sellInSheet<string, string, string>({
    choose: async () => {
      steps.push('sheet');
      return choices.shift() ?? leave;
    },
    showBusy: () => steps.push('busy'),
    sheets: {
      close: () => void steps.push('close'),
      getSheetId: () => sheetId,
      isInFront: () => true,
    },
    buy: async (product) => {
      steps.push(product);
      if (notice) sheetId += 1;
      return { result: ends.shift() } as SaleEnd;
    },
    buySubscription: async () => {
      steps.push('plan');
      return ends.shift() === 'bought';
    },
    onSuccess: () => 'repeated',
    ...options,
  }).catch((error: Error) => error.message);
  return [...steps, result].join(' ');
}

test.each<[string, Choice[], End[], string]>([
  ['a purchase', [pick('a')], ['bought'], 'sheet busy a close repeated'],
  [
    // A sheet that was swapped while open reports no choice.
    'the last choice counts after a failure',
    [pick('a'), pick(null)],
    ['failed', 'bought'],
    'sheet busy a sheet busy a close repeated',
  ],
  [
    'a press before the wares are there buys nothing, and the next one counts',
    [pick(null), pick('a')],
    ['bought'],
    'sheet sheet busy a close repeated',
  ],
  [
    'no end leaves the user waiting',
    [pick('a'), pick('b'), leave],
    ['busy', 'void'],
    'sheet busy a sheet busy b sheet close_bottom_sheet',
  ],
  [
    'the plan in place of points',
    [plan, plan],
    ['failed', 'bought'],
    'sheet close plan sheet close plan repeated',
  ],
])('%s', async (_, choices, ends, expected) => {
  expect(await play(choices, ends)).toBe(expected);
});

test('whoever leaves ends with what the caller does then', async () => {
  expect(await play([leave], [], { onClose: () => 'left' })).toBe('sheet left');
});

test.each<[End, string]>([
  ['bought', 'sheet busy a repeated'],
  ['failed', 'sheet busy a close_bottom_sheet'],
])('a notice that opens over a sale stays when it has %s', async (end, expected) => {
  expect(await play([pick('a'), pick('a')], [end, 'bought'], { notice: true })).toBe(expected);
});

test('a double tap opens one sheet, which still sells', async () => {
  const sales = [play([pick('a')], ['bought']), play([pick('a')], ['bought'])];
  expect(await Promise.all(sales)).toEqual(['sheet busy a close repeated', 'close_bottom_sheet']);
});
