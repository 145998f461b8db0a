/*
 * Loads the prompt questions and writes, rates and deletes the user's answers to them. Writes that
 * add or remove an answer also name the cached data that shows it, so that it is loaded anew after
 * a lost answer. Counting a participation may be repeated by the user but doesn't repeat itself,
 * since a second call would count again.
 */
import type { HttpCalls } from '../HttpCalls';
import { repeatable, repeating } from '../lostAnswer';
import type { ApiBody, EmptyRecord, Gender } from '../records/common';
import type {
  AnswerIds,
  AnswerItem,
  ParticipantCount,
  Participation,
  QuestionRecord,
  QuestionType,
} from '../records/question';
import type { PersonalityTestDetail } from '../records/resource';

/** By result id. */
type QuestionMetadata = { personalityTestDetail?: Record<string, PersonalityTestDetail> };

type QuestionFilter = { questionType?: QuestionType; targetGender?: Gender; category?: string };

const question = '/api/mirvo/question/v1';
const answer = '/api/mirvo/answer/v1';

/** The profile shows the answers, and the lists of questions say which of them have one. */
const changes = ['MyProfile', 'QuestionList'] as const;

export const getQuestionData = (client: HttpCalls) => ({
  getQuestionMetadata: () => client.get<ApiBody<QuestionMetadata>>(`${question}/metadata`),
  getQuestionList: (params: QuestionFilter) =>
    client.get<ApiBody<QuestionRecord[]>>(question, { params }),
  getQuestionRandomList: (params: { limit: number; needsGeneration: boolean }) =>
    client.get<ApiBody<QuestionRecord[]>>(`${question}/random`, { params }),

  getQuestionParticipants: () =>
    client.get<ApiBody<ParticipantCount[]>>(`${question}/participants`),
  postQuestionParticipants: (body: Participation) =>
    // Each call counts; a lost one is no loss.
    client.post<ApiBody<EmptyRecord>>(`${question}/participants`, body, { lostAnswer: 'repeat' }),

  // The ids in the answer come from the server, so there is no ready-made `answerIfDone` as there
  // is for writes with an empty answer.
  postAnswer: (body: { answers: AnswerItem[] }) =>
    client.post<ApiBody<AnswerIds>>(answer, body, { ...repeating, changes }),
  postAnswerRating: (body: AnswerItem) =>
    client.post<ApiBody<EmptyRecord>>(`${answer}/rating`, body, repeatable),
  // If the first attempt deleted the answer but its reply was lost, the second hears "not found",
  // and that counts as success.
  deleteAnswer: ({ answerId }: { answerId: number }) =>
    client.delete<ApiBody<EmptyRecord>>(`${answer}/${answerId}`, { ...repeatable, changes }),
});
