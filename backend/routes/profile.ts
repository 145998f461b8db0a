import { Hono } from 'hono';
import * as v from 'valibot';
import type {
  MyProfileBody,
  StoredImage,
  UserProfileBody,
} from '../../src/core/api/records/profile';
import { Refusal, alreadyDone, invalidRequest, notFound } from '../refusal';
import { origin, readBody, readId, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import { nearestPlace } from '../world/places';
import { second } from '../world/time';
import { myProfile, profileMeta, userData } from '../world/profiles';
import { profileResources } from '../world/seed/resource';
import { areApart, isFromBoard, markAsRead } from '../world/relations';
import { charge } from '../world/wallet';
import { shownPerson } from '../world/world';
import type { Photos } from './photos';

const gender = v.picklist(['M', 'F']);
const texts = v.array(v.string());
const shortText = v.pipe(v.string(), v.maxLength(50));

const points = v.optional(v.number());
const share = v.tuple([v.string(), v.number()]);
const mbtiDetail = v.object({
  score: v.object({
    e: points,
    i: points,
    n: points,
    s: points,
    f: points,
    t: points,
    p: points,
    j: points,
  }),
  type: v.object({ public: v.optional(share), private: v.optional(share), sub: v.nullish(share) }),
});

/** Fields that the app may set; others that it sends along are ignored. */
const property = v.object({
  email: v.optional(v.string()),
  company: v.optional(shortText),
  job: v.optional(shortText),
  education: v.optional(shortText),
  height: v.optional(v.pipe(v.number(), v.minValue(100), v.maxValue(300))),
  religion: v.optional(v.string()),
  drinking: v.optional(v.picklist(['never', 'sometimes', 'often'])),
  smoking: v.optional(v.picklist(['never', 'sometimes', 'often', 'electronic'])),
  introduction: v.optional(v.pipe(v.string(), v.maxLength(400))),
  mbti: v.optional(v.pipe(v.string(), v.toLowerCase())),
  mbtiDetail: v.optional(mbtiDetail),
  geolocation: v.optional(texts),
  isLocationVisible: v.optional(v.boolean()),
  datingStyle: v.optional(texts),
  interests: v.optional(v.pipe(texts, v.maxLength(8))),
  avoid: v.optional(v.pipe(texts, v.maxLength(8))),
  lifestyles: v.optional(v.pipe(texts, v.maxLength(5))),
  personalityTestTags: v.optional(
    v.array(
      v.object({
        personalityTestId: v.number(),
        personalityTestDetailId: v.number(),
        personalityTestResultId: v.number(),
      }),
    ),
  ),
  nearbyMessage: v.optional(v.string()),
});

const preference = v.object({
  genders: v.pipe(v.array(gender), v.minLength(1)),
  minAge: v.optional(v.number()),
  maxAge: v.optional(v.number()),
  geolocation: v.optional(v.union([v.string(), texts])),
});

const nickname = v.pipe(v.string(), v.trim(), v.nonEmpty());
const point = v.object({ latitude: v.number(), longitude: v.number() });

const creation = v.object({
  nickname,
  birthday: v.pipe(v.string(), v.regex(/^\d{4}-\d{2}-\d{2}$/)),
  gender,
  isIntroduceActive: v.boolean(),
  country: v.picklist(['KR', 'JP']),
  location: v.optional(point),
  property,
  preference,
});

const update = v.object({
  nickname: v.optional(nickname),
  property: v.optional(property),
  preference: v.optional(v.partial(preference)),
});

export function profileRoutes({ world, reviewSeconds }: Services, photos: Photos) {
  const routes = new Hono<SignedIn>();

  routes.get('/profile/me', (c) => {
    const person = c.get('person');
    if (!person.hasProfile) throw notFound();
    return c.json({
      data: myProfile(world, person, origin(c)),
      meta: profileMeta(person, origin(c)),
    } satisfies MyProfileBody);
  });

  routes.get('/profile/:profileId', (c) => {
    const viewer = c.get('person');
    const person = shownPerson(world, readId(c, 'profileId'));
    if (areApart(world, viewer, person)) throw notFound();
    // Only analytics ask from the board: nobody has seen the profile.
    if (!isFromBoard({ path: c.req.query('path') ?? '' })) markAsRead(world, viewer, person);
    return c.json({
      data: userData(world, viewer, person, origin(c)),
      meta: profileMeta(viewer, origin(c)),
    } satisfies UserProfileBody);
  });

  routes.post('/profile', async (c) => {
    const body = await readBody(c, creation);
    const person = c.get('person');
    if (person.userState !== 'sign_up_progressing') throw alreadyDone();
    person.hasProfile = true;
    person.nickname = body.nickname;
    person.birthday = body.birthday;
    person.gender = body.gender;
    person.market = body.country;
    person.settings.isIntroduceActive = body.isIntroduceActive;
    person.property = { ...person.property, ...body.property };
    person.preference = body.preference;
    person.location = body.location;
    return c.json({ data: { id: person.profileId } });
  });

  routes.put('/profile', async (c) => {
    const body = await readBody(c, update);
    const person = c.get('person');
    if (body.nickname !== undefined && body.nickname !== person.nickname) {
      charge(world, person, 'change_nickname');
      person.nickname = body.nickname;
    }
    if (body.property) person.property = { ...person.property, ...body.property };
    if (body.preference) person.preference = { ...person.preference, ...body.preference };
    return c.json({ data: {} });
  });

  routes.post('/profile/:profileId/image', async (c) => {
    if (readId(c, 'profileId') !== c.get('person').profileId)
      throw new Refusal(403, 'forbidden_error');
    const form = await c.req.formData();
    const file = form.get('uploadImage');
    if (!(file instanceof File)) throw invalidRequest('uploadImage is missing');
    const path = photos.keep(new Uint8Array(await file.arrayBuffer()), file.type);
    return c.json({ data: { path: new URL(path, origin(c)).href } satisfies StoredImage });
  });

  routes.post('/review/:category', async (c) => {
    const image = v.object({ order: v.number(), path: v.string() });
    const { data } = await readBody(c, v.object({ data: v.object({ images: v.array(image) }) }));
    const person = c.get('person');
    const sorted = [...data.images].sort((one, other) => one.order - other.order);
    const images = sorted.map(({ path }) => new URL(path, origin(c)).pathname);
    const reviewEndsAt = world.now() + reviewSeconds * second;
    const isMember = person.userState === 'active';
    // What others may see already can change its order at once.
    if (isMember && images.some((path) => !person.images.includes(path))) {
      person.changedImages = { images, reviewEndsAt };
      return c.json({ data: {} });
    }
    person.images = images;
    delete person.changedImages;
    if (person.userState === 'sign_up_progressing' && person.hasProfile) {
      person.userState = 'review';
      person.reviewEndsAt = reviewEndsAt;
    }
    return c.json({ data: {} });
  });

  routes.put('/location', async (c) => {
    const { lat, lon } = await readBody(c, v.object({ lat: v.number(), lon: v.number() }));
    const person = c.get('person');
    const [region, city] = nearestPlace(person.market, { latitude: lat, longitude: lon });
    person.location = { latitude: lat, longitude: lon };
    person.property.geolocation = [region, city];
    return c.json({
      data: { location: person.location, geolocation: person.property.geolocation },
    });
  });

  routes.post('/location/geolocation', async (c) => {
    const { lat, lon } = await readBody(c, v.object({ lat: v.number(), lon: v.number() }));
    const [region, city] = nearestPlace(c.get('person').market, { latitude: lat, longitude: lon });
    return c.json({ data: { geolocation: [region, city], lat, lon } });
  });

  routes.get('/resource/:name', (c) => {
    const market = c.req.query('language') === 'ja' ? 'JP' : 'KR';
    if (c.req.param('name') !== 'religion') throw notFound();
    return c.json({ data: { resource: profileResources[market].religion ?? {} } });
  });

  routes.post('/resource', async (c) => {
    const { keywords } = await readBody(c, v.object({ keywords: texts }));
    for (const word of keywords) world.proposedWords.add(word);
    return c.json({ data: {} });
  });

  return routes;
}
