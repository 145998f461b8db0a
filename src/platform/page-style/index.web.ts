import type { PageStyle } from './types';

const ID = 'page-style';

/**
 * Korean breaks between words, Japanese between phrases; both need the page's `lang`.
 * Korean leaves no word alone on the last line, and centred lines are of like length; in Japanese that
 * would part phrases. A field of several lines grows with its text, as it does on phones. A control
 * whose surroundings would cut off its focus ring draws it inside with an `outlineOffset` of its own.
 */
const rules = ({ accentColor, selectionColor }: PageStyle) => `
:focus-visible { outline: 2px solid ${accentColor}; }
:where(:focus-visible) { outline-offset: 2px; }
input:not([role='switch']):focus-visible, textarea:focus-visible, [tabindex='-1']:focus-visible { outline: none; }
input, textarea { caret-color: ${accentColor}; }
textarea { field-sizing: content; }
::selection { background: ${selectionColor}; }
html:lang(ko) { text-wrap: pretty; }
textarea { text-wrap: wrap; }
:lang(ko) { --centred-wrap: balance; word-break: keep-all; overflow-wrap: anywhere; }
:lang(ja) { word-break: auto-phrase; overflow-wrap: anywhere; line-break: strict; }
`;

export function stylePage(option: PageStyle): void {
  if (document.getElementById(ID)) return;
  const style = document.createElement('style');
  style.id = ID;
  style.textContent = rules(option);
  document.head.append(style);
}

/** The page is built with the Korean one; screen readers and notifications say it first. */
const productNames: Partial<Record<string, string>> = { ko: '톨반', ja: 'ソルヴァン' };

export function setPageLanguage(language: string): void {
  document.documentElement.lang = language;
  document.title = productNames[language] ?? document.title;
}
