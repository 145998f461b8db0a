import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import { Text } from 'react-native';

import { ApiError, queryClient } from '@/core/api';
import { initI18n } from '@/core/i18n';

import { joinQueries } from './queryState';
import { QueryView } from './QueryView';

const loadNames = jest.fn<Promise<string[]>, []>();
const loadCount = jest.fn<Promise<number>, []>();
const client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Infinity } } });

beforeAll(() => initI18n('ko'));
beforeEach(() => {
  client.clear();
  loadNames.mockReset().mockResolvedValue(['Mina']);
  loadCount.mockReset().mockResolvedValue(3);
});

function Names() {
  const names = useQuery({ queryKey: ['QuestionList'], queryFn: loadNames });
  return (
    <QueryView query={names} skeleton={<Text>skeleton</Text>} empty={<Text>nobody</Text>}>
      {(loaded) => <Text>{loaded.join()}</Text>}
    </QueryView>
  );
}

function NamesAndCount() {
  const names = useQuery({ queryKey: ['QuestionList'], queryFn: loadNames });
  const count = useQuery({ queryKey: ['QuestionCount'], queryFn: loadCount });
  return (
    <QueryView query={joinQueries(names, count)}>
      {([loaded, number]) => <Text>{`${loaded.join()} of ${number.toFixed()}`}</Text>}
    </QueryView>
  );
}

const show = (view: React.ReactElement) =>
  render(<QueryClientProvider client={client}>{view}</QueryClientProvider>);

test('a failed load can be tried again, and what is there outlives a failed reload', async () => {
  loadNames.mockRejectedValueOnce(new Error('offline'));
  show(<Names />);
  screen.getByText('skeleton');
  fireEvent.press(await screen.findByText('다시 시도'));
  await screen.findByText('Mina');

  loadNames.mockRejectedValueOnce(new Error('offline'));
  await client.refetchQueries({ queryKey: ['QuestionList'] });
  await waitFor(() => expect(client.getQueryState(['QuestionList'])?.status).toBe('error'));
  screen.getByText('Mina');
});

test('what the server no longer has doesn’t stay', async () => {
  show(<Names />);
  await screen.findByText('Mina');
  const response = { status: 404, data: { content: { type: 'not_found_error' } } };
  loadNames.mockRejectedValueOnce(
    new ApiError(new AxiosError('', '', undefined, {}, response as AxiosResponse)),
  );
  await client.refetchQueries({ queryKey: ['QuestionList'] });
  await screen.findByText('존재하지 않거나 삭제된 페이지예요');
});

test('a list without entries says so', async () => {
  loadNames.mockResolvedValue([]);
  show(<Names />);
  await screen.findByText('nobody');
});

test('of several queries only the failed one is asked again', async () => {
  loadCount.mockRejectedValueOnce(new Error('offline'));
  show(<NamesAndCount />);
  fireEvent.press(await screen.findByText('다시 시도'));
  await screen.findByText('Mina of 3');
  expect(loadNames).toHaveBeenCalledTimes(1);
});

test('what odd records add up to counts as not loaded', async () => {
  function Sum() {
    const sum = useQuery({
      queryKey: ['NearbyBadge'],
      queryFn: loadCount,
      select: (count) => count + Number(undefined),
    });
    return <QueryView query={sum}>{(total) => <Text>{total}</Text>}</QueryView>;
  }
  render(
    <QueryClientProvider client={queryClient}>
      <Sum />
    </QueryClientProvider>,
  );
  await screen.findByText('다시 시도');
  queryClient.clear();
});
