import type { HttpCalls } from '../HttpCalls';
import type { ApiBody, Language } from '../records/common';

/** From option key to display label, in display order. */
export type ResourceOptions = { resource: Record<string, string> };

export const getResourceData = (client: HttpCalls) => ({
  getResource: (name: string, language?: Language) =>
    client.get<ApiBody<ResourceOptions>>(`/api/mirvo/user/v1/resource/${name}`, {
      params: { language },
    }),
});
