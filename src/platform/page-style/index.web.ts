const ID = 'page-style';

/** Korean breaks between words, Japanese between phrases; both need the page's `lang`. */
const rules = (focusColor: string) => `
:focus-visible { outline: 2px solid ${focusColor}; outline-offset: 2px; }
input:focus-visible, textarea:focus-visible { outline: none; }
:lang(ko) { word-break: keep-all; overflow-wrap: anywhere; }
:lang(ja) { word-break: auto-phrase; overflow-wrap: anywhere; line-break: strict; }
`;

export function stylePage({ focusColor }: { focusColor: string }): void {
  if (document.getElementById(ID)) return;
  const style = document.createElement('style');
  style.id = ID;
  style.textContent = rules(focusColor);
  document.head.append(style);
}
