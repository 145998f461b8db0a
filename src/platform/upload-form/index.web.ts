import type { UploadFile } from './types';

export async function createUploadForm(
  field: string,
  { uri, name, type }: UploadFile,
): Promise<FormData> {
  const content = await (await fetch(uri)).blob();
  const form = new FormData();
  form.append(field, new File([content], name, { type }));
  return form;
}
