import type { Frame } from 'playwright-core';

import type { Account } from '../backend/accounts';
import { questions } from '../backend/world/questions';
import { rankedTags } from '../backend/world/tags';
import type { SourceText } from '../src/core/i18n/textKey';
import { ScreenName } from '../src/core/navigation/ScreenName';
import { until } from './support/expect';
import { compose } from './support/inputMethod';
import { journey } from './support/journey';
import { loginSteps } from './support/login';
import { openPage } from './support/openPage';
import { openAs } from './support/startApp';
import type { RunningApp } from './support/startApp';
import { textsOf } from './support/texts';
import { findAccount, mainTabs, personOf } from './support/user';

const text = textsOf('JP');

/** A screen by its address, with a text that shows that it has come. */
type Stop = [screenName: string, shows: string, params?: object];

const countShown = (frame: Frame, words: string) =>
  frame
    .getByText(words)
    .or(frame.getByLabel(words))
    .filter({ visible: true })
    .count()
    // The frame of a page that is being left.
    .catch(() => 0);

/** They may stand on a page that the app shows in a frame. */
const waitForWords = ({ page }: RunningApp, words: string) =>
  until(`"${words}" shows`, async () => {
    const counts = await Promise.all(page.frames().map((frame) => countShown(frame, words)));
    return counts.some((count) => count > 0);
  });

/** Hands the app what it is told to. */
const guidePage = `<!doctype html>
  <h1>案内</h1>
  <script>addEventListener('ask', ({ detail }) => ReactNativeWebView.postMessage(detail));</script>`;

/** Goes from screen to screen as a page in the web view may ask: the app need not load anew each time. */
async function visit(app: RunningApp, stops: readonly Stop[]) {
  const { page } = app;
  await openPage(app, guidePage);
  const guide = page.frames().find((frame) => frame.parentFrame() === page.mainFrame());
  for (const [index, [screenName, shows, params]] of stops.entries()) {
    const request = {
      action: 'NAVIGATION_NAVIGATE',
      request_id: index,
      data: { screenName, params },
    };
    await guide?.evaluate(
      (detail) => dispatchEvent(new CustomEvent('ask', { detail })),
      JSON.stringify(request),
    );
    await waitForWords(app, shows);
  }
}

/** The covers of all tests that Japan offers. */
const covers = () =>
  [...new Map(questions.JP.map((question) => [question.categoryType, question])).values()].flatMap(
    ({ questionType, categoryType, category }): Stop[] => {
      const shows = text('내 {{value}} 알아보기', category);
      if (questionType === 'sync')
        return [[ScreenName.SyncPromptQnaScreen, shows, { categoryType, hasIntro: 'true' }]];
      return questionType === 'personality_test' && categoryType !== 'mbti'
        ? [[ScreenName.PersonalityQnaTestScreen, shows, { categoryType }]]
        : [];
    },
  );

type Tour = {
  name: string;
  account: Partial<Account>;
  stops: (app: RunningApp, account: Account) => Stop[];
};

