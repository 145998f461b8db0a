import { createTestServer } from '../testServer';

it("takes no photo for somebody else's profile", async () => {
  const server = createTestServer();
  const user = await server.as('010-0000-1001');
  const other = await server.as('010-0000-2001');
  const answer = await user.post(`/user/v1/profile/${other.profileId}/image`);
  expect(answer).toMatchObject({ status: 403, type: 'forbidden_error' });
});
