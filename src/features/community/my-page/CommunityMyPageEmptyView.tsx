import { StatusView } from '@/ui/components/StatusView';

export const CommunityMyPageEmptyView = ({ title }: { title: string }) => (
  <StatusView bottomOffset={1}>
    <StatusView.Description
      text={title}
      size={18}
      lineHeight={24}
      weight="medium"
      color="black-op-40"
    />
  </StatusView>
);
