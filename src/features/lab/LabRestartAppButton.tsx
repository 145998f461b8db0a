import { reloadApp } from '@/core/updates/reloadApp';
import { showAlert } from '@/platform/alert';
import { OutlinedButton } from '@/ui/components/OutlinedButton';

const restart = async () => {
  try {
    await reloadApp();
  } catch (error) {
    showAlert('reloadApp failed', String(error));
  }
};

const ask = () =>
  showAlert('앱 재시작', '앱을 재시작할까요?', [
    { label: '취소', style: 'cancel' },
    { label: '재시작', style: 'destructive', onPress: () => void restart() },
  ]);

export const LabRestartAppButton = () => (
  <OutlinedButton size="large" onPress={ask}>
    앱 재시작
  </OutlinedButton>
);
