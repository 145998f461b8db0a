import { useNavigation, useNavigationContainerRef, useRoute } from 'expo-router';
import { StackActions } from 'expo-router/react-navigation';
import type { NavigationAction } from 'expo-router/react-navigation';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { safeRouter } from '@/core/navigation/safeRouter';
import { deviceKeyboard } from '@/platform/keyboard';
import { useWhenInFront } from '@/ui/hooks/useWhenInFront';
import { useOwnSheet } from '@/ui/sheets/useOwnSheet';

type BackGuardOptions = { hasDraft: boolean; onGiveUp: () => void };

/** Asks before something written is lost: by going back, or by a link to a screen below. */
export function useBackGuard({ hasDraft, onGiveUp }: BackGuardOptions) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const container = useNavigationContainerRef();
  const route = useRoute();
  const whenInFront = useWhenInFront();
  // A post that is sent meanwhile takes the question with it.
  const { open } = useOwnSheet();

  const ask = (leave: () => void) => {
    deviceKeyboard.dismiss();
    open({
      title: t('게시글 작성을 그만하시겠어요?.t'),
      description: t('작성된 내용은 저장되지 않아요.t'),
      primaryButton: { label: t('이어서 작성하기.t'), onPress: () => true },
      secondaryButton: {
        label: t('그만하기.t'),
        onPress: () => {
          onGiveUp();
          leave();
          return true;
        },
      },
    });
  };

  /** Closes what lies above: in the community's own stack, and in the one that holds it. */
  const comeToFront = () => {
    const closeAbove = (stack: typeof navigation | undefined, name: string) =>
      stack?.dispatch({
        ...StackActions.popTo(name, undefined, { merge: true }),
        target: stack.getState()?.key,
      });
    closeAbove(navigation, route.name);
    closeAbove(navigation.getParent(), 'community');
  };

  const askBefore = useEffectEvent((action: NavigationAction) => {
    if (!navigation.isFocused()) comeToFront();
    // The same action, by which the navigator knows that this screen has been asked.
    whenInFront(() => ask(() => container.dispatch(action)));
  });

  useEffect(() => {
    if (!hasDraft) return undefined;
    return navigation.addListener('beforeRemove', (event) => {
      // A sign-out resets the stack and a sent post replaces the screen: neither waits.
      if (event.data.action.type !== 'POP_TO') return;
      event.preventDefault();
      askBefore(event.data.action);
    });
  }, [navigation, hasDraft]);

  return () => (hasDraft ? ask(safeRouter.back) : safeRouter.back());
}
