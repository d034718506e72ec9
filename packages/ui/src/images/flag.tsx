import { withUniqueGradientIds } from "common/views";
import type { ComponentType, ReactNode } from "react";
import { ClipPath, Defs, G, parse, Rect, Svg, type SvgProps } from "react-native-svg";

export const FLAG_WIDTH = 30;
export const FLAG_HEIGHT = 22;

/** Draws a flag with rounded corners, and with an edge that separates a white flag from a white page. */
export function flag(cloth: ReactNode): ComponentType<SvgProps> {
  return withUniqueGradientIds((props: SvgProps) => (
    <Svg viewBox={`0 0 ${FLAG_WIDTH} ${FLAG_HEIGHT}`} fill="none" {...props}>
      <Defs>
        <ClipPath id="corners">
          <Rect width={FLAG_WIDTH} height={FLAG_HEIGHT} rx={2} />
        </ClipPath>
      </Defs>
      <G clipPath="url(#corners)">{cloth}</G>
      <Rect
        x={0.25}
        y={0.25}
        width={FLAG_WIDTH - 0.5}
        height={FLAG_HEIGHT - 0.5}
        rx={1.75}
        stroke="#000000"
        strokeOpacity={0.15}
        strokeWidth={0.5}
      />
    </Svg>
  ));
}

/** Scales a flag to the full height. If it is too wide, it is cropped on both sides. */
export function createFlagFromSvg(svg: string): ComponentType<SvgProps> {
  const drawing = parse(svg);
  const [left = 0, top = 0, width = 0, height = 1] = String(drawing?.props.viewBox).split(" ").map(Number);
  const scale = FLAG_HEIGHT / height;
  const margin = (FLAG_WIDTH - width * scale) / 2;
  return flag(
    <G fill="#000000" transform={`translate(${margin} 0) scale(${scale}) translate(${-left} ${-top})`}>
      {drawing?.children}
    </G>,
  );
}
