/*
 * Reads the user's properties; their type is a bare object, so callers must check the fields.
 */
import type { HttpCalls } from '../HttpCalls';
import type { ApiBody } from '../records/common';

export const getUserPropertiesData = (client: HttpCalls) => ({
  getUserProperties: () => client.get<ApiBody<object>>('/api/mirvo/data-analysis/v1/user-property'),
});
