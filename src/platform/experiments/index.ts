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

const withoutExperiments: ExperimentClient = { getGroupName: () => null, stop: () => undefined };

/** A member's start waits for the answer; a slow one counts from the next start on. */
const longestAnswerMs = 3000;

/** The service also reads and writes on the device, which can take as long as it likes. */
const longestStartMs = 4000;

async function connect({ sdkKey, user, tier }: ExperimentOptions) {
  // Loaded when a member arrives: guests never need it.
  const { StatsigClientExpo } = await import('@statsig/expo-bindings');
  const service = new StatsigClientExpo(sdkKey, user, { environment: { tier } });
  await service.initializeAsync({ timeoutMs: longestAnswerMs });
  return service;
}

/** Learns which group of each experiment the user is in. Without an answer, the user is in none. */
export async function startExperiments(options: ExperimentOptions): Promise<ExperimentClient> {
  if (!options.sdkKey) return withoutExperiments;
  const connection = connect(options).catch(() => undefined);
  const service = await Promise.race([
    connection,
    new Promise<undefined>((resolve) => setTimeout(resolve, longestStartMs)),
  ]);
  return {
    getGroupName: (experiment) => service?.getExperiment(experiment).groupName ?? null,
    // Also one that comes too late.
    stop: () => void connection.then((late) => late?.shutdown()).catch(() => undefined),
  };
}
