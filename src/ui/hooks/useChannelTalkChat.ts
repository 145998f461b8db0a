import { useAtom } from 'jotai';

import { getCommonI18nTexts } from '@/core/i18n/getCommonI18nTexts';
import { useCountry } from '@/core/market';
import { useMessageRepository } from '@/core/messages/useMessageRepository';
import { getFormattedAddress } from '@/core/profile/getFormattedAddress';
import {
  hasSigninUserSession as isSignedIn,
  sessionStore,
  useAccountSettingRepository,
  useMyProfile,
  useSession,
} from '@/core/session';
import {
  buildMessengerProfile,
  channelTalkAtoms,
  ChannelTalkWorkflowId,
  useChannelTalkBoot,
  useMessenger,
  useUser,
  useWorkflow,
} from '@/core/support';
import { useTagNotification } from '@/ui/overlays';

/** In Japan the support team answers faults in its messenger, without a prepared conversation. */
const workflowsWithoutJapan: readonly string[] = [
  ChannelTalkWorkflowId.EXCEPTION,
  ChannelTalkWorkflowId.ERROR,
];

/** What the support staff see of the user, from the data that the app has or fetches anew. */
function useChannelTalkUserData() {
  const { country } = useCountry();
  const { hasSigninUserSession: enabled } = useSession();
  const myProfile = useMyProfile();
  const notice = useMessageRepository({ enabled });
  const account = useAccountSettingRepository({ enabled });

  const build = (
    profile = myProfile.data,
    message = notice.message,
    accountSetting = account.setting,
  ) =>
    buildMessengerProfile({
      country,
      // The login asks right after signing in, before its screen has been drawn again.
      userState: sessionStore.get().userState,
      profile: profile?.data.profile,
      address: getFormattedAddress(profile?.data.profile.property.geolocation),
      notice: message?.description,
      phoneNumber: accountSetting?.phoneNumber,
    });

  const buildWithFetch = async () => {
    const [profile, message, accountSetting] = await Promise.all([
      myProfile.refetch(),
      notice.refetch(),
      account.refetch(),
    ]);
    return build(profile.data, message.data, accountSetting.data);
  };

  return { getUserData: () => build(), getUserDataWithFetch: buildWithFetch };
}

/** How screens open the chat with customer support. Only the boots can be waited for, and can fail. */
export function useChannelTalkChat() {
  const { userId } = useSession();
  const { bootIfNotBooted, rebootIfBooted } = useChannelTalkBoot();
  const messenger = useMessenger(userId);
  const workflow = useWorkflow(userId);
  const { updateUser, updateLazyUserData } = useUser();
  const { isJapan } = useCountry();
  const { open: openToast } = useTagNotification();
  const { getUserData, getUserDataWithFetch } = useChannelTalkUserData();
  const [isMessengerOpenedByUser, setIsMessengerOpenedByUser] = useAtom(
    channelTalkAtoms.isMessengerOpenedByUser,
  );

  const push = async (getProfile: typeof getUserData) => {
    try {
      await updateUser(await getProfile());
      if (isSignedIn(sessionStore.get())) await updateLazyUserData();
    } catch {
      // Support can talk to somebody it knows less about.
    }
  };

  const open = async (show: () => Promise<void>) => {
    setIsMessengerOpenedByUser(true);
    try {
      await show();
    } catch {
      openToast({ type: 'negative', message: getCommonI18nTexts().fallbackErrorText });
      return;
    }
    await push(getUserData);
  };
  const showMessenger = () => void open(messenger.show);

  return {
    isMessengerOpenedByUser,
    setIsMessengerOpenedByUser,
    showMessenger,
    showWorkflow: (workflowId: string) =>
      isJapan && workflowsWithoutJapan.includes(workflowId)
        ? showMessenger()
        : void open(() => workflow.show(workflowId)),
    bootIfNotBooted,
    rebootIfBooted,
    syncUserData: () => void push(getUserData),
    syncUserDataWithFetch: () => void push(getUserDataWithFetch),
  };
}
