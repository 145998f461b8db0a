import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';

import { getDataYear } from '../dataYear';
import { CardRow } from './CardRow';
import { MyPageSwiperBannerItem, type Suggestion } from './MyPageSwiperBannerItem';
import { selectSuggestions, type ProfileProgress, type SuggestionName } from './selectSuggestions';

type MyPageSwiperBannerProps = ProfileProgress & {
  gender?: string;
  onNavigateToSyncQna: () => void;
  onNavigateToProfileQna: () => void;
  onNavigateToIntroduction: () => void;
  onNavigateToIdentityVerification: () => void;
};

const emoji = (text: string) => (
  <Typography variant="body1B" letterSpacing={-0.25}>
    {text}
  </Typography>
);

/** Asked in Korea alone. */
const syncQuestions = {
  men: {
    icon: emoji('💋'),
    title: '스킨십은 얼마나 중요한가요?',
    description: 'A. 애정을 표현하고 교류하는데 중요하다\nB. 크게 중요하지 않다',
  },
  others: {
    icon: emoji('💕'),
    title: '어떤 데이트를 좋아하나요?',
    description:
      'A. 배달시켜서 편하게 영화 보는 집 데이트\nB. 재밌게 영화관,맛집,카페 가는 실외 데이트',
  },
};

/** Tells users what would make their profile more successful. */
export function MyPageSwiperBanner({
  gender,
  onNavigateToSyncQna,
  onNavigateToProfileQna,
  onNavigateToIntroduction,
  onNavigateToIdentityVerification,
  ...progress
}: MyPageSwiperBannerProps) {
  const { t } = useTranslation();
  const { country } = useCountry();
  const isMan = gender === 'M';
  const source = t('{{value}} 데이터 기준, 개인차 있음.t', { value: getDataYear() });

  const suggestions: Record<SuggestionName, Suggestion> = {
    sync: {
      ...(isMan ? syncQuestions.men : syncQuestions.others),
      onButtonClick: onNavigateToSyncQna,
    },
    identity: {
      icon: <Icon name="VerifiedCheckBadge" size={20} />,
      title: t('본인 인증.t'),
      description: t('본인 인증하면 68% 더 빨리 친구를 만나요.t'),
      subDescription: source,
      onButtonClick: onNavigateToIdentityVerification,
    },
    prompt: {
      icon: emoji('📄'),
      title: isMan
        ? t('나와 연애하면 은근히 좋은 점 한가지는?.t')
        : t('연애할 때 내가 절대 못 참는 상황은?.t'),
      description: isMan
        ? t('지금 프로필 문답 작성하고 나와 성향 딱 맞는 사람 만나보세요.t')
        : t('지금 프로필 문답 작성하고 연애 성향 딱 맞는 사람만 만나보세요.t'),
      onButtonClick: onNavigateToProfileQna,
    },
    introduction: {
      icon: emoji('✍️'),
      title: t('프로필 완성도를 높이는 방법.t'),
      description: isMan
        ? t('완성도가 높으면 20% 더 대화에 답이 잘 와요.t')
        : t('자기소개를 작성하면 더 많은 관심을 받아요.t'),
      subDescription: isMan ? source : undefined,
      onButtonClick: onNavigateToIntroduction,
    },
  };

  return (
    <CardRow
      items={selectSuggestions(country, progress).map((name) => suggestions[name])}
      keyOf={({ title }) => title}
      renderCard={(item, width) => <MyPageSwiperBannerItem item={item} itemWidth={width} />}
    />
  );
}
