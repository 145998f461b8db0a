import type { OptionBottomSheetHandle } from './bottomSheetOption';
import { createSheetController, type OpenSheet } from './sheetController';
import { createSheetHost } from './sheetHost';

type Options = { onPick?: () => void; onClose?: () => void };
type Pick = { action: 'pick' };

/** A typed sheet whose primary button picks. */
const openPicker: OpenSheet<Options> = ({ onPick, onClose }, host) =>
  host.open({
    primaryButton: {
      label: 'pick',
      onPress() {
        onPick?.();
        return true;
      },
    },
    onClose,
  });

function setUp() {
  const sheet = createSheetHost();
  const controller = createSheetController();
  const current: OptionBottomSheetHandle = {
    ...sheet,
    close: sheet.closed,
    forceClose: sheet.closed,
  };
  const picker = controller.typed(openPicker, (choose: (pick: Pick) => void) => ({
    onPick: () => choose({ action: 'pick' }),
  }));
  return { sheet, controller, picker, register: () => controller.addBottomSheet({ current }) };
}

test('a waiting flow gets the choice, although the sheet closes after it', async () => {
  const { sheet, picker, register } = setUp();
  register();
  const onClose = jest.fn();
  const result = picker.async({ onClose });
  void sheet.current()?.option.primaryButton?.onPress();
  sheet.closed();
  expect(await result).toEqual({ action: 'pick' });
  expect(onClose).not.toHaveBeenCalled();
});

test.each<[string, (context: ReturnType<typeof setUp>) => void]>([
  ['closes without a choice', ({ sheet }) => sheet.closed()],
  ['is replaced', ({ controller }) => controller.host.open({ title: 'next' })],
])('a flow whose sheet %s gets "close"', async (_name, end) => {
  const context = setUp();
  context.register();
  const result = context.picker.async({});
  end(context);
  expect(await result).toEqual({ action: 'close' });
});

test('a flow whose sheet never shows gets "close" at once', async () => {
  const { controller, picker, register } = setUp();
  expect(await picker.async({})).toEqual({ action: 'close' });
  register();
  controller.host.open({ isForceUpdate: true });
  expect(await picker.async({})).toEqual({ action: 'close' });
});

test('the host registered last shows the sheets, until it is removed', () => {
  const [below, above] = [setUp(), setUp()];
  below.register();
  const current = { ...above.sheet, close: () => undefined, forceClose: () => undefined };
  const { remove } = below.controller.addBottomSheet({ current });
  below.controller.host.open({ title: 'above' });
  remove();
  below.controller.host.open({ title: 'below' });
  expect(above.sheet.current()?.option.title).toBe('above');
  expect(below.sheet.current()?.option.title).toBe('below');
});
