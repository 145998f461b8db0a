import { WebviewBridge } from './WebviewBridge';

const publication = (message: object) => ({ data: JSON.stringify(message) });

function createListening() {
  const bridge = new WebviewBridge();
  const heard: string[] = [];
  const listen = (key: string, subKey: string | undefined, name: string) =>
    bridge.subscribe(key, subKey, (data) => heard.push(`${name}:${String(data)}`));
  return { bridge, heard, listen };
}

test('a publication reaches its listener, or all of the topic when it names none', () => {
  const { bridge, heard, listen } = createListening();
  listen('share', undefined, 'old');
  listen('share', 'a', 'a');
  listen('share', '', 'all');
  listen('other', '', 'other');

  bridge.process(publication({ key: 'share', data: 1 }));
  bridge.process(publication({ key: 'share', subKey: 'a', data: 2 }));
  bridge.process(publication({ key: 'share', subKey: 'b', data: 3 }));
  for (const data of ['no JSON', 'null', '{}', '{"key":"constructor"}']) bridge.process({ data });
  expect(heard).toEqual(['all:1', 'a:1', 'a:2', 'all:3', 'a:3']);
});

test("a listener's fault reaches only who addressed it alone", () => {
  const { bridge, heard, listen } = createListening();
  bridge.subscribe('share', 'a', () => {
    throw new Error('fault');
  });
  listen('share', 'b', 'b');
  bridge.process(publication({ key: 'share' }));
  expect(heard).toEqual(['b:undefined']);
  expect(() => bridge.process(publication({ key: 'share', subKey: 'a' }))).toThrow('fault');
});

test('publications go out once there is a channel, and a broken one harms nobody', () => {
  const { bridge } = createListening();
  const postMessage = jest.fn();
  bridge.publish('early');
  bridge.init({ webView: { postMessage } });
  bridge.publish('onUpdateSession', '', { state: 'idle' });
  bridge.init({ webView: { postMessage }, domain: 'd' });
  bridge.publish('topic', undefined, 1);
  expect(postMessage.mock.calls).toEqual([
    ['{"key":"onUpdateSession","data":{"state":"idle"}}'],
    ['{"key":"topic","subKey":"d","data":1}'],
  ]);
  postMessage.mockImplementation(() => {
    throw new Error('The page has gone');
  });
  expect(bridge.publish('late')).toBeUndefined();
});
