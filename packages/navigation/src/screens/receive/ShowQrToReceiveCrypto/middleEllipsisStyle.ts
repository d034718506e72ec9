/** Empty, because phones can shorten a line in the middle by themselves. */
export const middleEllipsisStyle = {};
