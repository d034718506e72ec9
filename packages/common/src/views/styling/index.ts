export { colored } from "./colored";
export { readVerticalPadding } from "./readVerticalPadding";
export { sized } from "./sized";
export { createStylesHook, useStyles } from "./useStyles";
export { variance } from "./variance";
export { withUniqueGradientIds } from "./withUniqueGradientIds";
