import type { HttpCalls } from '@/core/api/HttpCalls';
import type { ApiBody } from '@/core/api/records/common';
import type { CustomerInformation } from '@/core/api/records/setting';

export const createDefaultChannelTalkApis = (apiClient: Pick<HttpCalls, 'get'>) => ({
  getCxInformation: () =>
    apiClient.get<ApiBody<CustomerInformation>>('/api/mirvo/user/v1/cx-information'),
});

export type ChannelTalkApis = ReturnType<typeof createDefaultChannelTalkApis>;
