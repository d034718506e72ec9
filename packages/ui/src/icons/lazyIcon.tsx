import { type ComponentType, useEffect, useState } from "react";
import { Svg, type SvgProps } from "react-native-svg";
import { type Icon, icon, type Length } from "./Icon";

/** An icon whose drawing comes when it is first shown. Until then its space is kept. */
export function lazyIcon(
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
      // A failure goes to the crash report. The drawing is asked for again when the icon is next shown.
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
