import { chooseListView } from './chooseListView';

const connected = {
  isLoadingError: false,
  isConnected: true,
  isConnectionError: false,
  isLoading: false,
  isInitialFetching: false,
};
const connecting = { ...connected, isConnected: false };
const lost = { ...connecting, isConnectionError: true };
const loading = { ...connected, isLoading: true, isInitialFetching: true };

test.each([
  ['connected', connected, 'chats', 'chats'],
  ['connecting', connecting, 'skeleton', 'chats'],
  ['not connected yet, or no longer', lost, 'skeleton', 'failure'],
  ['loading', loading, 'skeleton', 'chats'],
  ['out of reach', { ...lost, isLoadingError: true }, 'failure', 'failure'],
  ['failing to load', { ...connected, isLoadingError: true }, 'failure', 'chats'],
])('a chat that is %s', (_, facts, atFirst, later) => {
  expect(chooseListView(facts, false)).toBe(atFirst);
  expect(chooseListView(facts, true)).toBe(later);
});
