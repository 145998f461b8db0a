import { useSession } from '@/core/session';
import { useQuestionListQuery } from '@/features/personality-tests/catalog/useQuestionListQuery';
import type { ProfileCardParams } from '@/people/profile-card/profileCardParams';

import { useProfileCardDetail } from './detail/useProfileCardDetail';
import { ProfileCardQueryView } from './ProfileCardQueryView';
import { UserProfileCard } from './UserProfileCard';

/** The viewer's answers decide how many of the person's answers show: both load side by side. */
function useAnsweredQuestionCount(): number {
  const { gender } = useSession();
  const { data: questions = [] } = useQuestionListQuery({
    questionType: 'prompt',
    targetGender: gender ?? 'M',
    options: { enabled: gender !== undefined },
  });
  return questions.filter(({ userAnswer }) => userAnswer).length;
}

type UserProfileDetailProps = { profileId: number; params: ProfileCardParams };

/** Another user's card. */
export function UserProfileDetail({ profileId, params }: UserProfileDetailProps) {
  const profile = useProfileCardDetail(profileId);
  const answeredQuestionCount = useAnsweredQuestionCount();
  return (
    <ProfileCardQueryView profile={profile}>
      {(detail) => (
        <UserProfileCard
          detail={detail}
          params={params}
          answeredQuestionCount={answeredQuestionCount}
        />
      )}
    </ProfileCardQueryView>
  );
}
