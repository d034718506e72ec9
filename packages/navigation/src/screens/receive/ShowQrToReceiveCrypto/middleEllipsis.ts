/** Phones shorten a line in its middle by themselves. */
export const middleEllipsis = {};
