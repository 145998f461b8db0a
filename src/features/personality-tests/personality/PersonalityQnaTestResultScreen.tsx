import { useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { ShareContent, ShareOptions } from 'react-native';

import { UserEventTarget, userEvent } from '@/core/analytics';
import { createQueryKey, isRegisteredKey } from '@/core/api';
import type { MyProfileBody } from '@/core/api/records/profile';
import type { WebviewBridge } from '@/core/bridge/WebviewBridge';
import { safeRouter } from '@/core/navigation/safeRouter';
import { readFlag, readText } from '@/core/navigation/routeParams';
import { useScreenParams } from '@/core/navigation/useParams';
import { useMyProfile } from '@/core/session';
import { useAddedPersonalityTest } from '@/features/personality-tests/catalog/useAddedPersonalityTest';
import { useShareSheet } from '@/ui/hooks/useShareSheet';
import { useWhenInFront } from '@/ui/hooks/useWhenInFront';
import { useTagNotification } from '@/ui/overlays';
import { CommonWebView } from '@/ui/web-view/CommonWebView';

import {
  createResultPageAddress,
  findResult,
  parseDestination,
  readDestination,
  type Destination,
} from './resultPage';
import { usePersonalityMutation } from './usePersonalityMutation';

const readers = {
  category: readText,
  syncType: readText,
  from: readText,
  isNewResult: readFlag,
  eventContext: readText,
  returnTo: readText,
};

/** Shows what came out of a test, and puts it on the user's profile when the page asks for it. */
export function PersonalityQnaTestResultScreen() {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const toasts = useTagNotification();
  const openShareSheet = useShareSheet();
  const { refetch: refetchMyProfile } = useMyProfile();
  const { query: addedTests } = useAddedPersonalityTest();
  const { createPersonality } = usePersonalityMutation();
  const { returnTo, ...params } = useScreenParams(readers);
  const { category = '', syncType = '', from = 'my-page' } = params;
  const whenInFront = useWhenInFront();
  const isAdding = useRef(false);

  const goTo = (target: Destination | undefined) => {
    if (!target) return;
    const { pathname, params: targetParams, invalidateQueryKey } = target;
    if (invalidateQueryKey && isRegisteredKey(invalidateQueryKey)) {
      void queryClient.invalidateQueries({ queryKey: invalidateQueryKey });
    }
    whenInFront(() => safeRouter.dismissTo({ pathname, params: targetParams }));
  };

  const addToProfile = async (pageTarget: unknown) => {
    const profile = queryClient.getQueryData<MyProfileBody>(createQueryKey('MyProfile'));
    const result = findResult(profile?.meta?.resource, { category, syncType });
    if (!result) {
      toasts.open({ type: 'warn', message: t('성향 테스트 정보를 찾을 수 없습니다.t') });
      return;
    }
    await createPersonality.mutateAsync(result.name);
    void addedTests.refetch();
    void refetchMyProfile();
    userEvent.log(
      'update_personality_test_profile',
      {
        personalitytest_title: category,
        personalitytest_result: `${category}_${syncType}`.toLowerCase(),
      },
      [UserEventTarget.AMPLITUDE],
    );
    if (returnTo) goTo(parseDestination(returnTo));
    else if (pageTarget) goTo(readDestination(pageTarget));
    else whenInFront(() => safeRouter.back());
  };

  const handleAdd = (pageTarget: unknown) => {
    if (isAdding.current) return;
    isAdding.current = true;
    addToProfile(pageTarget)
      // The page stays, and its button can be pressed again.
      .catch(() => undefined)
      .finally(() => (isAdding.current = false));
  };

  const handleShare = (data: unknown) => {
    const { content, options } = data as { content: ShareContent; options?: ShareOptions };
    void openShareSheet(content, options);
  };

  const listenToPage = (bridge: WebviewBridge) => {
    bridge.subscribe('addPersonality', '', handleAdd);
    bridge.subscribe('onShare', '', handleShare);
  };

  return (
    <CommonWebView
      source={{ uri: createResultPageAddress({ ...params, category, syncType, from }) }}
      nestedScrollEnabled
      onInitializeWebBridge={listenToPage}
    />
  );
}