const tours: Tour[] = [
  {
    name: 'sign-up',
    account: { gender: 'M', userState: 'sign_up_progressing' },
    stops: () => [
      [ScreenName.AgreementSignUpScreen, text('이용약관에 동의해주세요')],
      [ScreenName.ProfileEditWebViewScreen, text('어떤 성별의 친구를 만나고 싶나요?')],
      [ScreenName.MbtiTestSelectScreen, text('성격 유형이 무엇인가요?')],
      [
        ScreenName.MbtiTestResultScreen,
        text('이어서 가입하기'),
        { mbti: 'enfp', subMbti: 'entp', purity: '80' },
      ],
      [ScreenName.ProfilePromptQnaSignUpScreen, text('질문 선택하기')],
      [ScreenName.SyncPromptQnaSignUpScreen, text('내 성향 문답하기')],
      [ScreenName.BlockingFriendSignUpScreen, text('지인 차단하기')],
      [ScreenName.UploadProfileImageScreen, text('프로필 사진을 올려주세요')],
    ],
  },
  {
    name: 'people and chats',
    account: { gender: 'M', userState: 'active' },
    stops: ({ backend }, account) => {
      const me = personOf({ backend }, account);
      const other = personOf({ backend }, findAccount({ market: 'JP', gender: 'F' }));
      const [tag] = rankedTags(backend.world, me);
      const chats = backend.world.connections.filter(({ userIds }) => userIds.includes(me.id));
      return [
        ...chats.map(({ channelUrl }): Stop => {
          const params = { chatRoomURI: channelUrl };
          return [ScreenName.ChatRoomScreen, text('더보기'), params];
        }),
        [ScreenName.StationReceivedFriendsScreen, text('받은 친구 신청')],
        [ScreenName.StationSentFriendsScreen, text('보낸 친구 신청')],
        [ScreenName.StationReceivedUpScreen, text('내게 관심있는 친구')],
        [ScreenName.StationSentUpScreen, text('내가 관심있는 친구')],
        [ScreenName.StationProfileViewScreen, text('나를 조회한 친구')],
        [
          ScreenName.TolvaneProfileCardScreen,
          text('성향 테스트'),
          { profile: { id: other.profileId }, from: 'recommendation' },
        ],
        [ScreenName.FavorSettingScreen, text('상대 성별')],
        [ScreenName.IrregularRecommendationScreen, '新しく登録した人', { theme: 'recently_join' }],
        [ScreenName.ExploreTagSearchScreen, text('인기 태그')],
        [ScreenName.ExploreTagDetailScreen, tag?.name ?? '', tag],
      ];
    },
  },
  {
    name: 'store and settings',
    account: { gender: 'M', userState: 'active', subscribed: true },
    stops: () => [
      [ScreenName.StoreScreen, text('비스킷 구매')],
      [ScreenName.StoreHistoryScreen, text('비스킷 이용 내역')],
      [ScreenName.ExpiringHistoryScreen, text('소멸 예정 비스킷')],
      [ScreenName.SubscriptionScreen, text('현재 구독')],
      [ScreenName.SettingScreen, text('알림 설정')],
      [ScreenName.IrregularPickSettingScreen, text('상위 매력 친구 추천')],
      [ScreenName.MarketingAgreementSettingScreen, text('마케팅 수신 동의')],
      [ScreenName.AccountSettingScreen, text('구매 내역 복구')],
      [ScreenName.DeleteAccountScreen, text('계정 비활성화하기')],
      [ScreenName.CustomerCenterScreen, text('피드백 남기기')],
      [ScreenName.BusinessScreen, '法人番号'],
      [ScreenName.BlockingFriendScreen, text('지인 차단')],
      [ScreenName.IdentityVerificationOnBoardingScreen, text('왜 필요한가요?')],
      [
        ScreenName.IdentityVerificationFailedScreen,
        text('인증에 실패했어요'),
        { type: 'image_comparison_failed' },
      ],
    ],
  },
  {
    name: 'tests',
    account: { gender: 'F', userState: 'active', isNewcomer: true },
    stops: () => [
      [ScreenName.PersonalityTestListScreen, text('성향 테스트')],
      [ScreenName.MyActivatedPersonalityScreen, text('내 성향')],
      [ScreenName.MyPageMbtiTestAgainScreen, 'Q1'],
      [ScreenName.ProfilePromptQnaScreen, text('프로필 문답')],
      ...covers(),
      [
        ScreenName.PersonalityQnaTestResultScreen,
        '余裕のあるリーダー',
        { category: 'love', syncType: 'LARO', isNewResult: 'true' },
      ],
    ],
  },
  {
    name: 'own profile',
    account: { gender: 'F', userState: 'active' },
    stops: () => [
      [ScreenName.MyPageMbtiScreen, text('테스트 다시하기')],
      [ScreenName.MyPageProfileEditScreen, text('성향 테스트 결과')],
      [ScreenName.EditProfileImageScreen, text('접근 허용')],
      [ScreenName.IntroductionEditScreen, text('자기소개')],
      [ScreenName.TagEditScreen, text('선호 관계')],
      [ScreenName.InterestEditScreen, text('좋아해요#관심사')],
      [ScreenName.ProfileEditNicknameScreen, text('새 닉네임')],
      [ScreenName.ProfileEditHeightScreen, text('키를 알려주세요')],
      [ScreenName.ProfileEditGeolocationScreen, text('활동 지역')],
      ['profile/edit/select-type/drinking', text('술은 얼마나 드시나요?')],
      ['profile/edit/select-type/smoking', text('흡연 하시나요?')],
      ['profile/edit/text-type/company', text('직장을 알려주세요')],
      ['profile/edit/text-type/job', text('직업을 알려주세요')],
      ['profile/edit/text-type/education', text('학교를 알려주세요')],
      [ScreenName.PersonalityTestEditScreen, text('프로필 공개')],
    ],
  },
];

// The page itself reports each Korean text as a fault: see `startApp`.
for (const { name, stops, ...tour } of tours) {
  journey(`no Korean on Japanese screens: ${name}`, async ({ startApp }) => {
    const account = findAccount({ ...tour.account, market: 'JP' });
    const app = await startApp({ account });
    await visit(app, stops(app, account));
  });
}

for (const gender of ['M', 'F'] as const) {
  journey(`no Korean on Japanese screens: main tabs (${gender})`, async ({ startApp }) => {
    const app = await startApp({
      account: findAccount({ market: 'JP', gender, userState: 'active' }),
    });
    // The rating tab opens with a sheet over all others.
    const tabs: SourceText[] = ['스테이션', '대화', '마이페이지', '홈', '평가'];
    for (const name of tabs) {
      const tab = mainTabs(app).getByRole('tab', { name: text(name) });
      await tab.click();
      await app.page.waitForLoadState('networkidle');
    }
  });
}

journey('no Korean on Japanese screens: held accounts', async ({ startApp }) => {
  const app = await startApp({ market: 'JP' });
  const landings: [Partial<Account>, string][] = [
    [{ userState: 'review', gender: 'M' }, text('가입 승인을 대기 중이에요')],
    [{ reviewState: 'not_set' }, text('계정 이용이 정지되었습니다')],
    [{ reviewState: 'liveness_image_rejected' }, '撮影をはじめる'],
  ];
  for (const [account, words] of landings) {
    await openAs(app, findAccount({ market: 'JP', ...account }));
    await waitForWords(app, words);
  }
});

journey('Japanese keyboards write numbers, and words longer in kana', async ({ startApp }) => {
  const guest = await startApp({ market: 'JP' });
  const { openLogin, number, requestCode, enterCode } = loginSteps(guest, 'JP');
  await openLogin();
  await number.click();
  await compose(guest, '０８０１２３４５６７８');
  await until('the number has its dashes', async () => {
    return (await number.inputValue()) === '080-1234-5678';
  });
  const account = findAccount({ market: 'JP', userState: 'active' });
  await requestCode(account.phone);
  await enterCode('9999');
  await guest.page.getByRole('alert').waitFor();
  await compose(guest, '１２３４');
  await mainTabs(guest).waitFor();

  const member = await startApp({ account });
  await member.page.goto(`${member.url}/profile/edit/text-type/job`);
  const job = member.page.getByRole('textbox');
  await job.fill('');
  await compose(member, 'かぶしきがいしゃのだいひょうとりしまりやく', '代表取締役');
  await until('the word stands', async () => (await job.inputValue()) === '代表取締役');
});
