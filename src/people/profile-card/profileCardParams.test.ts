import { convertParams, wrapPayload } from '@/core/navigation/routeParams';

import { readProfileCardParams, selectProfileCardTarget } from './profileCardParams';
import { readProfileCardOutcome } from './profileCardReturn';

test.each<[string, Record<string, string>, 'me' | number]>([
  ['a list', wrapPayload({ profile: { id: 5 }, from: 'explore' }), 5],
  [
    'a list, whatever else the address says',
    { ...wrapPayload({ profile: { id: 5 } }), isMyProfile: 'true' },
    5,
  ],
  ['a damaged record', { payload: '{"profile":', deepLinkId: '7' }, NaN],
  ['a payload that is no record', { payload: 'null' }, NaN],
  ['my page', { isMyProfile: 'true', profile: '{"id":5}' }, 'me'],
  ['my page, switched off', { isMyProfile: 'false', profile: '{"id":5}' }, 5],
  ['a link', { deepLinkId: '7', profile: '{"id":5}' }, 7],
  ['a link to nobody', { deepLinkId: '0', profile: '{"id":5}' }, 5],
  ['a link with letters', { deepLinkId: 'seven', profile: '{"id":5}' }, 5],
  ['a link with a damaged profile', { deepLinkId: '7', profile: '{"id"' }, 7],
  ['nothing', {}, NaN],
])('whose card opens from %s', (_, params, target) => {
  expect(selectProfileCardTarget(readProfileCardParams(convertParams(params)))).toEqual(target);
});

test.each([
  [
    { from: 'profile-card', profileId: '5', action: 'block' },
    { profileId: 5, action: 'block' },
  ],
  [{ from: 'profile-card', profileId: '5', action: '' }, undefined],
  [{ from: 'profile-card', profileId: '5', action: 'dance' }, undefined],
  [{ from: 'profile-card', profileId: '', action: 'block' }, undefined],
  [{ from: 'elsewhere', profileId: '5', action: 'block' }, undefined],
])('of %j the list learns %j', (params, outcome) => {
  expect(readProfileCardOutcome(params)).toEqual(outcome);
});

test('what a link gets wrong counts as left out', () => {
  const given = { profile: { id: '5', images: 'a.jpg' }, from: 'explore', address: { city: 'a' } };
  expect(readProfileCardParams(wrapPayload(given))).toEqual({
    profile: { id: 5 },
    from: 'explore',
  });
  expect(readProfileCardParams({ deepLinkId: 7, isMyProfile: 'maybe' })).toEqual({ deepLinkId: 7 });
});
