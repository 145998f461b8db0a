import { gateUser, staysInPlace } from './userStateGate';

const member = { accessToken: 'a', userState: 'active', gender: 'M' } as const;

test.each([
  ['a guest', { accessToken: '' }, { redirect: 'intro' }],
  ['a token without a state', { accessToken: 'a' }, { redirect: 'intro' }],
  [
    'signing up',
    { ...member, userState: 'sign_up_progressing' },
    { redirect: 'sign-up/agreement' },
  ],
  ['deleting', { ...member, userState: 'delete_pending' }, { redirect: 'delete-pending' }],
  [
    'suspended',
    { ...member, userState: 'suspended', reviewState: 'not_set' },
    { redirect: 'suspension' },
  ],
  [
    'suspended until a liveness check',
    { ...member, userState: 'suspended', reviewState: 'liveness_image_requested' },
    { redirect: 'mirvo/liveness/on-boarding' },
  ],
  ['of unknown gender', { ...member, gender: undefined }, 'unknown'],
  ['a man in review', { ...member, userState: 'review' }, { redirect: 'waiting-for-approval' }],
  [
    'a man whose approval is still to be told',
    { ...member, isWaitingForApproval: true },
    { redirect: 'waiting-for-approval' },
  ],
  [
    'a woman in review',
    { ...member, gender: 'F', userState: 'review', isWaitingForApproval: true },
    'main',
  ],
  ['a member', member, 'main'],
] as const)('%s is led to %p', (_, session, target) => {
  expect(gateUser(session)).toEqual(target);
});

test.each([
  ['review', 'active', 'F', true],
  ['review', 'active', 'M', false],
  ['active', 'review', 'F', false],
  ['active', 'active', 'M', true],
  [undefined, undefined, undefined, false],
] as const)('from %s to %s as %s: stays %p', (previous, next, gender, stays) => {
  expect(staysInPlace(previous, next, gender)).toBe(stays);
});
