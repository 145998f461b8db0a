import type { BottomSheetOption } from './bottomSheetOption';
import { createSheetController, type BottomSheetOperations } from './sheetController';
import { createSheetHost } from './sheetHost';

function setUp() {
  const host = createSheetHost();
  const controller = createSheetController();
  const current = { ...host, close: host.closed, forceClose: host.closed, remove: host.closed };
  controller.connect({ current });
  let front = 'chat with A';
  return {
    host,
    controller,
    sheetsOf: (screen: string) => controller.operationsOf({ isFocused: () => front === screen }),
    leadTo: (screen: string) => {
      front = screen;
      controller.removeLeftSheet();
    },
    title: () => host.current()?.option.title,
  };
}

const pick = (sheets: BottomSheetOperations, option: BottomSheetOption = {}) =>
  sheets.ask<{ action: 'pick' }>((choose) => ({
    ...option,
    primaryButton: {
      label: 'pick',
      onPress: () => {
        choose({ action: 'pick' });
        return true;
      },
      ...option.primaryButton,
    },
  }));

test('a waiting flow gets the choice, although the sheet closes after it', async () => {
  const { host, controller } = setUp();
  const result = pick(controller);
  void host.current()?.option.primaryButton?.onPress();
  host.closed();
  expect(await result).toEqual({ action: 'pick' });
});

test.each<[string, (context: ReturnType<typeof setUp>) => void]>([
  ['closes without a choice', ({ host }) => host.closed()],
  ['is replaced', ({ controller }) => void controller.open({ title: 'next' })],
  ['is left behind', ({ leadTo }) => leadTo('chat with B')],
])('a flow whose sheet %s gets "close"', async (_name, end) => {
  const context = setUp();
  const result = pick(context.sheetsOf('chat with A'));
  end(context);
  expect(await result).toEqual({ action: 'close' });
});

test('a flow whose sheet never shows gets "close" at once', async () => {
  expect(await pick(createSheetController())).toEqual({ action: 'close' });
  const { controller } = setUp();
  controller.open({ isForceUpdate: true });
  expect(await pick(controller)).toEqual({ action: 'close' });
});

test("a screen that was left opens no sheet and doesn't touch those of others", async () => {
  const { sheetsOf, leadTo, title } = setUp();
  const [left, shown] = [sheetsOf('chat with A'), sheetsOf('chat with B')];
  leadTo('chat with B');
  shown.open({ title: 'B' });
  expect(await pick(left)).toEqual({ action: 'close' });
  left.update({ title: 'A' });
  left.close();
  expect(title()).toBe('B');
});

test("a flow that ends late leaves alone what the app has said in its sheet's place", () => {
  const { controller, sheetsOf, title } = setUp();
  const buyer = sheetsOf('chat with A');
  buyer.open({ title: 'buying' });
  controller.open({ title: 'notice' });
  buyer.update({ title: 'bought' });
  buyer.close();
  expect(title()).toBe('notice');
});

test.each<[string, BottomSheetOption, string]>([
  ['that costs', { costs: true }, 'notice'],
  ['that gives way', { givesWay: true }, 'notice'],
  ['of any other kind', {}, 'next'],
])("a screen's sheet %s, over the app's own", (_name, option, shown) => {
  const { controller, sheetsOf, title } = setUp();
  controller.open({ title: 'notice' });
  const isOpen = sheetsOf('chat with A').open({ ...option, title: 'next' });
  expect([title(), isOpen]).toEqual([shown, shown === 'next']);
});

test("what the app itself says stays, and so does a sheet that waits for the store's word", async () => {
  const { controller, sheetsOf, leadTo, title } = setUp();
  controller.open({ title: 'notice' });
  leadTo('store');
  expect(title()).toBe('notice');

  const buyer = sheetsOf('store');
  const busy = { label: 'buy', loading: true, onPress: () => false };
  void pick(buyer, { title: 'buying', primaryButton: busy });
  leadTo('chat with B');
  expect(title()).toBe('buying');
  // The purchase has failed, and the flow offers it anew.
  expect(await pick(buyer, { title: 'offer' })).toEqual({ action: 'close' });
  expect(title()).toBeUndefined();
});
