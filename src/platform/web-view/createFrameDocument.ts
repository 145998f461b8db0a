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

const withinScript = (code: string) => code.replace(/<(?=\/script|!--)/gi, '\\x3C');

const withinAttribute = (text: string) => text.replaceAll('&', '&amp;').replaceAll('"', '&quot;');

/** A fetched page as a frame's document: its relative addresses still lead to where it came from. */
export const createFrameDocument = (html: string, address: string, script = '') =>
  `<base href="${withinAttribute(address)}"><script>${connect}${withinScript(script)}</script>${html}`;
