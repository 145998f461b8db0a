import { planForegroundPush } from './planForegroundPush';
import type { PushPlan } from './planForegroundPush';

const received = ['StationReceiveLike', 'StationReceiveLikeMore'];
const display = JSON.stringify({
  internal_body: '반가워요',
  action: 'mirvo://station/received',
  internal_icon_path: 'icon',
});
const shown = { text: '반가워요', link: 'mirvo://station/received', iconPath: 'icon' };

test.each<
  [string, Record<string, string>, string, Omit<PushPlan, 'invalidate'> & { invalidate: string[] }]
>([
  [
    'a like while the station shows',
    { type: 'receive_like', display },
    '/main/station/received',
    {
      invalidate: [...received, 'getBadge'],
      refetch: [],
      banner: { type: 'receive_like', ...shown },
    },
  ],
  [
    'a like on another tab',
    { type: 'receive_like', display },
    '/main/home',
    { invalidate: ['getBadge'], refetch: [], banner: { type: 'receive_like', ...shown } },
  ],
  [
    'any kind of profile view',
    { type: 'profile_view_again', display },
    '/station/view',
    {
      invalidate: ['StationProfileView', 'StationProfileViewMore', 'getBadge'],
      refetch: [],
      banner: { type: 'profile_view_again', ...shown },
    },
  ],
  [
    'an approval',
    { type: 'signup_confirm', display },
    '/',
    {
      invalidate: ['getBadge'],
      refetch: ['AuthGateway'],
      banner: { type: 'signup_confirm', ...shown },
    },
  ],
  [
    'a rejection',
    { type: 'signup_reject', display },
    '/',
    {
      invalidate: ['NotificationMessage', 'getBadge'],
      refetch: [],
      banner: { type: 'signup_reject', ...shown },
    },
  ],
  [
    'a text with a missing value',
    { type: 'signup_confirm', display: '{"internal_body":"undefined님이 좋아해요"}' },
    '/',
    { invalidate: ['getBadge'], refetch: [] },
  ],
  [
    'a display without a text',
    { type: 'signup_confirm', display: '{"action":"mirvo://main"}' },
    '/',
    { invalidate: ['getBadge'], refetch: [] },
  ],
  [
    'a display that is no JSON',
    { type: 'receive_like', display: '{oops', a: 'text' },
    '/main/station',
    { invalidate: received, refetch: [] },
  ],
  [
    'a text and link of their own',
    { a: '안녕하세요', uri: 'mirvo://main', display },
    '/',
    {
      invalidate: ['getBadge'],
      refetch: [],
      banner: { type: '', text: '안녕하세요', link: 'mirvo://main', iconPath: 'icon' },
    },
  ],
  [
    'a link of its own without a text',
    { uri: 'mirvo://main' },
    '/',
    {
      invalidate: ['getBadge'],
      refetch: [],
      banner: { type: '', text: '', link: '', iconPath: '' },
    },
  ],
])('%s', (_, data, pathname, plan) => {
  expect(planForegroundPush(data, pathname)).toEqual(plan);
});
