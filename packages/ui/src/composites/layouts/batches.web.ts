/**
 * Browsers scroll while the page is busy, and lay out and paint everything anew for each new row: many rows at once, and
 * seldom, take the least of their time. Five screens to either side are enough for the fastest scrolling.
 */
export const batches = { maxToRenderPerBatch: 25, windowSize: 11 };
