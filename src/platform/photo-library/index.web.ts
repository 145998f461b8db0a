import { buildConfig } from '@/platform/build-config';
import { createListeners } from '@/platform/createListeners';
import { getImageSize } from '@/platform/image-size';
import { getPageLanguage } from '@/platform/pageLanguage';

import { browserAccess } from './browserAccess';
import type { LibraryPhoto, PhotoLibrary } from './types';

type Album = { id: string; title: string; photos: LibraryPhoto[] };

const titles = { ko: '내가 고른 사진', ja: '選んだ写真' };

const chosen: LibraryPhoto[] = [];
const choices = createListeners<[]>();
let samples: Promise<Album[]> | undefined;

/** The local server lends some pictures, so that there is something to try the app with. */
async function fetchSamples(): Promise<Album[]> {
  const { IS_LOCAL, BASE_URL } = buildConfig.secrets;
  if (IS_LOCAL !== 'true' || !BASE_URL) return [];
  const answer = await fetch(new URL(`/photo/samples?language=${getPageLanguage()}`, BASE_URL));
  return answer.ok ? ((await answer.json()) as { data: Album[] }).data : [];
}

async function readAlbums(): Promise<Album[]> {
  if (!(await browserAccess.isGranted())) throw new Error('The user has not allowed any photos');
  samples ??= fetchSamples().catch(() => {
    samples = undefined;
    return [];
  });
  return [{ id: 'chosen', title: titles[getPageLanguage()], photos: chosen }, ...(await samples)];
}

/** Fails for what is no picture, or one that this browser can't show. */
async function readFile(file: File): Promise<LibraryPhoto> {
  // Files of different folders may share a name.
  const id = [file.lastModified, file.size, file.name].join('-');
  const uri = URL.createObjectURL(file);
  try {
    return {
      id,
      filename: id,
      uri,
      mediaType: 'photo',
      ...(await getImageSize(uri)),
      creationTime: Date.now(),
      modificationTime: file.lastModified,
      duration: 0,
    };
  } catch (error) {
    URL.revokeObjectURL(uri);
    throw error;
  }
}

const isNew = ({ id }: LibraryPhoto) => chosen.every((photo) => photo.id !== id);

function openFileDialog() {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = 'image/*';
  input.multiple = true;
  return new Promise<File[]>((resolve) => {
    input.addEventListener('change', () => resolve([...(input.files ?? [])]));
    input.addEventListener('cancel', () => resolve([]));
    input.click();
  });
}

export const photoLibrary: PhotoLibrary = {
  requestAccess: async () => ({ granted: await browserAccess.request(), canAddPhotos: true }),
  askAgain: browserAccess.askAgain,

  async getAlbums() {
    const albums = await readAlbums();
    return albums.map(({ id, title, photos }) => ({ id, title, assetCount: photos.length }));
  },

  async getPhotos({ first, after, albumId }) {
    const albums = await readAlbums();
    const photos = albums
      .filter(({ id }) => albumId === undefined || id === albumId)
      .flatMap((album) => album.photos)
      .sort((one, other) => other.creationTime - one.creationTime);
    const start = photos.findIndex(({ id }) => id === after) + 1;
    const page = photos.slice(start, start + first);
    return {
      photos: page,
      endCursor: page.at(-1)?.id ?? '',
      hasNextPage: start + first < photos.length,
    };
  },

  async addPhotos() {
    const files = await openFileDialog();
    const read = await Promise.allSettled(files.map(readFile));
    const photos = read.flatMap((file) => (file.status === 'fulfilled' ? file.value : []));
    chosen.unshift(...photos.filter(isNew));
    choices.tell();
    return { areAllReadable: photos.length === files.length };
  },
  watch: choices.add,

  forgetChoices() {
    for (const { uri } of chosen.splice(0)) URL.revokeObjectURL(uri);
  },
};

export type { LibraryAlbum, LibraryPhoto, PhotoLibrary } from './types';
