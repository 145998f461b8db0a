import { useTranslation } from 'react-i18next';

import { failureWords, getErrorType } from '@/core/api';
import { useCountry } from '@/core/market';
import { useUpdateCommunityNicknameMutation } from '@/features/community/core';
import { Text } from '@/ui/components/Text';
import { useTagNotification } from '@/ui/overlays';
import { useBottomSheet } from '@/ui/sheets';

import { NicknameInput } from './NicknameInput';
import { isAllowedNickname } from './nicknameRules';

/** Lets the user take another name in the community. */
export function useCommunityMyPageNickname() {
  const { t } = useTranslation();
  const { country } = useCountry();
  const { open, update } = useBottomSheet();
  const { open: openToast } = useTagNotification();
  const { mutateAsync: updateNickname } = useUpdateCommunityNicknameMutation({
    meta: failureWords.byCaller,
  });

  /** True once the name is changed. */
  const change = async (nickname: string): Promise<boolean> => {
    if (!nickname) return false;
    if (!isAllowedNickname(nickname, country)) {
      const message = t('한글, 영문, 숫자만 닉네임에 사용할 수 있어요.t');
      openToast({ type: 'warn', message });
      return false;
    }
    try {
      await updateNickname({ nickname });
    } catch (error) {
      const isTaken = getErrorType(error) === 'duplicate_error';
      const message = isTaken
        ? t('이미 사용 중인 닉네임입니다.t')
        : t('잠시 후 다시 시도해주세요.t');
      openToast({ type: 'warn', message });
      return false;
    }
    openToast({ type: 'positive', message: t('닉네임 변경이 완료되었어요.t') });
    return true;
  };

  const handleOpenNicknameEdit = (currentNickname: string) => {
    const buttonFor = (typed: string) => ({
      label: t('변경하기.t'),
      disabled: typed.trim() === '',
      onPress: () => change(typed.trim()),
    });
    open({
      title: t('닉네임을 변경하시겠어요?.t'),
      description: t('이후 활동부터 변경된 닉네임으로 적용됩니다.t'),
      Body2Component: (
        <NicknameInput
          initialValue={currentNickname}
          onChange={(typed) => update({ primaryButton: buttonFor(typed) })}
        />
      ),
      primaryButton: buttonFor(currentNickname),
      FooterComponent: (
        <Text
          size={13}
          lineHeight={18}
          color="black-op-40"
          align="center"
          style={{ paddingHorizontal: 16, paddingBottom: 16 }}
        >
          {t('SNS ∙ 연락처, 욕설 ∙ 선정적 단어 기재는 이용정지 처리됩니다.t')}
        </Text>
      ),
    });
  };

  return { handleOpenNicknameEdit };
}
