import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import type { SyncResult, UserData } from '@/core/api/records/person';
import { useCountry, type Country } from '@/core/market';
import { SessionContext, type Gender, type Session } from '@/core/session';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { FullUserCard } from '../../src/people/cards/FullUserCard';
import { fullUserCardItemAdapter } from '../../src/people/cards/fullUserCardItemAdapter';
import { getFormatDistance } from '../../src/people/cards/getFormatDistance';
import { getFormattedSyncSummary } from '../../src/people/cards/getFormattedSyncSummary';
import { USER_PROFILE_IMAGE_ASPECT_RATIO } from '../../src/people/cards/personCardSizes';
import { UserCard } from '../../src/people/cards/UserCard';
import type { RemovableHandle } from '../../src/people/cards/UserCardRemovableWrapper';
import { UserListItem } from '../../src/people/cards/UserListItem';
import { UserListItemSkeleton } from '../../src/people/cards/UserListItemSkeleton';
import { drawPortrait } from '../../backend/portraits/drawPortrait';
import { Sheet, Specimen } from '../Specimen';

const texts = {
  KR: {
    nickname: '하늘',
    longNickname: '여름밤바다를좋아하는사람',
    job: '그래픽 디자이너',
    geolocation: ['서울특별시', '마포구'],
    message: '오늘 저녁에 같이 산책하실 분? 강아지도 있어요',
  },
  JP: {
    nickname: 'そら',
    longNickname: '夏の夜の海が好きなひと',
    job: 'グラフィックデザイナー',
    geolocation: ['東京都', '渋谷区'],
    message: '今夜いっしょに散歩しませんか？犬もいます',
  },
};

const good = (titlePair?: string): SyncResult => ({ rating: 'good', titlePair });

const secondsAgo = (seconds: number) =>
  new Date(Date.now() - seconds * 1000).toISOString().slice(0, 19);

const portraitOf = (seed: number, gender: Gender, country: Country) =>
  `data:image/svg+xml,${encodeURIComponent(drawPortrait({ seed, gender, country }))}`;

function usePerson() {
  const { country, selectByCountry } = useCountry();
  const { nickname, job, geolocation } = selectByCountry(texts);
  return (seed: number, lastActivityAt?: string, syncAnswers = {}): UserData => ({
    user: { id: seed, lastActivityAt },
    profile: {
      id: seed,
      userId: seed,
      nickname,
      age: 20 + seed,
      gender: 'F',
      country,
      attractiveScore: 0,
      distance: seed * 410,
      images: seed > 0 ? [{ path: portraitOf(seed, 'F', country) }] : [],
      verification: [
        {
          category: country === 'KR' ? 'liveness_image' : 'identity_verification',
          state: 'confirm',
        },
      ],
      property: { job, geolocation, mbti: 'enfp', isLocationVisible: true, syncAnswers },
    },
  });
}

function FullCards({ gender }: { gender: Gender }) {
  const { longNickname } = useCountry().selectByCountry(texts);
  const person = usePerson();
  const [pressed, setPressed] = useState('');
  const { width } = useWindowDimensions();
  const height = (width - 32) / USER_PROFILE_IMAGE_ASPECT_RATIO;
  const everything = { mbti: good('ENFP × INFJ'), touch: good(), alcohol: good(), money: good() };
  const connected = person(4, secondsAgo(5), everything);
  const people = [
    connected,
    person(5, secondsAgo(70_000)),
    { ...connected, profile: { ...connected.profile, nickname: longNickname } },
    person(0),
  ];
  return (
    // The cards ask nothing else of the session.
    <SessionContext.Provider value={{ gender } as Session}>
      <Specimen name={`FullUserCard, seen by ${gender} (pressed: ${pressed})`} style={styles.cards}>
        {people.map((userData, index) => (
          <FullUserCard
            key={index}
            cardItem={fullUserCardItemAdapter({ userData })}
            height={height}
            borderRadius={12}
            onPressCard={() => setPressed('card')}
            onPressPass={() => setPressed('pass')}
            onPressLike={() => setPressed('like')}
            onPressSpark={() => setPressed('spark')}
          />
        ))}
      </Specimen>
    </SessionContext.Provider>
  );
}

