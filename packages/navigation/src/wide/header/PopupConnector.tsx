import { useTheme } from "common/views";
import { StyleSheet, View } from "react-native";
import { RoundShape } from "ui/icons";

interface Props {
  height: number;
  /** Whether the right edges of the button and the popup are aligned. */
  isAtEdge?: boolean;
}

/**
 * Connects a button visually to the popup that opens a few points below it. Render it inside the button, or inside a
 * view of the same size.
 */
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
