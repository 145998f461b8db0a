/*
 * Builds the community calls: the user's own profile there, posts, comments, likes, votes, reports
 * and blocks. Paged reads pass their cursor through `withLimit`, and ids that belong in the path
 * are taken out of the argument before the rest becomes query or body. Writes differ in what a
 * lost answer leads to: those that would do harm when sent twice, such as a post, a comment or a
 * vote, are looked up first, the others pass `repeatable`. For these three the caller brings the
 * look-up, as it takes knowledge of what was there before.
 */
import type { HttpCalls } from '../HttpCalls';
import { repeatable } from '../lostAnswer';
import type { LookUp } from '../lostAnswer';
import type { ApiBody, EmptyRecord, Gender } from '../records/common';
import type {
  CommunityActivityRecord,
  CommunityBadgeRecord,
  CommunityCommentCreation,
  CommunityCommentRecord,
  CommunityLikeRecord,
  CommunityMetadataRecord,
  CommunityMyCommentRecord,
  CommunityPage,
  CommunityPostCreation,
  CommunityPostListType,
  CommunityPostRecord,
  CommunityPostSummary,
  CommunityPostType,
  CommunityProfileRecord,
  CommunityReport,
  CommunityVote,
  CommunityVoteResult,
  CommunityVoterRecord,
} from '../records/community';

type Cursor = { lastId?: number; limit?: number };
type PostId = { postId: number };
type CommentId = PostId & { commentId: number };
type AuthorId = { targetProfileId: number };

/**
 * Goes out whole as the query of `getPostList`, so a field added here reaches the server under its
 * own name.
 */
type PostFilter = Cursor & {
  type: CommunityPostListType;
  categoryId?: number;
  lastFeedScore?: number;
  personalityTag?: string;
  postType?: CommunityPostType;
  regionCodes?: readonly string[];
  gender?: Gender;
};

type Page<Item> = ApiBody<CommunityPage<Item>>;
/**
 * The answer of writes that have nothing to tell; a look-up reports success with `{ data: {} }`,
 * since undefined would mean that nothing was found.
 */
type Done = ApiBody<EmptyRecord>;

const path = '/api/mirvo/community/v1';

/**
 * Keeps the other fields of the cursor and settles the limit last, so that an explicit undefined
 * gets the default too: `{ lastId: 40 }` becomes `{ lastId: 40, limit: 20 }`. A limit of 0 stays
 * 0.
 */
const withLimit = <Params extends Cursor>(params: Params) => ({
  ...params,
  limit: params.limit ?? 20,
});

