import { useCountry } from '@/core/market';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { readText } from '@/core/navigation/routeParams';
import { useScreenParams } from '@/core/navigation/useParams';

import type { ProfileDraft } from '../state/signupAtoms';
import { navigateToMbtiResultIfReady } from './navigateToMbtiResultIfReady';
import { ProfileGenderOnlyContainerJP } from './ProfileGenderOnlyContainerJP';
import { ProfileInsertContainer } from './ProfileInsertContainer';

const goOnInKorea = ({ mbtiDetail }: ProfileDraft) => {
  if (!navigateToMbtiResultIfReady(mbtiDetail))
    safeRouter.navigate(ScreenName.MbtiTestSelectScreen);
};

const goOnInJapan = () => safeRouter.navigate(ScreenName.ProfilePromptQnaSignUpScreen);

export function SignUpProfileEditScreen() {
  const { mode } = useScreenParams({ mode: readText });
  const { selectByCountry } = useCountry();
  if (mode === 'gender-only') return <ProfileGenderOnlyContainerJP />;
  return (
    <ProfileInsertContainer
      onProfileInsertCompleted={selectByCountry({ KR: goOnInKorea, JP: goOnInJapan })}
    />
  );
}
