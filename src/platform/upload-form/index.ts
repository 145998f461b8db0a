import type { UploadFile } from './types';

/** The phone's network layer reads the file itself, from its address. */
export async function createUploadForm(field: string, file: UploadFile): Promise<FormData> {
  const form = new FormData();
  form.append(field, file as unknown as Blob);
  return form;
}
