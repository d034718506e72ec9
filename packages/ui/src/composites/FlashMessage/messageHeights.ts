export interface MessageHeight {
  id: number;
  height: number;
}

const GAP = 10;

/** Where a message stands: below those that were measured after it. */
export function getMessageOffset(id: number, heights: readonly MessageHeight[]): number {
  const position = heights.findIndex((entry) => entry.id === id);
  const above = position < 0 ? heights : heights.slice(0, position);
  return above.reduce((offset, { height }) => Math.round(offset + height + GAP), 0);
}

/** A message keeps the height that it had first, so that those below it stand still. */
export function addMessageHeight(
  heights: readonly MessageHeight[],
  added: MessageHeight,
): readonly MessageHeight[] {
  return heights.some(({ id }) => id === added.id) ? heights : [added, ...heights];
}
