import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { Path, Svg } from "react-native-svg";
import { FRAME, FRAME_BORDER_WIDTH, getFrameLeftPosition, getFrameTopPosition } from "./scannerFramePosition";

const BRACKET = 280;
const ARM = BRACKET / 3;
const WIDTH = 7.47;
const OUTER = 18.67;
const INNER = OUTER - WIDTH;
const COLOR = "#F7931A";

/** The top left corner of the frame. The other corners are rotated copies. */
const CORNER = [
  `M 0 ${ARM} V ${OUTER} A ${OUTER} ${OUTER} 0 0 1 ${OUTER} 0 H ${ARM} V ${WIDTH}`,
  `H ${OUTER} A ${INNER} ${INNER} 0 0 0 ${WIDTH} ${OUTER} V ${ARM} Z`,
].join(" ");

/**
 * Darkens everything except the frame in which the user places the QR code. The camera also reads codes outside this
 * frame.
 */
export const CameraBackgroundMask = observer(function CameraBackgroundMask() {
  const { window } = useRoot().windowDimensionsState;
  const { width, height } = window;
  const [left, top] = [getFrameLeftPosition(window), getFrameTopPosition(window)];
  const bracket = { x: left - FRAME_BORDER_WIDTH, y: top - FRAME_BORDER_WIDTH };
  return (
    <Svg width={width} height={height} style={StyleSheet.absoluteFill} pointerEvents="none">
      <Path
        fill="#000"
        fillOpacity={0.4}
        fillRule="evenodd"
        d={`M 0 0 H ${width} V ${height} H 0 Z M ${left} ${top} h ${FRAME} v ${FRAME} h ${-FRAME} Z`}
      />
      {[0, 90, 180, 270].map((angle) => (
        <Path
          key={angle}
          fill={COLOR}
          d={CORNER}
          transform={`translate(${bracket.x} ${bracket.y}) rotate(${angle} ${BRACKET / 2} ${BRACKET / 2})`}
        />
      ))}
    </Svg>
  );
});
