import { randomInt, randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import * as v from 'valibot';
import type {
  GatewayRecord,
  IdentityVerificationRecord,
  OneTimeToken,
  PhoneVerification,
  SignInRecord,
  SignUpRecord,
  TokenRecord,
} from '../../src/core/api/records/auth';
import { refusedNumbers } from '../accounts';
import { chatAccessTokenOf } from '../chat/accessTokens';
import { Refusal, notFound, tooManyAttempts } from '../refusal';
import { readBody, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import { addPerson, type Person } from '../world/people';
import { accountOfTestNumber, marketOfPhone } from '../world/phone';
import { day, minute, second, serverTime } from '../world/time';
import { personByPhone } from '../world/world';

interface Verification {
  phone: string;
  code: string;
  wrongAttempts: number;
  expiresAt: number;
}

const requestsPerDay = 30;
const attemptsPerCode = 5;
const codeLife = 10 * minute;

const phone = v.pipe(
  v.string(),
  v.regex(/^\+8[12]\d{8,11}$/, 'not a phone number of KR or JP in E.164 form'),
);
const text = v.pipe(v.string(), v.nonEmpty());

const verifiedPhone = v.object({
  phoneVerificationId: text,
  phoneVerificationCode: v.string(),
  loginAccountIdentification: phone,
});

const stateOf = (person: Person): Pick<TokenRecord, 'userState' | 'userStateMeta'> => ({
  userState: person.userState,
  userStateMeta: person.deletionAt === undefined ? null : serverTime(person.deletionAt),
});

export function authRoutes({
  world,
  sessions,
  controls,
  smsCode,
  developerCode,
  reviewSeconds,
  log,
}: Services) {
  const routes = new Hono<SignedIn>();
  const verifications = new Map<string, Verification>();
  const requestTimes = new Map<string, number[]>();

  /** The verification behind a code, which stays usable until it has led to a session. */
  function checkCode({
    phoneVerificationId,
    phoneVerificationCode,
    loginAccountIdentification,
  }: v.InferOutput<typeof verifiedPhone>) {
    const verification = verifications.get(phoneVerificationId);
    if (
      verification === undefined ||
      verification.phone !== loginAccountIdentification ||
      verification.expiresAt <= world.now()
    ) {
      throw new Refusal(400, 'phone_verification_error');
    }
    if (verification.wrongAttempts >= attemptsPerCode) throw tooManyAttempts();
    if (verification.code !== phoneVerificationCode) {
      verification.wrongAttempts += 1;
      throw new Refusal(400, 'phone_verification_error');
    }
  }

  routes.post('/phone-verification', async (c) => {
    const body = await readBody(c, v.object({ phoneNumber: phone }));
    const { phoneNumber } = body;
    const now = world.now();
    const recent = (requestTimes.get(phoneNumber) ?? []).filter((at) => at > now - day);
    if (phoneNumber.endsWith(refusedNumbers.tooManyRequests) || recent.length >= requestsPerDay)
      throw tooManyAttempts();
    if (phoneNumber.endsWith(refusedNumbers.signUpRestricted))
      throw new Refusal(403, 'service_signup_blocked_error');
    requestTimes.set(phoneNumber, [...recent, now]);

    const testCode = accountOfTestNumber(phoneNumber) && developerCode;
    const code = testCode || (smsCode ?? String(randomInt(10_000)).padStart(4, '0'));
    const phoneVerificationId = randomUUID();
    verifications.set(phoneVerificationId, {
      phone: phoneNumber,
      code,
      wrongAttempts: 0,
      expiresAt: now + codeLife,
    });
    if (!testCode) log(`SMS to ${phoneNumber}: ${code}`);
    return c.json({ data: { phoneVerificationId } satisfies PhoneVerification });
  });

  routes.post('/sign-in', async (c) => {
    const body = await readBody(c, verifiedPhone);
    checkCode(body);
    if (body.loginAccountIdentification.endsWith(refusedNumbers.suspended))
      throw new Refusal(403, 'service_block_error');
    const number = body.loginAccountIdentification;
    const person = personByPhone(world, (developerCode && accountOfTestNumber(number)) || number);
    if (person === undefined) throw notFound();
    verifications.delete(body.phoneVerificationId);
    person.lastActivityAt = world.now();
    return c.json({
      data: {
        ...sessions.start(person.id),
        ...stateOf(person),
        userId: person.id,
      } satisfies SignInRecord,
    });
  });

  routes.post('/sign-up', async (c) => {
    const body = await readBody(
      c,
      v.object({ ...verifiedPhone.entries, loginAccountType: v.literal('phone_number') }),
    );
    checkCode(body);
    const number = body.loginAccountIdentification;
    if (personByPhone(world, number) !== undefined) throw new Refusal(400, 'duplicate_error');
    verifications.delete(body.phoneVerificationId);
    const person = addPerson(world.people, number, marketOfPhone(number), world.now());
    return c.json({
      data: {
        ...sessions.start(person.id),
        userId: person.id,
        profileId: person.profileId,
      } satisfies SignUpRecord,
    });
  });

  routes.post('/token', async (c) => {
    const { refreshToken } = await readBody(c, v.object({ refreshToken: text }));
    if (controls.refuseRefresh !== undefined) throw new Refusal(401, controls.refuseRefresh);
    const { userId, ...tokens } = sessions.refresh(refreshToken);
    const person = world.people.get(userId);
    if (person === undefined) throw new Refusal(401, 'refresh_token_expired_error');
    return c.json({ data: { ...tokens, ...stateOf(person) } satisfies TokenRecord });
  });

  routes.post('/sign-out', (c) => {
    sessions.end(c.req.header('authorization'));
    delete c.get('person').notificationToken;
    return c.json({ data: {} });
  });

  routes.post('/gateway', (c) => {
    const person = c.get('person');
    const { userState, reviewState, hasCommunityProfile } = person;
    const chatAccessToken = chatAccessTokenOf(person);
    return c.json({
      data: {
        userState,
        reviewState,
        hasCommunityProfile,
        chatAccessToken,
      } satisfies GatewayRecord,
    });
  });

  routes.get('/identity-verification', (c) =>
    c.json({
      data: { state: c.get('person').identityVerification } satisfies IdentityVerificationRecord,
    }),
  );

  routes.post('/identity-verification', async (c) => {
    const { applicantId } = await readBody(c, v.object({ applicantId: text }));
    const person = c.get('person');
    const application = world.identityApplications.get(Number(applicantId));
    if (!application) throw notFound();
    // The app says it again when it has missed the answer.
    if (person.identityApplicationId === application.id) return c.json({ data: {} });
    if (person.identityVerification === 'verified') throw new Refusal(400, 'already_done_error');
    person.identityApplicationId = application.id;
    person.identityVerification = 'processing';
    person.verificationEndsAt = world.now() + reviewSeconds * second;
    return c.json({ data: {} });
  });

  routes.get('/one-time-token', (c) => {
    const { accessToken } = sessions.start(c.get('person').id);
    return c.json({ data: { accessToken } satisfies OneTimeToken });
  });

  return routes;
}
