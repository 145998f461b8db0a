import { renderHook } from '@testing-library/react-native';

import { watchBackButton } from '@/platform/back-button';

import { useBackHandler } from './useBackHandler';

jest.mock('@/platform/back-button', () => ({ watchBackButton: jest.fn() }));

test('a screen that is drawn anew stays behind the sheet over it', () => {
  let handlers: (() => boolean)[] = [];
  jest.mocked(watchBackButton).mockImplementation((handler) => {
    handlers = [...handlers, handler];
    return () => void (handlers = handlers.filter((other) => other !== handler));
  });
  const pressed: string[] = [];
  const answer = (name: string) => () => pressed.push(name) > 0;

  const screen = renderHook(useBackHandler, { initialProps: answer('old screen') });
  const sheet = renderHook(useBackHandler, { initialProps: answer('sheet') });
  screen.rerender(answer('screen'));
  handlers.at(-1)?.();
  sheet.unmount();
  handlers.at(-1)?.();
  expect(pressed).toEqual(['sheet', 'screen']);
});
