/**
 * Browsers can only shorten a text at its end. So the middle of the address gets a box of its own, which leaves room
 * for both ends of the address.
 */
export const middleEllipsisStyle = {
  display: "inline-block",
  maxWidth: "calc(100% - 100px)",
  overflow: "hidden",
  textOverflow: "ellipsis",
  verticalAlign: "bottom",
};
