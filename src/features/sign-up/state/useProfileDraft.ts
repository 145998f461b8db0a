import { emptyProfileDraft, profileDraftAtom, type ProfileDraft } from './signupAtoms';
import { usePersistedAtom } from './usePersistedAtom';

/** The draft as its readers want it: a draft stored by an older version of the app may lack fields. */
export function useProfileDraft() {
  const { value, setValue, isHydrated } = usePersistedAtom(profileDraftAtom);
  return {
    draft: { ...emptyProfileDraft, ...value },
    isHydrated,
    /** Merges into the latest draft, so that two changes in one handler both last. */
    changeDraft: (fields: Partial<ProfileDraft>) =>
      setValue((latest) => ({ ...latest, ...fields })),
  };
}
