import { lightPalette } from "common/views";
import { Circle, G, Svg } from "react-native-svg";
import { icon } from "../icons/Icon";

/** Two orange circles behind the balance card of the phone layout. The card covers parts of them. */
export const OrangeShapeBackgroundSvg = icon(
  (props) => (
    <Svg viewBox="0 0 375 187" preserveAspectRatio="xMidYMid slice" fill="none" {...props}>
      <G fill={lightPalette.primary}>
        <Circle cx={366} cy={-8} r={62} />
        <Circle cx={-12} cy={96} r={42} />
      </G>
    </Svg>
  ),
  375,
  187,
);
