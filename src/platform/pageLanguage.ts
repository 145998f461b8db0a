/** The browser's stand-ins speak the page's language, which is the market's. */
export const getPageLanguage = () => (document.documentElement.lang === 'ja' ? 'ja' : 'ko');