function Parts() {
  const person = usePerson();
  const [isExpanded, setIsExpanded] = useState(false);
  const { nickname, age, verification, property } = person(6).profile;
  const matches = { toki: good(), touch: good(), alcohol: good(), money: good() };
  return (
    <View style={styles.dark}>
      <UserCard.BasicInfoSection nickname={nickname} age={age} verification={verification} />
      <UserCard.SubInfoSection {...property} myGender="F" isShowJob textVariant="bigBody1B" />
      <UserCard.SyncQuestionTagSection
        size="medium"
        collapsible
        isExpandedSyncTag={isExpanded}
        syncAnswers={matches}
        onToggleSyncTag={() => setIsExpanded(!isExpanded)}
      />
      <UserCard.SyncQuestionTagSection size="small" mbti="enfp" />
      <View style={styles.row}>
        <UserCard.PassActionButton />
        <UserCard.AcceptActionButton />
      </View>
      <View style={styles.row}>
        <UserCard.SparkActionButton />
        <UserCard.SparkActionButton disabled />
      </View>
    </View>
  );
}

function Rows() {
  const person = usePerson();
  const { message, longNickname } = useCountry().selectByCountry(texts);
  const row = useRef<RemovableHandle>(null);
  const [pressed, setPressed] = useState('');
  const near = person(7, secondsAgo(5));
  const { nickname, age, job, distance } = { ...near.profile, ...near.profile.property };
  const facts = [
    { text: getFormatDistance(distance) },
    {
      text: getFormattedSyncSummary({ syncAnswers: { touch: good(), money: good() } }) ?? '',
      color: MirvoColor.MirvoPurple,
    },
  ];
  const details = {
    item: near,
    index: 0,
    subText: { contents: facts },
    showConnectingDot: true,
    onPressItem: () => setPressed('row'),
  };
  return (
    <Specimen name={`UserListItem (pressed: ${pressed})`} style={styles.wide}>
      <UserListItem
        {...details}
        itemRef={row}
        mainText={{ contents: [{ text: nickname }, { text: String(age), flexShrink: 0 }] }}
        message={{
          wrapperStyle: { paddingLeft: 24, paddingBottom: 8 },
          style: { borderRadius: 8, paddingVertical: 10, paddingHorizontal: 12 },
          content: <Typography variant="subButtonSb">{message}</Typography>,
        }}
      />
      <UserListItem
        {...details}
        mainText={{
          contents: [{ text: longNickname + (job ?? '') }, { text: '27', flexShrink: 0 }],
        }}
        isProfileUnlock={false}
        ctaButtonLabel="CTA"
        onPressCtaBtn={() => setPressed('button')}
      />
      <UserListItem index={0} item={person(0)} mainText={{ contents: [{ text: nickname }] }} />
      <UserListItemSkeleton containerStyle={styles.skeleton} />
      <View style={styles.row}>
        <MirvoButton
          size="small"
          onPress={() =>
            row.current?.triggerRemove({
              direction: 'left',
              onRemoveComplete: () => setPressed('removed'),
            })
          }
        >
          triggerRemove
        </MirvoButton>
        <MirvoButton size="small" type="outlined" onPress={() => row.current?.restore()}>
          restore
        </MirvoButton>
      </View>
    </Specimen>
  );
}

export default function People() {
  return (
    <Sheet>
      <Rows />
      <Specimen name="Parts of UserCard">
        <Parts />
      </Specimen>
      <Specimen name="UserCard.Skeleton">
        <ScrollView horizontal>
          <View style={styles.small}>
            <UserCard.Skeleton height={240} borderRadius={12} />
          </View>
        </ScrollView>
      </Specimen>
      <FullCards gender="M" />
      <FullCards gender="F" />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 16 },
  dark: { gap: 8, padding: 16, borderRadius: 12, backgroundColor: MirvoColor.Gray600 },
  row: { flexDirection: 'row', gap: 16 },
  wide: { marginHorizontal: -16 },
  skeleton: { paddingHorizontal: 16 },
  small: { width: 180 },
});
