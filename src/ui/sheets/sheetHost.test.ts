import { createSheetHost } from './sheetHost';

const isOpen = () => true;

test('runs onClose once for the sheet that closes, never for one that was replaced', () => {
  const host = createSheetHost();
  const [first, second] = [jest.fn(), jest.fn()];
  host.open({ onClose: first });
  host.open({ onClose: second });
  host.closed();
  host.closed();
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledTimes(1);
});

test('onClose may open the next sheet, which a new view draws', () => {
  const host = createSheetHost();
  host.open({ title: 'first', onClose: () => host.open({ title: 'next' }) });
  const first = host.current();
  host.open({ ...first?.option, title: 'replacement' });
  expect(host.current()?.view).toBe(first?.view);
  host.closed();
  expect(host.current()?.option.title).toBe('next');
  expect(host.current()?.view).not.toBe(first?.view);
});

test('once a forced update has opened, no later sheet does', () => {
  const host = createSheetHost();
  expect(host.open({ title: 'update', isForceUpdate: true })).toBe(true);
  expect(host.open({ title: 'like' })).toBe(false);
  host.update({ description: 'now' });
  expect(host.current()?.option).toMatchObject({ title: 'update', description: 'now' });
  host.closed();
  expect(host.open({ title: 'like' })).toBe(false);
  expect(host.current()).toBeUndefined();
});

test('an update replaces whole fields of the showing sheet and opens none', () => {
  const host = createSheetHost();
  host.update({ title: 'nothing shows' });
  expect(host.current()).toBeUndefined();
  host.open({ title: 'a', primaryButton: { label: 'off', disabled: true, onPress: isOpen } });
  host.update({ primaryButton: { label: 'on', onPress: isOpen } });
  const { title, primaryButton } = host.current()?.option ?? {};
  expect([title, primaryButton?.label, primaryButton?.disabled]).toEqual(['a', 'on', undefined]);
});

test("a button's answer closes its own sheet, not one that opened meanwhile", async () => {
  const host = createSheetHost();
  let answer = (_closes: boolean) => undefined as void;
  const pending = () => new Promise<boolean>((resolve) => (answer = resolve));
  const press = () => host.current()?.option.primaryButton?.onPress();

  host.open({ primaryButton: { label: 'a', onPress: isOpen } });
  expect(press()).toBe(true);

  host.open({ primaryButton: { label: 'b', onPress: pending } });
  const updated = press();
  host.update({ description: 'still the same sheet' });
  answer(true);
  expect(await updated).toBe(true);

  const replaced = press();
  host.open({ title: 'next' });
  answer(true);
  expect(await replaced).toBe(false);
});
