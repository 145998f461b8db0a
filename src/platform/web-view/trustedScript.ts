/**
 * Limits a script to pages of the given origins. The page's own address decides, as it runs: the view may
 * have moved on since the app last heard of it. The page can neither change that address nor what "==="
 * does.
 */
export function limitToOrigins(script: string, origins: readonly string[]): string {
  const isTrusted = origins
    .map((origin) => `window.location.origin === ${JSON.stringify(origin)}`)
    .join(' || ');
  return `(function () { if (${isTrusted || 'false'}) { ${script} } })(); true;`;
}

/** Pages listen where their platform's web view announces messages. */
export const createMessageScript = (text: string, target: 'window' | 'document') =>
  `${target}.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} }));`;
