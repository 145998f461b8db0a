import { emptyProfileDraft, type ProfileDraft } from '../state/signupAtoms';
import { buildPostProfileRequest } from './buildPostProfileRequest';

/** What reaches the server. */
const build = (state: Partial<ProfileDraft>, country: 'KR' | 'JP') =>
  JSON.parse(JSON.stringify(buildPostProfileRequest({ state, country }))) as unknown;

it('sends all that a Korean user has told', () => {
  const mbtiDetail = { score: { e: -1 }, type: { public: ['enfp', 100] as [string, number] } };
  const draft: ProfileDraft = {
    ...emptyProfileDraft,
    gender: 'F',
    preferredGenders: ['M', 'F'],
    birthday: { year: '1995', month: '3', day: '7' },
    nickname: '봄날',
    email: 'spring@example.com',
    geolocation: ['서울', '마포구'],
    locationCoords: { latitude: 37.55, longitude: 126.91 },
    job: '디자이너',
    height: 165,
    drinking: 'never',
    religion: 'none',
    mbti: 'enfp',
    mbtiDetail,
  };
  expect(build(draft, 'KR')).toEqual({
    nickname: '봄날',
    birthday: '1995-03-07',
    gender: 'F',
    type: 'default',
    isIntroduceActive: true,
    country: 'KR',
    location: { latitude: 37.55, longitude: 126.91 },
    property: {
      email: 'spring@example.com',
      mbti: 'enfp',
      geolocation: ['서울', '마포구'],
      job: '디자이너',
      height: 165,
      drinking: 'never',
      religion: 'none',
      mbtiDetail,
    },
    preference: { genders: ['M', 'F'] },
  });
});

it('fills what a Japanese user has left out, and sends nothing that is Korean', () => {
  expect(build({ gender: 'F', religion: 'none', birthday: undefined }, 'JP')).toEqual({
    nickname: '',
    birthday: '1995-01-01',
    gender: 'F',
    type: 'default',
    isIntroduceActive: true,
    country: 'JP',
    property: {
      email: '',
      mbti: '',
      geolocation: [],
      mbtiDetail: { score: {}, type: {} },
      isLocationVisible: true,
    },
    preference: { genders: ['M'] },
  });
});

it('places Koreans without a position in the middle of Seoul', () => {
  expect(build({}, 'KR')).toMatchObject({
    location: { latitude: 37.566535, longitude: 126.9779692 },
    preference: { genders: ['F'] },
  });
});
