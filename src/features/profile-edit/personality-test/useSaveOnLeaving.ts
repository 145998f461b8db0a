import { useNavigation } from 'expo-router';
import { usePreventRemove } from 'expo-router/react-navigation';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

/** Holds a screen with changes until they have been saved, or refused. Tells whether that is going on. */
export function useSaveOnLeaving(hasChanges: boolean, save: () => Promise<void>): boolean {
  const navigation = useNavigation();
  const [isSaving, setIsSaving] = useState(false);
  const hasSaved = useRef(false);

  const saveOnce = async () => {
    if (hasSaved.current) return;
    hasSaved.current = true;
    await save();
  };

  usePreventRemove(hasChanges, ({ data }) => {
    // A second press while the first one is held would close the screen below as well.
    if (isSaving) return;
    setIsSaving(true);
    void saveOnce().finally(() => navigation.dispatch(data.action));
  });

  // The browser's own back button asks nobody: the screen has gone by now.
  const saveBehind = useEffectEvent(() => {
    if (hasChanges) void saveOnce();
  });
  useEffect(() => () => saveBehind(), []);

  return isSaving;
}
