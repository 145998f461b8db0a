import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import type { Gender } from '@/core/api/records/common';
import { useBottomSheet } from '@/ui/sheets/useBottomSheet';

import { ProfileStep } from '../kit/ProfileStep';
import type { ProfileStepContract } from '../stepContract';
import { useStepEntryEventLog } from '../useStepEntryEventLog';
import { genderLabels } from './genderOptions';

/** Neither gender stands first for everybody. */
const drawOrder = (): Gender[] => (Math.random() < 0.5 ? ['F', 'M'] : ['M', 'F']);

export function GenderStep({
  isActive = false,
  value,
  onChange,
  onNext,
}: ProfileStepContract<Gender | undefined, Gender>) {
  const { t } = useTranslation();
  const bottomSheet = useBottomSheet();
  const [order] = useState(drawOrder);
  const [tapped, setTapped] = useState<Gender>();
  useStepEntryEventLog('view_signup_gender_page', isActive);

  const askToConfirm = (gender: Gender) => {
    setTapped(gender);
    bottomSheet.open({
      title: gender === 'M' ? t('남성을 선택했어요.t') : t('여성을 선택했어요.t'),
      description: t('추후 변경이 불가하니 신중히 입력해주세요.t'),
      primaryButton: {
        label: t('네, 확인했어요.t'),
        onPress: () => {
          onChange(gender);
          onNext();
          return true;
        },
      },
      secondaryButton: { label: t('아니요, 다시 선택할게요.t'), onPress: () => true },
    });
  };

  return (
    <ProfileStep title={t('성별을 알려주세요.t')}>
      <ProfileStep.SelectList
        options={order.map((key) => ({ key, label: t(genderLabels[key]) }))}
        selectedKey={tapped ?? value}
        onSelect={askToConfirm}
      />
    </ProfileStep>
  );
}
