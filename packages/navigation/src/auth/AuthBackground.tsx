/*
 * Fills the area behind the sign-in card with a picture from the "lg" breakpoint up, and renders
 * nothing below it.
 */
import { useTheme } from "common/views";
import { observer } from "mobx-react-lite";
import { Image, StyleSheet } from "react-native";
import { useIsDimensions } from "ui";
import picture from "ui/assets/md-background.jpg";

/** The picture behind the sign-in card in wide windows. */
export const AuthBackground = observer(function AuthBackground() {
  const { palette } = useTheme();
  return useIsDimensions("lg") ? (
    <Image
      source={picture}
      resizeMode="cover"
      style={[styles.picture, { backgroundColor: palette.primary }]}
    />
  ) : null;
});

/**
 * Absolute positioning keeps the picture out of the layout, so it takes no room from the card.
 */
const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, width: "100%", height: "100%" },
});
