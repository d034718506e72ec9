import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { OrangeShapeBackgroundSvg } from "../../images";

const WIDTH_OF_FULL_HEIGHT = 435;
const FULL_HEIGHT = 230;
const ASPECT_RATIO = 187 / 375;

/** The orange circles behind the card with the total balance, in the phone layout. */
export const OrangeShapeBackground = observer(function OrangeShapeBackground() {
  const { width } = useRoot().windowDimensionsState.window;
  return (
    <View style={StyleSheet.absoluteFill}>
      <OrangeShapeBackgroundSvg
        width={width}
        height={width >= WIDTH_OF_FULL_HEIGHT ? FULL_HEIGHT : width * ASPECT_RATIO}
      />
    </View>
  );
});
