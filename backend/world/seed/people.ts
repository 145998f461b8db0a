import { accounts, type Account } from '../../accounts';
import type { Gender, Market } from '../../../src/core/api/records/common';
import type { MbtiDetail, PersonalityTestTag } from '../../../src/core/api/records/person';
import { addPerson, type Person } from '../people';
import { toE164 } from '../phone';
import { createRandom, type Random } from '../random';
import type { Table } from '../table';
import { ageOn, day, hour, minute } from '../time';
import { dislikes, hobbies } from './hobbies';
import { closings, openings } from './introductions';
import { schools, works } from './lives';
import { accountNicknames, nicknames } from './names';
import { neighbourhoodTipOf } from './neighbourhoodTips';
import { places } from './places';
import { testCategories } from './questions';
import { mbtiTypes, profileResources } from './resource';

/** Address of a drawn portrait; `backend/routes/photos.ts` draws it on demand. */
const portraitPath = (userId: number, gender: Gender, market: Market, variant: number) =>
  `/photo/portrait/${market}-${gender}-${userId}-${variant}.svg`;

function birthdayFor(random: Random, now: number): string {
  const age = Math.round(20 + (random.next() + random.next()) * 10);
  const born = new Date(now - (age * 365.25 + random.between(0, 364)) * day);
  return born.toISOString().slice(0, 10);
}

const axes = ['ei', 'ns', 'ft', 'pj'] as const;

/** A finished test that ended in the given type. */
function testedMbti(mbti: string, random: Random): MbtiDetail {
  const score: Record<string, number> = {};
  const letters = axes.map((axis) => {
    const winner = [...axis].find((letter) => mbti.includes(letter)) ?? 'e';
    const loser = axis.replace(winner, '');
    score[winner] = random.pick([13, 18, 20, 25]);
    score[loser] = 25 - score[winner];
    const isClear = score[winner] - score[loser] > 13;
    return { winner, loser, isClear };
  });
  const clear = letters.filter(({ isClear }) => isClear).length;
  const percent = Math.ceil(50 + clear * 12.5);
  const cased = letters
    .map(({ winner, isClear }) => (isClear ? winner.toUpperCase() : winner))
    .join('');
  const sub = letters.map(({ winner, loser, isClear }) => (isClear ? winner : loser)).join('');
  return {
    score,
    type: {
      public: [mbti, percent],
      private: [cased, percent],
      sub: clear === 4 ? null : [sub, 100 - percent],
    },
  };
}

function testTags(market: Market, gender: Gender, random: Random): PersonalityTestTag[] {
  const others = ['mbti_', 'money_', 'leaf_', gender === 'F' ? 'hormone_m' : 'hormone_f'];
  const details = Object.values(profileResources[market].personalityTestDetail ?? {}).filter(
    ({ name }) => !others.some((other) => name.startsWith(other)),
  );
  const offered = testCategories.filter(({ markets }) => markets.includes(market));
  const isOffered = ({ name }: { name: string }) =>
    offered.some(({ type }) => name.startsWith(`${type}_`));
  const tests = new Set<number>();
  return random.some(details, random.between(0, 4)).flatMap((detail) => {
    if (!isOffered(detail) || tests.has(detail.personalityTestId)) return [];
    tests.add(detail.personalityTestId);
    return {
      personalityTestId: detail.personalityTestId,
      personalityTestDetailId: detail.id,
      personalityTestResultId: detail.id,
    };
  });
}

