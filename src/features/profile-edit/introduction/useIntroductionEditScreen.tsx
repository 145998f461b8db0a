import { useTranslation } from 'react-i18next';

import { safeRouter } from '@/core/navigation/safeRouter';
import { useProfileMutation } from '@/core/profile/useProfileMutation';
import { useMyProfile } from '@/core/session';
import { TextButton } from '@/ui/components/TextButton';
import { useLeaveScreen } from '@/ui/hooks/useLeaveScreen';
import { useThrottledToast } from '@/ui/hooks/useThrottledToast';
import { useTagNotification } from '@/ui/overlays';
import { MirvoColor } from '@/ui/tokens/colors';
import { textStyles } from '@/ui/tokens/textStyles';

import { useDraft } from '../useDraft';
import { useEditToasts } from '../useEditToasts';
import { useSpacedName } from '../useSpacedName';
import { findRefusal, getProgressCaption, isLongEnough, TARGET_LENGTH } from './introductionRules';

export function useIntroductionEditScreen() {
  const { t } = useTranslation();
  const profile = useMyProfile().data?.data.profile;
  const stored = profile?.property.introduction ?? '';
  const { updateProfile } = useProfileMutation();
  const isHeld = updateProfile.isPending || updateProfile.isError;
  const [newIntroduction, setNewIntroduction] = useDraft(stored, { isHeld });
  const { open } = useTagNotification();
  const warn = useThrottledToast();
  const { showFailed } = useEditToasts();
  const spaced = useSpacedName();
  const leave = useLeaveScreen();

  const handleChangeText = (text: string) => {
    if (text.startsWith(' ')) return;
    const refusal = findRefusal(text);
    if (refusal) warn({ type: 'warn', message: t(refusal.key, { value: refusal.value }) });
    else setNewIntroduction(text);
  };

  const save = async () => {
    try {
      await updateProfile.mutateAsync({ property: { introduction: newIntroduction } });
    } catch {
      showFailed(spaced(t('자기소개.t')));
      return;
    }
    open({ type: 'positive', message: t('자기 소개가 수정되었어요.t') });
    leave();
  };

  const textLength = newIntroduction.length;
  const hasLength = isLongEnough(textLength);
  const caption = getProgressCaption(textLength);
  // After a failure the server may hold either text, whatever the profile shows.
  const isChanged = newIntroduction !== stored || updateProfile.isError;
  const doneColor = isChanged ? MirvoColor.MirvoPurple : MirvoColor.Gray400;

  return {
    newIntroduction,
    headerLeftButton: (
      <TextButton textStyle={textStyles.bigBody2Sb} onPress={() => safeRouter.back()}>
        {t('취소.t')}
      </TextButton>
    ),
    headerRightButton: (
      <TextButton
        disabled={!isChanged}
        textStyle={[textStyles.bigBody2Sb, { color: doneColor }]}
        onPress={save}
      >
        {t('완료.t')}
      </TextButton>
    ),
    handleChangeText,
    textLength,
    textProgress: Math.min(textLength / TARGET_LENGTH, 1),
    progressColor: hasLength ? MirvoColor.MirvoPurple : MirvoColor.BlackOp20,
    progressCaption: profile?.gender ? t(caption.key, { value: caption.value }) : '',
    markerColor: hasLength ? MirvoColor.White : MirvoColor.BlackOp40,
    isLoading: updateProfile.isPending,
  };
}
