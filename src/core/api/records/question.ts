export type QuestionType = 'prompt' | 'sync' | 'personality_test';

export interface QuestionRecord {
  id: number;
  questionType: QuestionType;
  questionGroup: string;
  categoryType: string;
  /** Display name of the category. */
  category: string;
  question: string;
  /** The options of a multiple-choice question. */
  answer: string[];
  priority: number;
  userAnswer?: string;
  answerId?: number;
}

export interface AnswerItem {
  questionId: number;
  questionType: QuestionType;
  questionGroup?: string;
  category?: string;
  answer: string;
  priority?: number;
}

export interface AnswerIds {
  answerId: number[];
}

export interface ParticipantCount {
  category: string;
  count: number;
}

export interface Participation {
  questionType: QuestionType;
  category: string;
}
