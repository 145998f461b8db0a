import { ExperimentNameKeys, useStatsig } from '@/core/experiments/useStatsig';
import { useCountry } from '@/core/market';
import { showAlert } from '@/platform/alert';

/** What a developer wants to know of a device in somebody else's hands. */
export function useDeveloperAlerts() {
  const { getStoredCountry } = useCountry();
  const { getStatsigExperimentGroupName } = useStatsig();
  return {
    showExperiments: () =>
      showAlert(
        '실험 🧪',
        ExperimentNameKeys.map((name) => `${name}: ${getStatsigExperimentGroupName(name)}`).join(
          '\n',
        ),
      ),
    showMarket: async () => showAlert('국가 🌏', await getStoredCountry()),
  };
}
