/** @jest-environment jsdom */
import { imitateAndroid, imitateIphone, type Phone } from './imitatedPhones';
import type { PhotoLibrary } from './types';

let mockModule: object;
jest.mock('expo-modules-core', () => {
  const core = jest.requireActual<typeof import('expo-modules-core')>('expo-modules-core');
  const requireNativeModule = (name: string): unknown =>
    name === 'ExpoMediaLibrary' ? mockModule : core.requireNativeModule(name);
  return { ...core, requireNativeModule };
});
jest.mock('@/platform/image-size', () => ({
  getImageSize: async (uri: string) => {
    if (uri.includes('broken')) throw new Error('no picture');
    return { width: 1, height: 1 };
  },
}));

const load = (file: string, os: 'ios' | 'android' = 'ios') => {
  jest.resetModules();
  const { Platform } = jest.requireActual<typeof import('react-native')>('react-native');
  Object.defineProperties(Platform, { OS: { value: os }, Version: { value: 34 } });
  return jest.requireActual<{ photoLibrary: PhotoLibrary }>(file).photoLibrary;
};

const createPhone = (change: Partial<Phone> = {}): Phone => ({
  photos: ['5', '4', '3', '2', '1'],
  chosen: ['4', '2', '1'],
  access: 'none',
  answer: 'limited',
  questions: 0,
  ...change,
});

const openAndroid = (phone = createPhone()) => {
  mockModule = imitateAndroid(phone);
  return load('./index', 'android');
};
const openIphone = (phone = createPhone()) => {
  mockModule = imitateIphone(phone);
  return load('./index');
};

const chooseFiles = (names: string[]) =>
  jest.spyOn(HTMLInputElement.prototype, 'click').mockImplementation(function (
    this: HTMLInputElement,
  ) {
    const files = names.map((name) => new File([name], name));
    Object.defineProperty(this, 'files', { value: files });
    this.dispatchEvent(new Event('change'));
  });

const openBrowser = () => {
  localStorage.clear();
  jest.spyOn(window, 'confirm').mockReturnValue(true);
  const createObjectURL = ({ name }: File) => `blob:${name}`;
  const value = { createObjectURL, revokeObjectURL: () => undefined };
  Object.defineProperty(globalThis, 'URL', { value, configurable: true });
  chooseFiles(['a', 'b', 'c']);
  return load('./index.web');
};

async function readAll({ getPhotos }: PhotoLibrary) {
  const ids: string[] = [];
  let after: string | undefined;
  for (;;) {
    const page = await getPhotos({ first: 2, after });
    ids.push(...page.photos.map(({ id }) => id));
    if (!page.hasNextPage) return ids;
    after = page.endCursor;
  }
}

describe.each([
  ['an Android phone', openAndroid],
  ['an iPhone', openIphone],
  ['a browser', openBrowser],
])('%s', (_, open) => {
  test('shows nothing before the user has allowed it', async () => {
    const library = open();
    await expect(library.getPhotos({ first: 1 })).rejects.toThrow();
    await expect(library.getAlbums()).rejects.toThrow();
  });

  test('lets the user choose more photos, tells of them and gives each once', async () => {
    const library = open();
    expect(await library.requestAccess()).toEqual({ granted: true, canAddPhotos: true });
    const before = await readAll(library);
    const told = new Promise<void>((resolve) => library.watch(resolve));

    await library.addPhotos();
    await told;
    const after = await readAll(library);
    expect(after.length).toBeGreaterThan(before.length);
    expect(new Set(after).size).toBe(after.length);
    const { photos } = await library.getPhotos({ first: 3 });
    expect(new Set(photos.map(({ filename }) => filename)).size).toBe(3);
    await expect(library.getAlbums()).resolves.toBeInstanceOf(Array);
  });
});

test.each([
  ['an Android phone', openAndroid],
  ['an iPhone', openIphone],
])('%s asks who has allowed photos no second time', async (_, open) => {
  const phone = createPhone({ access: 'all' });
  expect(await open(phone).requestAccess()).toEqual({ granted: true, canAddPhotos: false });
  expect(phone.questions).toBe(0);
});

test('a browser says when it could not read a file', async () => {
  const library = openBrowser();
  await library.requestAccess();
  chooseFiles(['a', 'broken']);
  expect(await library.addPhotos()).toEqual({ areAllReadable: false });
  expect(await readAll(library)).toHaveLength(1);
});
