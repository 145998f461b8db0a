/** Android lists photos by their files, which other apps may not read: the media store may. */
export function getSafeImageUri(uri: string, id?: string): string {
  const isListedFile = uri.startsWith('file://') && id !== undefined && /^\d+$/.test(id);
  return isListedFile ? `content://media/external/images/media/${id}` : uri;
}
