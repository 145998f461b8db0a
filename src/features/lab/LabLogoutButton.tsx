import { useSession } from '@/core/session';
import { showAlert } from '@/platform/alert';
import { OutlinedButton } from '@/ui/components/OutlinedButton';

export function LabLogoutButton() {
  const { hasSigninUserSession, revokeSession } = useSession();

  const signOut = async () => {
    try {
      await revokeSession();
    } catch (error) {
      showAlert('로그아웃 실패', String(error));
    }
  };

  const ask = () => {
    if (!hasSigninUserSession) return showAlert('이미 로그아웃 상태입니다.');
    return showAlert('로그아웃', '로그아웃할까요?', [
      { label: '취소', style: 'cancel' },
      { label: '로그아웃', style: 'destructive', onPress: () => void signOut() },
    ]);
  };

  return (
    <OutlinedButton size="large" onPress={ask}>
      로그아웃
    </OutlinedButton>
  );
}
