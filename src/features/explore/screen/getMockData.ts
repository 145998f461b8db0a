import face1 from '@/assets/png/explore_mock_profile_1.png';
import face2 from '@/assets/png/explore_mock_profile_2.png';
import face3 from '@/assets/png/explore_mock_profile_3.png';
import { translate } from '@/core/i18n';

import type { ListedTag } from '../list/ExploreTagListItem';

type Example = Omit<ListedTag, 'tagId' | 'rank' | 'profileImages' | 'matches'>;

/** What the first visitors see of the ranking while it is explained to them. */
export function getMockData(): ListedTag[] {
  const examples: Example[] = [
    {
      name: translate('연애.t'),
      category: 'datingStyle',
      emoji: '💏',
      isPopular: true,
      newCount: 32,
      totalCount: 5300,
    },
    {
      name: translate('고양이.t'),
      category: 'interest',
      emoji: '🐱',
      isPopular: true,
      newCount: 19,
      totalCount: 7100,
    },
    {
      name: translate('맛집&카페 투어.t'),
      category: 'datingStyle',
      emoji: '🍽️',
      isPopular: true,
      newCount: 19,
      totalCount: 4300,
    },
    {
      name: translate('동네 친구.t'),
      category: 'datingStyle',
      emoji: '🏡',
      isPopular: true,
      newCount: 19,
      totalCount: 3200,
    },
    {
      name: translate('오이.t'),
      category: 'avoid',
      emoji: '🥒',
      isPopular: false,
      newCount: 12,
      totalCount: 642,
    },
    {
      name: translate('다정한 스킨십.t'),
      category: 'datingStyle',
      emoji: '💕',
      isPopular: true,
      newCount: 16,
      totalCount: 2312,
    },
    {
      name: translate('혼자 살아요.t'),
      category: 'lifestyle',
      emoji: '🏡',
      isPopular: true,
      newCount: 0,
      totalCount: 6300,
    },
    {
      name: translate('편안한 대화.t'),
      category: 'datingStyle',
      emoji: '☕️',
      isPopular: false,
      newCount: 3,
      totalCount: 429,
    },
    {
      name: translate('백패킹/트래킹.t'),
      category: 'interest',
      emoji: '⛰️',
      isPopular: false,
      newCount: 0,
      totalCount: 215,
    },
    {
      name: translate('잘 모르겠어요.t'),
      category: 'datingStyle',
      emoji: '🤔',
      isPopular: false,
      newCount: 0,
      totalCount: 2000,
    },
    {
      name: 'istp',
      category: 'mbti',
      emoji: '',
      isPopular: false,
      newCount: 0,
      totalCount: 2100,
    },
  ];
  return examples.map((example, place) => ({
    ...example,
    tagId: place,
    rank: place + 1,
    profileImages: [face1, face2, face3],
  }));
}
