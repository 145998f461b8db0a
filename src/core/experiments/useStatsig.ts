import { createContext, useContext } from 'react';

/** The experiments that the app knows. */
export const ExperimentNameKeys = ['test_experiment'] as const;

type Experiments = {
  /** The user's group, or `null` outside a signed-in session. */
  getStatsigExperimentGroupName: (name: string) => string | null;
};

export const StatsigContext = createContext<Experiments>({
  getStatsigExperimentGroupName: () => null,
});

export const useStatsig = () => useContext(StatsigContext);
