import { useParams } from '@/core/navigation/useParams';

import { MbtiResultMyPageScreen } from './MbtiResultMyPageScreen';
import { MbtiResultProfileScreen } from './MbtiResultProfileScreen';

type ProfileParams = { mbti: string; from: string; profileId: number };

export const MyPageMbtiScreen = () => <MbtiResultMyPageScreen />;

export function MyPageMbtiSubScreen() {
  const { mbti } = useParams<{ mbti: string }>();
  return mbti ? <MbtiResultMyPageScreen mbti={mbti} isSub /> : null;
}

export function ProfileMbtiScreen() {
  const { mbti, from, profileId } = useParams<ProfileParams>();
  return mbti && from ? (
    <MbtiResultProfileScreen mbti={mbti} profileId={profileId} from={from} isSub={false} />
  ) : null;
}

export function ProfileMbtiSubScreen() {
  const { mbti } = useParams<{ mbti: string }>();
  return mbti ? <MbtiResultProfileScreen mbti={mbti} isSub /> : null;
}
