const LIFE_MS = 10 * 24 * 60 * 60 * 1000;

/** Gives the page its cookies, afresh at each load. */
export const createCookieScript = (
  cookies: readonly (readonly [name: string, value: string])[],
) => `
  var expires = new Date(Date.now() + ${LIFE_MS}).toUTCString();
  var secure = window.location.protocol === 'https:' ? ';Secure' : '';
  ${JSON.stringify(cookies)}.forEach(function (cookie) {
    document.cookie = cookie[0] + '=' + encodeURIComponent(cookie[1]) +
      ';expires=' + expires + ';path=/;SameSite=Lax' + secure;
  });`;
