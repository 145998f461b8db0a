import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';

import { initI18n } from '@/core/i18n';
import type { ServiceChannel } from '@/platform/chat-service/types';

import { ChatChannel } from '../service/ChatChannel';
import { ChatList } from './ChatList';
import { ChatListContext, useChatListContext } from './chatListContext';
import type { ChatListState } from './chatListContext';

jest.mock('expo-router', () => ({ useFocusEffect: () => undefined }));

beforeAll(() => initI18n('ko'));

const channels = ['a', 'b'].map(
  (url) => new ChatChannel({ url, data: '', members: [] } as unknown as ServiceChannel, ''),
);

const connected: ChatListState = {
  channels: [],
  isLoading: false,
  isInitialFetching: false,
  isFetchingNextPage: false,
  isFetchNextPageError: false,
  isLoadingError: false,
  fetchNextChannelList: async () => undefined,
  chatConnectionState: 'connected',
  isConnected: true,
  isConnecting: false,
  isConnectionError: false,
  retry: async () => undefined,
  disconnectChat: () => undefined,
};
const connecting = { ...connected, isConnected: false, isConnecting: true };
const lost = { ...connected, isConnected: false, isConnectionError: true };

const list = (state: ChatListState, props?: ComponentProps<typeof ChatList>) => (
  <ChatListContext.Provider value={state}>
    <ChatList
      itemSlots={{ name: ({ url }) => <Text>{url}</Text> }}
      renderSkeleton={() => <Text>skeleton</Text>}
      renderEmpty={() => <Text>empty</Text>}
      renderError={() => <Text>error</Text>}
      {...props}
    />
  </ChatListContext.Provider>
);

const texts = () => screen.queryAllByText(/./).map((node) => String(node.props.children));

test('before any chat was shown, what is not ready shows the skeleton, and a failure is none', () => {
  const { rerender } = render(list(lost));
  expect(texts()).toEqual(['skeleton']);
  rerender(list(connecting));
  expect(texts()).toEqual(['skeleton']);
  rerender(list({ ...connected, isLoading: true, isInitialFetching: true }));
  expect(texts()).toEqual(['skeleton']);
  rerender(list({ ...connected, isLoadingError: true }));
  expect(texts()).toEqual(['error']);
  rerender(list(connected));
  expect(texts()).toEqual(['empty']);
});

test('chats once shown stay while the chat reconnects, and give way to an error', () => {
  const { rerender } = render(list({ ...connected, channels }));
  expect(texts()).toEqual(['a', 'b']);
  rerender(list({ ...connecting, channels }));
  expect(texts()).toEqual(['a', 'b']);
  rerender(list({ ...lost, channels }));
  expect(texts()).toEqual(['error']);
  rerender(list({ ...connected, isLoading: true }));
  expect(texts()).toEqual(['empty']);
});

test('the app can add rows, and hears which was pressed', () => {
  const onPressItem = jest.fn();
  const injectChannelListData = (shown: ChatChannel[]) => [...shown].reverse();
  render(list({ ...connected, channels }, { onPressItem, injectChannelListData }));
  expect(texts()).toEqual(['b', 'a']);
  fireEvent.press(screen.getByText('a'));
  expect(onPressItem).toHaveBeenCalledWith(channels[0]);
});

test('a list outside its provider says what is missing', () => {
  const Outside = () => {
    useChatListContext();
    return null;
  };
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<Outside />)).toThrow(
    'useChatListContext must be used within a ChatListProvider',
  );
});
