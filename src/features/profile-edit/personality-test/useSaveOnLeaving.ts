import { useNavigation } from 'expo-router';
import { usePreventRemove } from 'expo-router/react-navigation';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

/**
 * Holds a screen with changes until they have been saved. After a refusal the screen stays with them for
 * another try; whoever leaves a second time is let go. Tells whether a saving is going on.
 */
export function useSaveOnLeaving(hasChanges: boolean, save: () => Promise<boolean>): boolean {
  const navigation = useNavigation();
  const [isSaving, setIsSaving] = useState(false);
  const isDone = useRef(false);
  const wasRefused = useRef(false);

  const saveAndGo = async (go: () => void) => {
    setIsSaving(true);
    isDone.current = (await save()) || wasRefused.current;
    wasRefused.current = true;
    if (isDone.current) go();
    else setIsSaving(false);
  };

  usePreventRemove(hasChanges, ({ data }) => {
    // A second press while the first one is held would close the screen below as well.
    if (!isSaving) void saveAndGo(() => navigation.dispatch(data.action));
  });

  // The browser's own back button asks nobody: the screen has gone by now.
  const saveBehind = useEffectEvent(() => {
    if (hasChanges && !isSaving && !isDone.current) void save();
  });
  useEffect(() => () => saveBehind(), []);

  return isSaving;
}
