/** Returns how much the balance has dropped, as a fraction of the first balance that wasn't 0. Gains are negative. */
export function getBalanceHistoryItemChange(points: readonly { amount: number }[]): number {
  const first = points.find(({ amount }) => amount !== 0)?.amount;
  const last = points.at(-1)?.amount;
  if (points.length < 2 || first === undefined || last === undefined) {
    return 0;
  }
  return last > 0 ? (first - last) / first : 1;
}
