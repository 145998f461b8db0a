import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { userEvent, UserEventTarget } from '@/core/analytics';
import type { SupportVersion } from '@/core/api/records/configuration';
import { useConfig } from '@/core/config/useConfig';
import { useCountry } from '@/core/market';
import { sleep } from '@/core/sleep';
import { openStorePage } from '@/platform/store-page';
import { Illustration } from '@/ui/illustrations';
import { useAppBottomSheet } from '@/ui/sheets';

import { isSupportedAppVersion } from './appVersion';

const sheetDelayMs = 500;

async function fetchSupportVersion(webApiUrl: string, lang: string) {
  const answer = await fetch(`${webApiUrl}/api/mirvo/support-version?lang=${lang}`);
  if (!answer.ok) throw new Error(`Minimum supported version answered ${answer.status}`);
  return (await answer.json()) as Partial<SupportVersion>;
}

const logToAmplitude = (name: string) => userEvent.log(name, {}, [UserEventTarget.AMPLITUDE]);

async function openStore(): Promise<boolean> {
  if (await openStorePage()) logToAmplitude('click_force_update_button');
  // The sheet stays: whoever comes back without the update finds it again.
  return false;
}

const ForceUpdateHeader = () => (
  <Illustration
    type="ForceUpdateAnimals"
    style={{ width: '100%', height: 140, marginBottom: 16 }}
  />
);

/** Holds an app that is too old for the servers behind a sheet that leads to the store. */
export function useForceUpdate() {
  const { appVersion, webApiUrl } = useConfig();
  const { lang } = useCountry();
  const { open } = useAppBottomSheet();
  const { data: support } = useQuery({
    queryKey: ['minimum-supported-version'],
    queryFn: () => fetchSupportVersion(webApiUrl, lang),
  });

  const openForceUpdate = useEffectEvent(async (answer: Partial<SupportVersion>) => {
    logToAmplitude('view_force_update_bottomsheet');
    await sleep(sheetDelayMs);
    open({
      title: answer.title,
      description: answer.description,
      isForceUpdate: true,
      preventClosingUnlessClickButton: true,
      HeaderComponent: <ForceUpdateHeader />,
      primaryButton: { label: answer.primaryButtonLabel ?? '', onPress: openStore },
    });
  });

  useEffect(() => {
    if (!support || isSupportedAppVersion(support.version ?? 'unknown', appVersion)) return;
    void openForceUpdate(support);
  }, [support, appVersion]);
}
