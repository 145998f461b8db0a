import { createTestServices } from '@/ui/hooks/__tests__/createTestServices';

import { useOnetimeToken } from './useOnetimeToken';

test('a visit on top of another one gets its own token, and the first keeps its one', async () => {
  let issued = 0;
  const getOneTimeToken = async () => ({ data: { accessToken: `token ${(issued += 1)}` } });
  const { render } = createTestServices({ auth: { getOneTimeToken } });
  const first = await render(() => useOnetimeToken().data);
  const second = await render(() => useOnetimeToken().data);
  expect([first.now(), second.now()]).toEqual(['token 1', 'token 2']);
});
