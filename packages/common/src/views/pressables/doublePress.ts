/** Milliseconds between the presses of a double one. */
export const LONGEST_DOUBLE_PRESS = 500;
