import { runInNewContext } from 'node:vm';

import { createMessageScript, limitToOrigins } from './trustedScript';

const origins = ['https://web.example', 'http://local:3000'];

function runOn(origin: string, script: string) {
  const heard: unknown[] = [];
  const window = {
    location: { origin },
    dispatchEvent: (event: { data: unknown }) => heard.push(event.data),
  };
  class MessageEvent {
    data: unknown;
    constructor(_: string, init: { data: unknown }) {
      this.data = init.data;
    }
  }
  runInNewContext(script, { window, MessageEvent });
  return heard;
}

test('a message is heard by the page of a trusted origin alone', () => {
  const text = `{"a":"it's \\"quoted\\"\u2028</script>"}`;
  const script = limitToOrigins(createMessageScript(text, 'window'), origins);
  expect(runOn('http://local:3000', script)).toEqual([text]);
  expect(runOn('https://stranger.example', script)).toEqual([]);
  expect(runOn('', limitToOrigins(createMessageScript(text, 'window'), []))).toEqual([]);
});
