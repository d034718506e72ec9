import { useTheme } from "common/views";
import { StyleSheet, View } from "react-native";
import { RoundShape } from "ui/icons";

interface Props {
  height: number;
  /** The right edges of button and popup are one line. */
  isAtEdge?: boolean;
}

/** Makes one piece of a button and the popup that opens some way below it. Stands in the button. */
export function PopupConnector({ height, isAtEdge = false }: Props) {
  const color = useTheme().palette.uiPrimary;
  return (
    <View style={[styles.strip, { height, backgroundColor: color }]} pointerEvents="none">
      <RoundShape color={color} style={[styles.corner, { right: "100%" }]} />
      {!isAtEdge && (
        <RoundShape color={color} style={[styles.corner, { left: "100%", transform: [{ scaleX: -1 }] }]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { position: "absolute", top: "100%", left: 0, right: 0 },
  corner: { position: "absolute", bottom: 0 },
});
