import { useDataSource } from '@/core/api';

export function useDeleteAccountRepository() {
  const { deleteAccount } = useDataSource().apiClient;
  return {
    deleteAccountMutation: async (body: { context: string }) =>
      (await deleteAccount.postDeleteAccount(body)).data,
    cancelDeletionMutation: async () => (await deleteAccount.postCancelDeleteAccount()).data,
  };
}
