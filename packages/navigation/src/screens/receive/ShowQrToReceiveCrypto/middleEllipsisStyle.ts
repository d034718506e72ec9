/** Empty, because phones support `ellipsizeMode="middle"`. */
export const middleEllipsisStyle = {};
