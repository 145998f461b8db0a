import { envConfig } from '@/core/config/envConfig';

const defaults = {
  ERROR: '770618',
  EXCEPTION: '766961',
  FEEDBACK_SURVEY: '794945',
  FEEDBACK_SURVEY_JP: '797139',
};

/** `json` names the workflows of another support account, for example {"EXCEPTION":"123"}. */
export function readWorkflowIds(json = '{}'): typeof defaults {
  try {
    return { ...defaults, ...(JSON.parse(json) as Partial<typeof defaults>) };
  } catch {
    return defaults;
  }
}

/** Conversations that the support team has prepared in its account. */
export const ChannelTalkWorkflowId = readWorkflowIds(envConfig.CHANNEL_TALK_WORKFLOW_IDS);
