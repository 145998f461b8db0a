import type { RunningApp } from './startApp';

/** Types as with a Japanese keyboard: the kana grow in the field, and then become the word. */
export async function compose({ page, context }: RunningApp, kana: string, word = kana) {
  const keyboard = await context.newCDPSession(page);
  const show = (text: string) =>
    keyboard.send('Input.imeSetComposition', {
      text,
      selectionStart: text.length,
      selectionEnd: text.length,
    });
  for (let end = 1; end <= kana.length; end += 1) await show(kana.slice(0, end));
  await show(word);
  await keyboard.send('Input.insertText', { text: word });
}
