import { useUrl } from '@/core/config/useUrl';
import { useShareSheet } from '@/ui/hooks/useShareSheet';

type SharedMbti = {
  mbti?: string;
  subMbti?: string;
  purity?: number;
  mbtiDescriptionValue: string;
};

/** Invites others to take the test, with a link to the type's page outside the app. */
export function useShareMyMbti() {
  const { externalShareUrl } = useUrl();
  const openShareSheet = useShareSheet();

  return async ({ mbti, subMbti = '', purity, mbtiDescriptionValue }: SharedMbti) => {
    if (!mbti) return;
    const link = `${externalShareUrl}/mbti/${mbti}?subMbti=${subMbti}&purity=${purity ?? ''}&isSubMbti=false`;
    await openShareSheet({ message: `${mbtiDescriptionValue}\n\n${link}` });
  };
}
