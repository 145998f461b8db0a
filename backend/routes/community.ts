/*
 * Puts the community's routes together behind one check for bans and serves what concerns a
 * member: access to categories, nickname, tags, reports and blocks. Posts, comments, friend
 * requests and activity come from routers mounted on the same root, so they share the check and
 * the signed-in person. Handlers check the body and the person first and then change the `world`
 * that all these routers share.
 */
import { Hono } from 'hono';
import * as v from 'valibot';
import type {
  CommunityMetadataRecord,
  CommunityProfileRecord,
} from '../../src/core/api/records/community';
import { Refusal, alreadyDone, notFound } from '../refusal';
import { readBody, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import {
  boardCategories,
  boardTags,
  checkBan,
  hasAccess,
  joinBoard,
  renameOnBoard,
  selectedTag,
} from '../world/board';
import { hideOnBoard } from '../world/relations';
import { regions } from '../world/seed/regions';
import { shownPerson } from '../world/world';
import { activityRoutes } from './activity';
import { commentRoutes } from './comments';
import { friendRequestRoutes } from './friendRequests';
import { postRoutes } from './posts';

/** The community: its members here, what they do there in files of their own. */
export function communityRoutes(services: Services) {
  const { world } = services;
  const routes = new Hono<SignedIn>();

  // Has to stand above the routes, because Hono runs handlers in the order they were registered.
  // When `checkBan` throws, `next` is not reached and no route below runs.
  routes.use(async (c, next) => {
    checkBan(c.get('person'), world.now());
    await next();
  });
  routes.route('/', postRoutes(services));
  routes.route('/', commentRoutes(services));
  routes.route('/', friendRequestRoutes(services));
  routes.route('/', activityRoutes(services));

  // Lists closed categories too. `categoryAccess` maps each category's name to true or false for
  // the person asking.
  routes.get('/metadata', (c) => {
    const person = c.get('person');
    return c.json({
      data: {
        regions: [...regions],
        categories: boardCategories.map((category) => ({
          ...category,
          allowedTagTypes: [...category.allowedTagTypes],
        })),
        user: {
          categoryAccess: Object.fromEntries(
            boardCategories.map((category) => [category.name, hasAccess(person, category)]),
          ),
        },
      } satisfies CommunityMetadataRecord,
    });
  });

  routes.get('/user', (c) => {
    const person = c.get('person');
    if (!person.hasCommunityProfile) throw notFound();
    // Closed categories are left out of the answer altogether, instead of appearing without tags.
    const open = boardCategories.filter((category) => hasAccess(person, category));
    return c.json({
      data: {
        nickname: person.boardName,
        personalityTags: Object.fromEntries(
          open.map((category) => [
            category.name,
            {
              selectedTag: selectedTag(person, category),
              availableTags: boardTags(person, category),
            },
          ]),
        ),
      } satisfies CommunityProfileRecord,
    });
  });

  routes.post('/user', (c) => {
    const person = c.get('person');
    // Joining works once, so a repeated request cannot run `joinBoard` again on a member.
    if (person.hasCommunityProfile) throw alreadyDone();
    joinBoard(world, person);
    return c.json({ data: {} });
  });

  routes.patch('/user/nickname', async (c) => {
    // The name is trimmed before the check, so blanks alone are refused and blanks around a name
    // are not kept.
    const { nickname } = await readBody(
      c,
      v.object({ nickname: v.pipe(v.string(), v.trim(), v.nonEmpty()) }),
    );
    renameOnBoard(world, c.get('person'), nickname);
    return c.json({ data: {} });
  });

  routes.patch('/user/personality-tag', async (c) => {
    const body = await readBody(c, v.object({ category: v.string(), selectedTag: v.string() }));
    const person = c.get('person');
    // The body names the category by its name, not by its id.
    const category = boardCategories.find(({ name }) => name === body.category);
    // A tag has to be among those this person may use in this very category. The category is
    // tested first, since `boardTags` needs one.
    if (
      category === undefined ||
      !boardTags(person, category).some(({ tag }) => tag === body.selectedTag)
    ) {
      throw notFound();
    }
    // Kept per category, so a choice in one leaves the tags of the others as they are.
    person.boardTags[category.name] = body.selectedTag;
    return c.json({ data: {} });
  });

  routes.post('/report', async (c) => {
    const { targetType, targetId } = await readBody(
      c,
      v.object({
        targetType: v.picklist(['post', 'comment']),
        targetId: v.number(),
        reason: v.string(),
        customReason: v.nullish(v.string()),
      }),
    );
    const { id } = c.get('person');
    // Posts and comments are looked up in tables of their own, so the type decides what the id
    // means.
    const target = (targetType === 'post' ? world.posts : world.comments).get(targetId);
    if (target === undefined) throw notFound();
    if (target.userId === id)
      throw new Refusal(400, 'bad_request_error', 'Cannot report own content');
    // Person 7 reporting comment 12 gives `7/comment/12`. The comment routes build the same key to
    // fill `isReported`, so the two forms must change together. The type is part of it because a
    // post and a comment may share a number.
    const report = `${id}/${targetType}/${targetId}`;
    if (world.boardReports.has(report))
      throw new Refusal(400, 'bad_request_error', 'Already reported this content');
    // Comes last, so a refused report leaves no trace.
    world.boardReports.add(report);
    return c.json({ data: {} });
  });

  // Used by blocking and unblocking. Clients send a profile id, which `shownPerson` turns into the
  // person whose user id the rows hold.
  const author = v.object({ targetProfileId: v.number() });

  routes.post('/block', async (c) => {
    const { targetProfileId } = await readBody(c, author);
    hideOnBoard(world, c.get('person'), shownPerson(world, targetProfileId));
    return c.json({ data: {} });
  });

  routes.post('/block/unblock', async (c) => {
    const { targetProfileId } = await readBody(c, author);
    const target = shownPerson(world, targetProfileId);
    // Looks for a hiding made by this person, so nobody can lift one that belongs to somebody
    // else.
    const own = world.hidings.find(
      ({ userId, targetUserId }) => userId === c.get('person').id && targetUserId === target.id,
    );
    // Unblocking someone who was not blocked is refused as not found instead of passing silently.
    if (own === undefined) throw notFound();
    world.hidings.remove(own.id);
    return c.json({ data: {} });
  });

  return routes;
}