/** Fills an empty account with a life of its own. */
function liveAs(
  person: Person,
  nickname: string,
  random: Random,
  now: number,
  isAccount = false,
): void {
  const { market, gender } = person;
  const resource = profileResources[market];
  const [region, city, latitude, longitude] = random.pick(
    random.chance(isAccount ? 1 : 0.4) ? places[market].slice(0, 1) : places[market],
  );
  const work = random.pick(works[market]);
  const likes = random.some(hobbies[market], random.between(3, 6));
  const [favourite] = likes;
  const wanted = resource.datingStyle;
  const birthday = birthdayFor(random, now);
  const age = ageOn(birthday, now);
  const lines = [
    random.pick(openings[market]),
    work.line,
    favourite?.line ?? '',
    random.pick(closings[market]),
  ];

  person.hasProfile = true;
  person.nickname = nickname;
  person.birthday = birthday;
  person.images = Array.from({ length: random.between(2, 5) }, (_, variant) =>
    portraitPath(person.id, gender, market, variant),
  );
  person.location = {
    latitude: latitude + (random.next() - 0.5) * 0.03,
    longitude: longitude + (random.next() - 0.5) * 0.03,
  };
  person.preference = {
    genders: [gender === 'F' ? 'M' : 'F'],
    minAge: Math.max(20, age - 8),
    maxAge: Math.min(50, age + 8),
  };
  person.property = {
    email: `user${person.id}@example.com`,
    job: work.job,
    company: work.company,
    education: random.pick(schools[market]),
    height: gender === 'F' ? random.between(154, 172) : random.between(167, 187),
    drinking: random.pick(['never', 'sometimes', 'sometimes', 'often'] as const),
    smoking: random.pick(['never', 'never', 'never', 'sometimes', 'electronic'] as const),
    introduction: lines.filter((line) => line !== '' && random.chance(0.85)).join('\n'),
    mbti: random.pick(mbtiTypes),
    geolocation: [region, city],
    isLocationVisible: random.chance(0.8),
    datingStyle: [
      random.pick(wanted?.desiredRelationship ?? ['']),
      ...random.some(wanted?.dateStyle ?? [], random.between(1, 3)),
    ],
    interests: likes.map(({ keyword }) => keyword),
    avoid: random.some(dislikes[market], random.between(1, 4)),
    lifestyles: random.some(resource.lifestyle ?? [], random.between(1, 5)),
    personalityTestTags: testTags(market, gender, random),
    promptAnswers: [],
  };
  person.testResults = person.property.personalityTestTags ?? [];
  // Chance of its own: what the others draw stays the same.
  person.property.mbtiDetail = testedMbti(person.property.mbti ?? '', createRandom(person.id));
  if (market === 'KR' && !isAccount) person.property.nearbyMessage = neighbourhoodTipOf(person.id);
  if (market === 'KR')
    person.property.religion = random.pick([
      'no_religion',
      'no_religion',
      'christian',
      'buddhist',
      'catholic',
    ]);
  person.verification = random.chance(0.6)
    ? [{ category: market === 'KR' ? 'liveness_image' : 'identity_verification', state: 'confirm' }]
    : [];
  person.identityVerification =
    market === 'KR' || person.verification.length > 0 ? 'verified' : 'not_verified';
  person.attractiveScore = Math.round((0.3 + random.next() * 0.65) * 100) / 100;
  person.createdAt = now - random.between(2, 400) * day;
  person.lastActivityAt =
    now - (random.chance(0.3) ? random.between(0, 9) * minute : random.between(1, 90) * hour);
  person.hasCommunityProfile = market === 'KR';
}

function addAccount(
  people: Table<Person>,
  account: Account,
  nickname: string,
  random: Random,
  now: number,
): void {
  const { market, gender, userState } = account;
  const person = addPerson(people, toE164(account.phone, market), market, now);
  person.gender = gender;
  if (userState !== 'sign_up_progressing') {
    liveAs(person, nickname, random, now, true);
    person.lastActivityAt = now;
    person.preference = { ...person.preference, minAge: 20, maxAge: 45 };
    person.property.mbtiDetail = testedMbti(person.property.mbti ?? '', random);
    person.verification = [
      { category: market === 'KR' ? 'liveness_image' : 'identity_verification', state: 'confirm' },
    ];
    person.identityVerification = 'verified';
  }
  person.userState = userState;
  person.reviewState = account.reviewState;
  if (account.isNewcomer) {
    person.hasCommunityProfile = false;
    delete person.property.introduction;
    if (market === 'JP') person.identityVerification = 'not_verified';
  }
  if (userState === 'suspended' || account.isNewcomer) person.verification = [];
  if (userState === 'delete_pending') person.deletionAt = now + 7 * day;
}

/** Adds the accounts that are ready to sign in, then everybody whom they can meet. */
export function addPeople(people: Table<Person>, random: Random, now: number): void {
  const names = { KR: { F: 0, M: 0 }, JP: { F: 0, M: 0 } };
  for (const account of accounts) {
    const { market, gender } = account;
    addAccount(
      people,
      account,
      accountNicknames[market][gender][names[market][gender]++] ?? '',
      random,
      now,
    );
  }
  for (const market of ['KR', 'JP'] as const) {
    for (const gender of ['F', 'M'] as const) {
      nicknames[market][gender].forEach((nickname, index) => {
        const phone = toE164(
          `${market === 'KR' ? '010' : '080'}-0001-${gender === 'M' ? 1 : 2}${String(index).padStart(3, '0')}`,
          market,
        );
        const person = addPerson(people, phone, market, now);
        person.gender = gender;
        person.userState = 'active';
        liveAs(person, nickname, random, now);
      });
    }
  }
}
