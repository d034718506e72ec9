/**
 * Lets TypeScript treat an imported `.svg` file as a drawing component.
 */
declare module "*.svg" {
  import type { ComponentType } from "react";
  import type { SvgProps } from "react-native-svg";

  const Drawing: ComponentType<SvgProps>;
  export default Drawing;
}
