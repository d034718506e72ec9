import { type ComponentType, useEffect, useState } from "react";
import { Svg, type SvgProps } from "react-native-svg";
import { type Icon, icon, type Length } from "./Icon";

/** An icon whose drawing is loaded when it is first shown. Until then, its space stays empty. */
export function createLazyIcon(
  load: () => Promise<ComponentType<SvgProps>>,
  width?: Length,
  height?: Length,
): Icon {
  let loaded: ComponentType<SvgProps> | undefined;

  function Lazy(props: SvgProps) {
    const [Drawing, setDrawing] = useState(() => loaded);
    useEffect(() => {
      if (Drawing) {
        return;
      }
      let isShown = true;
      // If loading fails, the crash reporter receives the error, and the icon tries again when it is shown the next
      // time.
      load().then((drawing) => {
        loaded = drawing;
        if (isShown) {
          setDrawing(() => drawing);
        }
      });
      return () => {
        isShown = false;
      };
    }, [Drawing]);
    return Drawing ? <Drawing {...props} /> : <Svg {...props} />;
  }

  return icon(Lazy, width, height);
}
