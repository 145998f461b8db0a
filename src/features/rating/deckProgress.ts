/** Whether the deck is empty once the entry in hand has gone. */
export const isEmptyNextCard = (count: number): boolean => count === 1;

/** Women's decks are filled up before they are empty. */
const REFILL_COUNT = 5;

export const isRefillDue = (count: number, isMan: boolean): boolean =>
  isEmptyNextCard(count) || (!isMan && count === REFILL_COUNT);

type Progress = { currentCount: number; standardCount: number; percentage?: number };

/** How much of the way to the next free biscuit is done, and whether a step of it has just been taken. */
export function checkThresholdPercentage({
  currentCount,
  standardCount,
  percentage = 20,
}: Progress) {
  const step = Math.floor((standardCount * percentage) / 100);
  if (step === 0 || currentCount <= 0) return { isShow: false, currentPercentage: 0 };
  return {
    isShow: currentCount % step === 0,
    currentPercentage: (currentCount / step) * percentage,
  };
}
