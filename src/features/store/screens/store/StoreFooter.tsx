import { FreeBiscuitSection } from './FreeBiscuitSection';
import { StorePolicySection } from './StorePolicySection';

export type StoreFooterProps = { showEarningPointSection?: boolean; isMan?: boolean };

export const StoreFooter = ({ showEarningPointSection = false, isMan }: StoreFooterProps) => (
  <>
    {showEarningPointSection && <FreeBiscuitSection isMan={isMan} />}
    <StorePolicySection />
  </>
);
