/** Lists only need special settings in browsers. */
export const scrollProps = {};
