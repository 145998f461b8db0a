import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';

import { getCommonI18nTexts } from '@/core/i18n/getCommonI18nTexts';
import { LoadingIndicator } from '@/ui/components/LoadingIndicator';
import { StatusView } from '@/ui/components/StatusView';
import { Illustration } from '@/ui/illustrations';

type StatusViewProps = ComponentProps<typeof StatusView>;

export const GalleryLoadingView = (props: StatusViewProps) => (
  <StatusView {...props}>
    <LoadingIndicator />
  </StatusView>
);

export const GalleryErrorView = (props: StatusViewProps) => (
  <StatusView {...props}>
    <StatusView.Icon icon={<Illustration type="GraySurprisedFaceLesserPanda" width={100} />} />
    <StatusView.Description text={getCommonI18nTexts().fallbackErrorText} />
  </StatusView>
);

export function GalleryEmptyView(props: StatusViewProps) {
  const { t } = useTranslation();
  return (
    <StatusView {...props}>
      <StatusView.Description text={t('아직 등록된 사진이 없어요.t')} />
    </StatusView>
  );
}
