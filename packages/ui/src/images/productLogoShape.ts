/** The logo is a "T" that is folded from two bands. */
export const PRODUCT_LOGO_SHAPE = {
  size: 86,
  leftBand:
    "M6 18a9 9 0 0 1 9-9h28.19a2.2 2.2 0 0 1 1.55 3.76l-19.6 19.6a2.2 2.2 0 0 1-1.55.64H15a9 9 0 0 1-9-9v-6Z",
  rightBand:
    "M54.41 9.59A2 2 0 0 1 55.83 9H71a9 9 0 0 1 9 9v6a9 9 0 0 1-9 9H55v35a9 9 0 0 1-9 9h-6a9 9 0 0 1-9-9V33.83a2 2 0 0 1 .59-1.42l22.82-22.82Z",
};
