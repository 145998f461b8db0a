import { envConfig } from '@/core/config/envConfig';
import { withOverrides } from '@/core/config/withOverrides';

/** Conversations that the support team has prepared in its account. */
export const ChannelTalkWorkflowId = withOverrides(
  {
    ERROR: '770618',
    EXCEPTION: '766961',
    FEEDBACK_SURVEY: '794945',
    FEEDBACK_SURVEY_JP: '797139',
  },
  envConfig.CHANNEL_TALK_WORKFLOW_IDS,
);
