import { readWorkflowIds } from './ChannelTalkWorkflowId';

test.each([
  [undefined, '766961', '794945'],
  ['{"EXCEPTION":"1"}', '1', '794945'],
  ['{oops', '766961', '794945'],
])('%s sets the ids of the support account', (json, exception, survey) => {
  expect(readWorkflowIds(json)).toMatchObject({ EXCEPTION: exception, FEEDBACK_SURVEY: survey });
});
