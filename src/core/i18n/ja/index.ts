import { account } from './account';
import { chat } from './chat';
import { chatParts } from './chatParts';
import { chatRoom } from './chatRoom';
import { common } from './common';
import { community } from './community';
import { communityPost } from './communityPost';
import { components } from './components';
import { explore } from './explore';
import { home } from './home';
import { hooks } from './hooks';
import { kit } from './kit';
import { services } from './services';
import { location } from './location';
import { login } from './login';
import { mbti } from './mbti';
import { myPage } from './myPage';
import { personalityQuestions } from './personalityQuestions';
import { personalityTests } from './personalityTests';
import { personCard } from './personCard';
import { photos } from './photos';
import { profileCard } from './profileCard';
import { profileEdit } from './profileEdit';
import { prompts } from './prompts';
import { rating } from './rating';
import { session } from './session';
import { settings } from './settings';
import { sheets } from './sheets';
import { shell } from './shell';
import { signUp } from './signUp';
import { signUpMbti } from './signUpMbti';
import { station } from './station';
import { stationScreens } from './stationScreens';
import { store } from './store';
import { storeScreens } from './storeScreens';
import { verification } from './verification';

/** The Japanese text of every Korean source text. A key stands in one area only. */
export const ja = {
  ...account,
  ...chat,
  ...chatParts,
  ...chatRoom,
  ...common,
  ...community,
  ...communityPost,
  ...components,
  ...explore,
  ...home,
  ...hooks,
  ...kit,
  ...services,
  ...location,
  ...login,
  ...mbti,
  ...myPage,
  ...personalityQuestions,
  ...personalityTests,
  ...personCard,
  ...photos,
  ...profileCard,
  ...profileEdit,
  ...prompts,
  ...rating,
  ...session,
  ...settings,
  ...sheets,
  ...shell,
  ...signUp,
  ...signUpMbti,
  ...station,
  ...stationScreens,
  ...store,
  ...storeScreens,
  ...verification,
};
