import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ApiError, DataSourceContext, QueryKey, type ApiClient } from '@/core/api';
import { TagNotificationContext } from '@/ui/overlays';
import { BottomSheetProvider } from '@/ui/sheets';
import { openSheetsInTests, phone } from '@/ui/sheets/__tests__/testSheets';

import { useBlockPerson } from './blockPerson';
import { useReportPerson } from './reportPerson';

jest.mock('@/core/crash');

openSheetsInTests();

type Safety = {
  report: ReturnType<typeof useReportPerson>;
  block: ReturnType<typeof useBlockPerson>;
};

function setUp(queryClient = new QueryClient()) {
  const postReport = jest.fn(async (_body: unknown) => ({ data: {} }));
  const postBlock = jest.fn(async (_body: unknown) => ({ data: {} }));
  const apiClient = { report: { postReport }, block: { postBlock } } as unknown as ApiClient;
  const openToast = jest.fn();
  const page: { safety?: Safety } = {};
  const Page = () => {
    Object.assign(page, { safety: { report: useReportPerson(), block: useBlockPerson() } });
    return null;
  };
  render(
    <QueryClientProvider client={queryClient}>
      <DataSourceContext value={{ apiClient }}>
        <TagNotificationContext value={{ open: openToast }}>
          <SafeAreaProvider initialMetrics={phone}>
            <BottomSheetProvider>
              <Page />
            </BottomSheetProvider>
          </SafeAreaProvider>
        </TagNotificationContext>
      </DataSourceContext>
    </QueryClientProvider>,
  );
  if (!page.safety) throw new Error('The page was not drawn');
  return { safety: page.safety, postReport, postBlock, openToast };
}

/** Opens a sheet and lets it come up. */
const show = (open: () => unknown) =>
  act(async () => {
    open();
    await jest.advanceTimersByTimeAsync(0);
  });
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = async (label: string) => {
  fireEvent.press(screen.getByLabelText(label));
  await pass(0);
};
const isShown = (text: string) => screen.queryByText(text) !== null;

const refused = (type: string) =>
  new ApiError(
    new AxiosError('refused', undefined, undefined, undefined, {
      status: 400,
      data: { content: { type } },
    } as AxiosResponse),
  );

const reportTarget = { targetUserId: 1, targetProfileId: 2, path: 'profile' };

test('a report carries the last reason given, free text included', async () => {
  const { safety, postReport } = setUp();
  await show(() => safety.report(reportTarget));
  expect(screen.getByLabelText('신고하기')).toBeDisabled();
  fireEvent.press(screen.getByText('성별 불일치'));
  fireEvent(screen.getByLabelText('기타'), 'focus');
  await press('신고하기');
  expect(postReport.mock.lastCall?.[0]).toEqual({
    ...reportTarget,
    type: 'user',
    reason: 'gender_miss_match',
    customReason: '',
  });

  await pass(350);
  await show(() => safety.report(reportTarget));
  fireEvent.changeText(screen.getByLabelText('기타'), '돈을 요구해요');
  await press('신고하기');
  expect(postReport.mock.lastCall?.[0]).toMatchObject({
    reason: 'custom',
    customReason: '돈을 요구해요',
  });
});

test.each<[string, Error | undefined, { type: string; message: string }, boolean]>([
  ['accepted', undefined, { type: 'positive', message: '신고가 접수되었어요' }, true],
  [
    'repeated',
    refused('duplicate_error'),
    { type: 'warn', message: '이미 신고가 접수되었어요' },
    false,
  ],
])('a report that is %s closes the sheet with its toast', async (_name, error, toast, succeeds) => {
  const { safety, postReport, openToast } = setUp();
  if (error) postReport.mockRejectedValueOnce(error);
  const answer = jest.fn();
  await show(() => safety.report(reportTarget).then(answer));
  fireEvent.press(screen.getByText('허위 프로필, 스팸'));
  await press('신고하기');
  await pass(350);
  expect(openToast.mock.calls).toEqual([[toast]]);
  expect(answer).toHaveBeenCalledWith(succeeds);
  expect(isShown('신고하시겠어요?')).toBe(false);
});

test('a report that is lost says so and keeps the reason for another try', async () => {
  const { safety, postReport, openToast } = setUp();
  postReport.mockRejectedValueOnce(new Error('offline'));
  await show(() => safety.report(reportTarget));
  fireEvent.changeText(screen.getByLabelText('기타'), '돈을 요구해요');
  await press('신고하기');
  await pass(350);
  expect(openToast).toHaveBeenCalledWith({
    type: 'negative',
    message: '일시적인 오류가 발생했어요',
  });
  expect(screen.getByLabelText('기타')).toHaveProp('value', '돈을 요구해요');
  await press('신고하기');
  expect(postReport).toHaveBeenCalledTimes(2);
});

test('a block that fails leaves the sheet open for another try, 300 ms later', async () => {
  const { safety, postBlock, openToast } = setUp();
  const answer = jest.fn();
  postBlock.mockRejectedValueOnce(new Error('offline'));
  await show(() => safety.block({ profileId: 2, path: 'others' }).then(answer));
  await press('차단하기');
  await press('차단하기');
  expect(postBlock).toHaveBeenCalledTimes(1);
  expect(openToast).toHaveBeenCalledWith({
    type: 'negative',
    message: '일시적인 오류가 발생했어요',
  });
  await pass(300);
  await press('차단하기');
  expect(postBlock).toHaveBeenLastCalledWith({ targetProfileId: 2, path: 'others' });
  await pass(350);
  expect(answer).toHaveBeenCalledWith(true);
});

test('a person who was blocked before counts as done, not as chosen', async () => {
  const { safety, postBlock, openToast } = setUp();
  const answer = jest.fn();
  postBlock.mockRejectedValueOnce(refused('already_done_error'));
  await show(() => safety.block({ profileId: 2, path: 'others' }).then(answer));
  await press('차단하기');
  await pass(350);
  expect(openToast).toHaveBeenCalledWith({ type: 'positive', message: '이미 차단된 사용자입니다' });
  expect(answer).toHaveBeenCalledWith(false);
});

test('whoever is blocked after the sheet was closed leaves also the list that lets people slide out', async () => {
  const cache = new QueryClient();
  const deck = (...ids: number[]) => ({
    orderItem: ids.map((profileId) => ({ type: 'recommendation_card', data: { profileId } })),
  });
  cache.setQueryData(QueryKey.MatchRecommendationData, deck(2, 3));
  const { safety, postBlock } = setUp(cache);
  let answerBlock = (_body: { data: object }): void => undefined;
  postBlock.mockReturnValueOnce(new Promise((resolve) => (answerBlock = resolve)));
  const answer = jest.fn();
  const slidesOutOf = 'MatchRecommendationData';
  await show(() => safety.block({ profileId: 2, path: 'others', slidesOutOf }).then(answer));
  await press('차단하기');
  await press('취소');
  await pass(350);
  expect(answer).toHaveBeenCalledWith(false);
  await act(async () => answerBlock({ data: {} }));
  expect(cache.getQueryData(QueryKey.MatchRecommendationData)).toEqual(deck(3));
});
