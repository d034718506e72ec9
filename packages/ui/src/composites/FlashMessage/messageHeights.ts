export interface MessageHeight {
  id: number;
  height: number;
}

const GAP = 10;

/** Returns the distance of a message from the top. Messages that were measured later are above it. */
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
