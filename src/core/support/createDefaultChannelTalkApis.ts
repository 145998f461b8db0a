import type { HttpCalls } from '@/core/api/HttpCalls';
import type { ApiBody } from '@/core/api/records/common';
import type { CustomerInformation } from '@/core/api/records/setting';

export type ChannelTalkApiUrls = { getCxInformation: string };

export const createDefaultChannelTalkApis = (
  apiClient: Pick<HttpCalls, 'get'>,
  { getCxInformation }: ChannelTalkApiUrls,
) => ({
  getCxInformation: () => apiClient.get<ApiBody<CustomerInformation>>(getCxInformation),
});

export type ChannelTalkApis = ReturnType<typeof createDefaultChannelTalkApis>;
