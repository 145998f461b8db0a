export { useLiquidIdentityVerification } from './useLiquidIdentityVerification';
export { useLiquidIdentityVerificationCheck } from './useLiquidIdentityVerificationCheck';
export { useLiquidIdentityVerificationSync } from './useLiquidIdentityVerificationSync';
