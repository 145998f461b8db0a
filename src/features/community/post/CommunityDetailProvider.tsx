import { createContext, useContext, type PropsWithChildren } from 'react';

import { DevError } from '@/core/errors';

import { useCommunityDetail, type CommunityDetailTarget } from './useCommunityDetail';

const CommunityDetailContext = createContext<ReturnType<typeof useCommunityDetail> | undefined>(
  undefined,
);

export function useCommunityDetailContext() {
  const detail = useContext(CommunityDetailContext);
  if (!detail) {
    throw new DevError('useCommunityDetailContext must be used within CommunityDetailProvider');
  }
  return detail;
}

export const CommunityDetailProvider = ({
  children,
  ...target
}: PropsWithChildren<CommunityDetailTarget>) => (
  <CommunityDetailContext value={useCommunityDetail(target)}>{children}</CommunityDetailContext>
);
