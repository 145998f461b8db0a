import type { VerificationItem } from '@/core/api/records/person';
import { useCountry } from '@/core/market';

/** What proves in each market that a profile belongs to a real person. */
const proofs = { KR: 'liveness_image', JP: 'identity_verification' };

/** Whether a profile earns the verified badge. */
export function useLivenessVerification({
  verification = [],
}: {
  verification?: readonly VerificationItem[];
}) {
  const { country } = useCountry();
  const isLivenessVerified = verification.some(
    ({ category, state }) => category === proofs[country] && state === 'confirm',
  );
  return { isLivenessVerified };
}
