import { useWindowDimensions, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { StatusView } from '@/ui/components/StatusView';
import { GrayFaceLesserPandaIcon } from '@/ui/icons';

const WINDOW_SHARE = 0.74;

export function FeedEmptyView() {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  return (
    <View style={{ height: height * WINDOW_SHARE }}>
      <StatusView>
        <StatusView.Icon icon={<GrayFaceLesserPandaIcon width={100} height={100} />} />
        <StatusView.Title text={t('아직 게시글이 없어요.t')} />
        <StatusView.Description text={t('첫 게시글의 주인공이 되어보세요.t')} />
      </StatusView>
    </View>
  );
}
