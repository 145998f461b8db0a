type Access = 'none' | 'limited' | 'all';

/** What a phone holds, and what its user will answer. */
export type Phone = {
  photos: string[];
  /** Those that the user shows to an app with limited access. */
  chosen: string[];
  access: Access;
  answer: Access;
  questions: number;
};

type PageOptions = { first: number; after?: string; mediaType: string[]; sortBy: string[] };

const MediaType = { audio: 'audio', photo: 'photo', video: 'video', unknown: 'unknown' };
const SortBy = { default: 'default', creationTime: 'creationTime' };

/** Photos of different folders may share a name. */
const toPhoto = (id: string) => ({
  id,
  filename: 'IMG_0001.jpg',
  uri: `file:///${id}/IMG_0001.jpg`,
  creationTime: Number(id),
});

const describe = ({ access }: Phone) => ({ granted: access !== 'none', accessPrivileges: access });

function refuse(): never {
  throw new Error('MEDIA_LIBRARY permission is required to do this operation.');
}

function seenPhotos({ photos, chosen, access }: Phone, { mediaType, sortBy }: PageOptions) {
  if (access === 'none') refuse();
  if (mediaType.join() !== 'photo' || sortBy.join() !== 'creationTime DESC') return [];
  return photos.filter((id) => access === 'all' || chosen.includes(id));
}

function createListening() {
  const listeners = new Set<() => void>();
  const addListener = (_: string, listener: () => void) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  };
  return { addListener, tell: () => listeners.forEach((listener) => listener()) };
}

/** The native half of the library package, as its Kotlin behaves on Android 14. */
export const imitateAndroid = (phone: Phone) => ({
  MediaType,
  SortBy,
  CHANGE_LISTENER_NAME: 'mediaLibraryDidChange',
  addListener: createListening().addListener,
  getPermissionsAsync: async () => describe(phone),
  async requestPermissionsAsync(_: boolean, kinds: string[]) {
    if (kinds.join() !== 'photo') throw new Error(`${kinds.join()}: not declared in the manifest`);
    phone.questions += 1;
    if (phone.access === 'limited') phone.chosen = phone.photos;
    else phone.access = phone.answer;
    return describe(phone);
  },
  getAlbumsAsync: async () =>
    phone.access === 'none' ? refuse() : [{ id: '1', title: 'Camera', assetCount: 1 }],
  async getAssetsAsync(options: PageOptions) {
    const seen = seenPhotos(phone, options);
    const end = Number(options.after ?? 0) + options.first;
    return {
      assets: seen.slice(end - options.first, end).map(toPhoto),
      endCursor: String(Math.min(end, seen.length)),
      hasNextPage: end < seen.length,
    };
  },
});

/** The same as its Swift behaves. */
export function imitateIphone(phone: Phone) {
  const { addListener, tell } = createListening();
  return {
    MediaType,
    SortBy,
    CHANGE_LISTENER_NAME: 'mediaLibraryDidChange',
    addListener,
    getPermissionsAsync: async () => describe(phone),
    async requestPermissionsAsync() {
      phone.questions += 1;
      if (phone.access === 'none') phone.access = phone.answer;
      return describe(phone);
    },
    // Answers once the window is up, long before the user has chosen.
    async presentPermissionsPickerAsync() {
      setTimeout(() => {
        phone.chosen = phone.photos;
        tell();
      }, 10);
    },
    getAlbumsAsync: async () =>
      phone.access === 'all' ? [{ id: '1', title: 'Recents', assetCount: 1 }] : refuse(),
    async getAssetsAsync(options: PageOptions) {
      const seen = seenPhotos(phone, options);
      const start = options.after === undefined ? 0 : seen.indexOf(options.after) + 1;
      const assets = seen.slice(start, start + options.first).map(toPhoto);
      return {
        assets,
        endCursor: assets.at(-1)?.id,
        hasNextPage: start + options.first < seen.length,
      };
    },
  };
}
