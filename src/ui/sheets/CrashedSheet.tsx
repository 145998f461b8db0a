import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { renewServerData } from '@/core/api';

import { MirvoBottomSheet, type MirvoBottomSheetHandle } from './MirvoBottomSheet';

type CrashedSheetProps = {
  ref?: Ref<MirvoBottomSheetHandle>;
  onRetry: () => void;
  onStateChange?: (isOpening: boolean) => void;
  onClose: () => void;
};

/** Stands in place of a sheet whose content has failed, and closes as that would have. */
export function CrashedSheet({ ref, onRetry, onStateChange, onClose }: CrashedSheetProps) {
  const { t } = useTranslation();
  return (
    <MirvoBottomSheet
      ref={ref}
      defaultIndex={0}
      title={t('일시적인 오류가 발생했어요.t')}
      primaryButton={{
        label: t('다시 시도.t'),
        onPress: async () => {
          await renewServerData();
          onRetry();
          return false;
        },
      }}
      secondaryButton={{ label: t('닫기.t'), onPress: () => true }}
      onStateChange={onStateChange}
      onClose={onClose}
    />
  );
}