export const getCommunityData = (client: HttpCalls) => ({
  getMetadata: () => client.get<ApiBody<CommunityMetadataRecord>>(`${path}/metadata`),

  getUser: () => client.get<ApiBody<CommunityProfileRecord>>(`${path}/user`),
  createUser: () => client.post<Done>(`${path}/user`, undefined, repeatable),
  updateNickname: (body: { nickname: string }) =>
    client.patch<Done>(`${path}/user/nickname`, body, {
      // A name that is taken may be somebody else's.
      lostAnswer: 'look-up',
      // Reads the user's own profile to learn whether the change arrived. Undefined leaves the
      // write open: straight after the send the caller gets the original error, and on a later try
      // the name is sent again.
      lookUp: async () => {
        const { data } = await client.get<ApiBody<CommunityProfileRecord>>(`${path}/user`);
        // The match is exact, so a name that the server stores in another spelling counts as not
        // changed.
        return data.nickname === body.nickname ? { data: {} } : undefined;
      },
    }),
  updatePersonalityTag: (body: { category: string; selectedTag: string }) =>
    client.patch<Done>(`${path}/user/personality-tag`, body, repeatable),

  // `lastUpdatedAt` is part of the cursor here, beside `lastId`, and survives `withLimit` because
  // that keeps the type it is given.
  getActivity: (cursor: Cursor & { lastUpdatedAt?: string }) =>
    client.get<Page<CommunityActivityRecord>>(`${path}/activity`, { params: withLimit(cursor) }),
  getBadge: () => client.get<ApiBody<CommunityBadgeRecord>>(`${path}/badge`),

  getReceivedLikes: (cursor: Cursor) =>
    client.get<Page<CommunityLikeRecord>>(`${path}/like/received`, { params: withLimit(cursor) }),
  getSentLikes: (cursor: Cursor & { status?: 'pending' | 'confirmed' }) =>
    client.get<Page<CommunityLikeRecord>>(`${path}/like/sent`, { params: withLimit(cursor) }),
  getLikeProfile: ({ likeId }: { likeId: number }) =>
    client.get<ApiBody<{ profileId: number }>>(`${path}/like/${likeId}`),

  // The id goes into the path and what is left into the query: `{ postId: 7, includeRecommended:
  // true }` asks for `/post/7?includeRecommended=true`.
  getPostDetail: ({ postId, ...params }: PostId & { includeRecommended?: boolean }) =>
    client.get<ApiBody<CommunityPostRecord>>(`${path}/post/${postId}`, { params }),
  // With plain names the regions A and B leave as `regionCodes=A&regionCodes=B`; without
  // `listNames` the name would carry "[]".
  getPostList: (filter: PostFilter) =>
    client.get<Page<CommunityPostSummary>>(`${path}/post`, {
      params: withLimit(filter),
      listNames: 'plain',
    }),
  getMyPostList: (cursor: Cursor) =>
    client.get<Page<CommunityPostSummary>>(`${path}/post/me`, { params: withLimit(cursor) }),
  getMyUpvotedPosts: (cursor: Cursor) =>
    client.get<Page<CommunityPostSummary>>(`${path}/vote/my-upvotes`, {
      params: withLimit(cursor),
    }),
  // With `looksForNew`, a second try of the same post asks the look-up of the first try, not its
  // own. One made after the first try could take the post that did arrive for an old one, and the
  // post would be sent twice.
  createPost: (body: CommunityPostCreation, lookUp: LookUp<ApiBody<{ id: number }>>) =>
    client.post<ApiBody<{ id: number }>>(`${path}/post`, body, {
      lostAnswer: 'look-up',
      lookUp,
      looksForNew: true,
    }),
  deletePost: ({ postId }: PostId) => client.delete<Done>(`${path}/post/${postId}`, repeatable),

  getCommentList: ({ postId, ...cursor }: PostId & Cursor) =>
    client.get<Page<CommunityCommentRecord>>(`${path}/post/${postId}/comment`, {
      params: withLimit(cursor),
    }),
  // Not paged: no cursor or limit goes out, and the answer is typed as `items` alone.
  getCommentReplies: ({ postId, commentId }: CommentId) =>
    client.get<ApiBody<{ items: CommunityCommentRecord[] }>>(
      `${path}/post/${postId}/comment/${commentId}/reply`,
    ),
  getMyCommentList: (cursor: Cursor) =>
    client.get<Page<CommunityMyCommentRecord>>(`${path}/comment/me`, { params: withLimit(cursor) }),
  // The comment is sent without `postId`, which is in the path already. The look-up of the first
  // try is kept here as it is for a post.
  createComment: ({ postId, ...body }: PostId & CommunityCommentCreation, lookUp: LookUp<Done>) =>
    client.post<Done>(`${path}/post/${postId}/comment`, body, {
      lostAnswer: 'look-up',
      lookUp,
      looksForNew: true,
    }),
  deleteComment: ({ postId, commentId }: CommentId) =>
    client.delete<Done>(`${path}/post/${postId}/comment/${commentId}`, repeatable),

  getPostVoters: ({ postId, ...cursor }: PostId & Cursor) =>
    client.get<Page<CommunityVoterRecord>>(`${path}/post/${postId}/voters`, {
      params: withLimit(cursor),
    }),
  getCommentVoters: ({ postId, commentId, ...cursor }: CommentId & Cursor) =>
    client.get<Page<CommunityVoterRecord>>(`${path}/post/${postId}/comment/${commentId}/voters`, {
      params: withLimit(cursor),
    }),
  /** The same vote again takes it back. */
  createVote: (body: CommunityVote, lookUp: LookUp<ApiBody<CommunityVoteResult>>) =>
    client.post<ApiBody<CommunityVoteResult>>(`${path}/post/vote`, body, {
      lostAnswer: 'look-up',
      lookUp,
    }),

  createReport: (body: CommunityReport) => client.post<Done>(`${path}/report`, body, repeatable),
  blockProfile: (body: AuthorId) => client.post<Done>(`${path}/block`, body, repeatable),
  unblockProfile: (body: AuthorId) => client.post<Done>(`${path}/block/unblock`, body, repeatable),
});
