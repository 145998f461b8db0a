/*
 * Builds the calls that get a user in: tokens, phone verification, sign-in, sign-up, the gateway
 * and identity verification. The client passed in does the sending; what is added here is the
 * path, the type of the answer, the least it must hold and what a lost answer means.
 */
import { gatewayCore, signInCore, signUpCore, tokenCore } from '../answerCores';
import type { HttpCalls } from '../HttpCalls';
import { repeatable } from '../lostAnswer';
import type {
  GatewayRecord,
  IdentityVerificationRecord,
  IdentityVerificationRequest,
  OneTimeToken,
  PhoneVerification,
  PhoneVerificationRequest,
  SignInRecord,
  SignInRequest,
  SignUpRecord,
  SignUpRequest,
  TokenRecord,
  TokenRequest,
} from '../records/auth';
import type { ApiBody } from '../records/common';

export const getAuthData = (client: HttpCalls) => ({
  // A bare 'repeat' sends nothing again by itself: `createWrites` hands the error to the caller,
  // and the caller's next try goes out without a look-up.
  postToken: (request: TokenRequest) =>
    client.post<ApiBody<TokenRecord>>('/api/mirvo/auth/v1/token', request, {
      core: tokenCore,
      lostAnswer: 'repeat',
    }),
  postPhoneVerification: (request: PhoneVerificationRequest) =>
    client.post<ApiBody<PhoneVerification>>('/api/mirvo/auth/v1/phone-verification', request, {
      lostAnswer: 'repeat',
    }),
  // Fails when a token or `userState` is missing or empty; a `userId` that is no number merely
  // reads as undefined.
  postSignIn: (request: SignInRequest) =>
    client.post<ApiBody<SignInRecord>>('/api/mirvo/auth/v1/sign-in', request, {
      core: signInCore,
      lostAnswer: 'repeat',
    }),
  // Unlike a sign-in, this answer may come without `userState`.
  postSignUp: (request: SignUpRequest) =>
    client.post<ApiBody<SignUpRecord>>('/api/mirvo/auth/v1/sign-up', request, {
      core: signUpCore,
      lostAnswer: 'repeat',
    }),
  postGateway: () =>
    client.post<ApiBody<GatewayRecord>>('/api/mirvo/auth/v1/gateway', undefined, {
      core: gatewayCore,
      lostAnswer: 'repeat',
    }),
  getIdentityVerification: () =>
    client.get<ApiBody<IdentityVerificationRecord>>('/api/mirvo/auth/v1/identity-verification'),
  postIdentityVerification: (request: IdentityVerificationRequest) =>
    client.post<ApiBody<object>>('/api/mirvo/auth/v1/identity-verification', request, repeatable),
  getOneTimeToken: () => client.get<ApiBody<OneTimeToken>>('/api/mirvo/auth/v1/one-time-token'),
});
