/** Phones draw rows ahead of the finger well enough by themselves. */
export const batches = {};
