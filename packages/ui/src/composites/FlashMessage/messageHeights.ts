export interface MessageHeight {
  id: number;
  height: number;
}

const GAP = 10;

/**
 * Returns the distance between a message and the top of the list. `heights` starts with the topmost message, which was
 * measured last.
 */
export function getMessageOffset(id: number, heights: readonly MessageHeight[]): number {
  const position = heights.findIndex((entry) => entry.id === id);
  const above = position < 0 ? heights : heights.slice(0, position);
  return above.reduce((offset, { height }) => Math.round(offset + height + GAP), 0);
}

/**
 * Adds the measured height of a message. Only the first height of each message is kept, so that the messages below it
 * don't move.
 */
export function addMessageHeight(
  heights: readonly MessageHeight[],
  added: MessageHeight,
): readonly MessageHeight[] {
  return heights.some(({ id }) => id === added.id) ? heights : [added, ...heights];
}
