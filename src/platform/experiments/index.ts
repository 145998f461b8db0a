export type ExperimentUser = {
  userID: string;
  custom: Record<string, string | number | undefined>;
};

type ExperimentOptions = {
  /** Without a key there are no experiments. */
  sdkKey: string;
  user: ExperimentUser;
  tier: 'production' | 'development';
};

export type ExperimentClient = {
  getGroupName(experiment: string): string | null;
  stop(): void;
};

/** A member's start waits for the answer; a slow one counts from the next start on. */
const longestWaitMs = 3000;

const quietClient: ExperimentClient = { getGroupName: () => null, stop: () => undefined };

/** Learns which group of each experiment the user is in. Without an answer, the user is in none. */
export async function startExperiments(options: ExperimentOptions): Promise<ExperimentClient> {
  const { sdkKey, user, tier } = options;
  if (!sdkKey) return quietClient;
  try {
    // Loaded when a member arrives: guests never need it.
    const { StatsigClientExpo } = await import('@statsig/expo-bindings');
    const client = new StatsigClientExpo(sdkKey, user, { environment: { tier } });
    await client.initializeAsync({ timeoutMs: longestWaitMs });
    return {
      getGroupName: (experiment) => client.getExperiment(experiment).groupName,
      stop: () => void client.shutdown().catch(() => undefined),
    };
  } catch {
    return quietClient;
  }
}
