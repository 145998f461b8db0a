import { boardCategories, boardTags, joinBoard, selectedTag } from '../board';
import { isShown } from '../matching';
import type { Random } from '../random';
import { hour } from '../time';
import type { World } from '../world';
import { boardPosts } from './board';

/** Fills the board with posts, comments and votes of people who are not ready accounts. */
export function addPosts(world: World, random: Random): void {
  const members = world.people.filter(({ hasCommunityProfile }) => hasCommunityProfile);
  members.forEach((person) => joinBoard(world, person));
  const writers = members.filter(isShown);

  boardPosts.forEach(({ category, title, content, comments, regionCode, hasPhoto }, index) => {
    const place = boardCategories.find(({ name }) => name === category) ?? boardCategories[0];
    const people = random.some(
      writers.filter((person) => boardTags(person, place).length > 0),
      comments.length + 12,
    );
    const [author, ...readers] = people;
    if (author === undefined) return;
    const at = world.now() - (boardPosts.length - index) * 5 * hour - random.between(0, 4) * hour;
    const post = world.posts.add({
      userId: author.id,
      categoryId: place.id,
      type: regionCode === undefined ? 'normal' : 'hangout',
      regionCode,
      title,
      content,
      images: hasPhoto ? ['/photo/scene/sunset.svg'] : [],
      at,
      viewCount: random.between(40, 900),
      tag: selectedTag(author, place),
    });
    comments.forEach((words, order) => {
      const reader = readers[order];
      if (reader === undefined) return;
      const isReply = order === 2;
      world.comments.add({
        postId: post.id,
        parentId: isReply ? world.comments.nextId - 1 : undefined,
        userId: reader.id,
        content: words,
        at: at + (order + 1) * hour,
        isDeleted: false,
        tag: selectedTag(reader, place),
      });
    });
    for (const { id } of readers.slice(0, random.between(1, readers.length))) {
      const type = random.chance(0.9) ? 'upvote' : 'downvote';
      world.votes.add({ userId: id, targetType: 'post', targetId: post.id, type });
    }
  });
}
