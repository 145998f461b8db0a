import { useRef, useState } from 'react';

import { safeRouter } from '@/core/navigation/safeRouter';
import { MirvoPager, type MirvoPagerHandle } from '@/ui/components/MirvoPager';
import { Stack } from '@/ui/components/Stack';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';

import { FirstOnboardingView } from './FirstOnboardingView';
import { SecondOnboardingView } from './SecondOnboardingView';

const pages = ['first', 'second'] as const;

/** Prepares users in Japan for showing who they are. */
export function IdentityVerificationOnBoardingScreen() {
  const pager = useRef<MirvoPagerHandle>(null);
  const [index, setIndex] = useState(0);
  const turnTo = (page: number) => pager.current?.scrollToIndex({ index: page });

  const goBack = () => {
    if (index > 0) turnTo(0);
    else safeRouter.back();
    return true;
  };
  useFocusedBackHandler(goBack);

  return (
    <Stack.View backButtonType={index > 0 ? 'back' : 'close'} onPressBack={goBack}>
      <MirvoPager
        ref={pager}
        data={pages}
        keyExtractor={(page) => page}
        renderItem={({ item }) =>
          item === 'first' ? (
            <FirstOnboardingView onPressNext={() => turnTo(1)} />
          ) : (
            <SecondOnboardingView />
          )
        }
        onChangeIndex={(page) => setIndex(page.index)}
      />
    </Stack.View>
  );
}
