import { useNavigation } from 'expo-router';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { mergeLists } from '@/core/profile/ownProfile';
import { useProfileMutation } from '@/core/profile/useProfileMutation';
import { sleep } from '@/core/sleep';

import { useDraft } from '../useDraft';
import { useEditToasts } from '../useEditToasts';
import { useSpacedName } from '../useSpacedName';
import { useEditNavigationFlow, type EditNavigationParams } from './useEditNavigationFlow';

/** The toast shows before the screen goes, and a second press in between does nothing. */
const PAUSE_MS = 300;

type TagProperty = 'datingStyle' | 'interests' | 'avoid' | 'lifestyles';

type TagList = {
  params: EditNavigationParams;
  title: string;
  stored: readonly string[];
};

const isSame = (one: readonly string[], other: readonly string[]) =>
  one.length === other.length && one.every((name, index) => name === other[index]);

/** What the user has chosen, in that order, and the button below: it saves and leads to the next editor, or back. */
export function useTagList({ params, title, stored }: TagList) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { updateProfile } = useProfileMutation();
  const isHeld = updateProfile.isPending || updateProfile.isError;
  const [selection, setSelection] = useDraft(stored, { isHeld });
  const { showSaved, showFailed } = useEditToasts();
  const spaced = useSpacedName();
  const { isFlowMode, hasNextStepInFlow, navigateToNextStepOrFinish } =
    useEditNavigationFlow(params);
  const [isSaving, setIsSaving] = useState(false);
  const isBusy = useRef(false);
  // The relationships beside the dating styles don't count.
  const room = params.key === 'datingStyle' ? Infinity : params.limit;

  const toggle = (name: string) =>
    setSelection((chosen) =>
      chosen.includes(name) ? chosen.filter((other) => other !== name) : [...chosen, name],
    );

  const goOn = async () => {
    if (!hasNextStepInFlow) {
      showSaved(spaced(isFlowMode ? t('프로필.t') : title));
      await sleep(PAUSE_MS);
    }
    // Whoever has left by themselves stays where they went.
    if (navigation.isFocused()) navigateToNextStepOrFinish();
  };

  /** Resolves once the user can save again, whether it went well or not. */
  const save = async (propertyKey: TagProperty) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsSaving(true);
    try {
      await updateProfile.mutateAsync((profile) => {
        const newest = profile?.property[propertyKey];
        const tags = mergeLists({ before: stored, after: selection, newest });
        return { property: { [propertyKey]: tags.slice(0, Math.max(room, selection.length)) } };
      });
      await goOn();
    } catch {
      showFailed(spaced(title));
    }
    await sleep(PAUSE_MS);
    isBusy.current = false;
    setIsSaving(false);
  };

  return {
    selection,
    toggle,
    label: hasNextStepInFlow ? t('다음.t') : t('완료.t'),
    // After a failure the server may hold either list, whatever the profile shows.
    isDisabled: hasNextStepInFlow
      ? selection.length === 0
      : isSame(selection, stored) && !updateProfile.isError,
    isSaving,
    save,
  };
}
