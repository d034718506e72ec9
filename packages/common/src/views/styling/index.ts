export { colored } from "./colored";
export { sized } from "./sized";
export { createStylesHook, useStyles } from "./useStyles";
export { variance } from "./variance";
export { withUniqueGradientIds } from "./withUniqueGradientIds";
