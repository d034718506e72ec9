/** Browsers shorten at the end of a box. So the middle of a line gets one, which leaves room for the ends. */
export const middleEllipsis = {
  display: "inline-block",
  maxWidth: "calc(100% - 100px)",
  overflow: "hidden",
  textOverflow: "ellipsis",
  verticalAlign: "bottom",
};
