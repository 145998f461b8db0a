import { getPreviewLabel, type RouterTest } from './routerMethods';

const pushTest: RouterTest = {
  method: 'push',
  target: 'main/rating',
  withAnchor: false,
  dangerouslySingular: false,
  count: '',
  preset: 'test',
  paramKey: 'from',
  paramValue: 'lab',
};

test.each<[Partial<RouterTest>, string]>([
  [{}, 'router.push("main/rating")'],
  [{ withAnchor: true }, 'router.push("main/rating", {"withAnchor":true})'],
  [{ method: 'back', withAnchor: true }, 'router.back()'],
  [{ method: 'dismiss' }, 'router.dismiss(1)'],
  [{ method: 'reset' }, 'localReset(test)'],
  [{ method: 'setParams' }, 'router.setParams({ from: "lab" })'],
])('%j is announced as %s', (fields, label) => {
  expect(getPreviewLabel({ ...pushTest, ...fields })).toBe(label);
});
