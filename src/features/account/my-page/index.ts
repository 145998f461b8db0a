export { MyPageContainer } from './MyPageContainer';
export { MyPageMenuItem } from './MyPageMenuItem';
export { MyPagePointBadge } from './MyPagePointBadge';
export { MyPageProfile } from './MyPageProfile';
export { MyPageProfileEdit } from './MyPageProfileEdit';
export { MyPageSkeleton } from './MyPageSkeleton';
