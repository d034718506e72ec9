/**
 * Browsers can only shorten the end of a box. So the middle of the address gets a box of its own, which leaves room for
 * both ends.
 */
export const middleEllipsis = {
  display: "inline-block",
  maxWidth: "calc(100% - 100px)",
  overflow: "hidden",
  textOverflow: "ellipsis",
  verticalAlign: "bottom",
};
