/** @jest-environment jsdom */
import { trapFocus } from './index.web';

const focused = () => document.activeElement?.id;
const find = (id: string) => document.getElementById(id) ?? document.body;

/** Presses Tab, and says whether the trap led the focus or left it to the browser. */
function pressTab(shiftKey = false) {
  const event = new KeyboardEvent('keydown', { key: 'Tab', shiftKey, cancelable: true });
  document.dispatchEvent(event);
  return event.defaultPrevented ? focused() : 'the next one';
}

beforeEach(() => {
  // Nothing has a size here, which the trap would take for hidden.
  jest.spyOn(Element.prototype, 'getClientRects').mockReturnValue([{}] as unknown as DOMRectList);
  document.body.innerHTML = `<div id="root"><button id="opener"></button>
    <div id="sheet"><button id="first"></button><button disabled></button><button id="last"></button></div>
    <div id="veil"></div></div>
    <div aria-modal="true"><button id="popup"></button></div>`;
  find('opener').focus();
});

test('leads Tab round within the view and gives the focus back', () => {
  const release = trapFocus(find('sheet'));
  expect(focused()).toBe('sheet');
  expect(pressTab()).toBe('first');
  expect(pressTab()).toBe('the next one');
  expect(pressTab(true)).toBe('last');
  expect(pressTab()).toBe('first');
  release();
  expect(focused()).toBe('opener');
  expect(pressTab()).toBe('the next one');
});

test('the topmost view holds the focus, even when nothing in it takes any', () => {
  const releaseSheet = trapFocus(find('sheet'));
  const releaseVeil = trapFocus(find('veil'));
  expect(pressTab()).toBe('veil');
  releaseVeil();
  expect(focused()).toBe('sheet');
  releaseSheet();
});

test('leaves a window above the app alone', () => {
  const release = trapFocus(find('sheet'));
  find('popup').focus();
  expect(pressTab()).toBe('the next one');
  release();
  expect(focused()).toBe('popup');
});
