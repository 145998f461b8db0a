export {
  changeGatewayState,
  gatewayQuery,
  useAuthGatewayQuery,
  useCreateTokenMutation,
  usePhoneVerificationMutation,
  useSignInMutation,
  useSignUpMutation,
} from './authQueries';
export { createPersistedAtom, resetAllPersistedAtoms, resetPersistedAtoms } from './persistedAtom';
export type { PersistedAtom } from './persistedAtom';
export {
  describePersonalityTests,
  getPersonalityFullTitle,
  selectProfileDetail,
} from './profileDetail';
export type { PersonalityTestEntry } from './profileDetail';
export { useMyProfile, useProfile, useUserProfile } from './profileQueries';
export type { MyProfile, UserProfile } from './profileQueries';
export * from './session';
export { useAccountSettingRepository } from './useAccountSettingRepository';
export { useInitData } from './useInitData';
export type { InitData } from './useInitData';
export { SessionContext, useSession } from './useSession';
export type { Session } from './useSession';
export { createVolatileAtom } from './volatileAtom';
export { sessionStore } from './sessionStore';
export { followStoredUser } from './followStoredUser';
export { restoreSession } from './restoreSession';
export { signOut } from './signOut';
export { startTokenRenewal } from './tokenRenewal';
export { useRefreshTokenAction } from './useRefreshTokenAction';
export { useTakeNewState } from './useTakeNewState';
