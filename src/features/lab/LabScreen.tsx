import { StyleSheet, View } from 'react-native';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { LabDevLogin } from './login/LabDevLogin';
import { LabLogoutButton } from './LabLogoutButton';
import { LabRestartAppButton } from './LabRestartAppButton';
import { LabScreenTemplate } from './LabScreenTemplate';
import { LabSessionIds } from './LabSessionIds';

const links = [
  { title: '프로필 상세 바로가기', path: ScreenName.ProfileShortcutLabScreen },
  { title: '커뮤니티 상세 바로가기', path: ScreenName.CommunityShortcutLabScreen },
  { title: '국가 변경 (VPN 없이)', path: ScreenName.CountryLabScreen },
  { title: '라우터 API 테스트', path: ScreenName.RouterTestLabScreen },
  { title: '에러 리포팅 테스트', path: ScreenName.ErrorReportingLabScreen },
];

export const LabScreen = () => (
  <LabScreenTemplate title="실험실" contentContainerStyle={styles.content}>
    <View style={[styles.tools, styles.closed]}>
      <LabSessionIds />
      <LabDevLogin />
      <LabLogoutButton />
      <LabRestartAppButton />
    </View>
    {links.map(({ title, path }) => (
      <Touchable
        key={path}
        label={title}
        style={[styles.link, styles.closed]}
        onPress={() => safeRouter.navigate(path)}
      >
        <Typography variant="bigBody2Sb">{title}</Typography>
        <Icon name="RightThinOutlined" size={16} />
      </Touchable>
    ))}
  </LabScreenTemplate>
);

const styles = StyleSheet.create({
  content: { gap: 0, padding: 0 },
  tools: { gap: 12, padding: 16 },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
  },
  closed: { borderBottomWidth: 1, borderBottomColor: MirvoColor.Gray300 },
});
