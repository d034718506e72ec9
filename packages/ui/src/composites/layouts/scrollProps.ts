/** Phones draw rows ahead of the finger well enough by themselves, and hold on to the first row in view. */
export const scrollProps = {};
