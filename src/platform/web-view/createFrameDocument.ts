import { withinAttribute } from './withinAttribute';

export const pageEvents = { message: 'pagemessage', navigation: 'pagenavigation' } as const;

/**
 * Runs in the page before anything of its own. The page speaks through the frame's element, which only a
 * document of the app's own origin can reach: once a stranger's page is in the frame, nobody is there.
 */
const connect = `(function () {
  var frame = window.frameElement;
  var tell = function (type, detail) { frame.dispatchEvent(new CustomEvent(type, { detail: detail })); };
  window.ReactNativeWebView = {
    postMessage: function (data) { tell('${pageEvents.message}', String(data)); },
  };
  if (window.navigation) window.navigation.addEventListener('navigate', function (event) {
    if (!event.cancelable || event.destination.sameDocument || event.downloadRequest !== null) return;
    event.preventDefault();
    tell('${pageEvents.navigation}', event.destination.url);
  });
})();`;

/** A frame's document shares the app's own cookies, which would outlive the view; this page has its own. */
export const keepCookiesInPage = `(function () {
  var cookies = new Map();
  Object.defineProperty(document, 'cookie', {
    get: function () { return Array.from(cookies.values()).join('; '); },
    set: function (text) { var pair = String(text).split(';')[0]; cookies.set(pair.split('=')[0].trim(), pair.trim()); },
  });
})();`;

const withinScript = (code: string) => code.replace(/<(?=\/script|!--)/gi, '\\x3C');

/** A fetched page as a frame's document: its relative addresses still lead to where it came from. */
export const createFrameDocument = (html: string, address: string, script = '') =>
  `<base href="${withinAttribute(address)}"><script>${connect}${withinScript(script)}</script>${html}`;
