/** What the balance lost, as a share of the first one that was not empty. A gain is less than 0. */
export function getBalanceHistoryItemChange(points: readonly { amount: number }[]): number {
  const first = points.find(({ amount }) => amount !== 0)?.amount;
  const last = points.at(-1)?.amount;
  if (points.length < 2 || first === undefined || last === undefined) {
    return 0;
  }
  return last > 0 ? (first - last) / first : 1;
}
