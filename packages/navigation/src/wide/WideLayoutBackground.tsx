/*
 * Fills the screen with the theme's color, a faint picture above it and the content on top.
 */
import { variance } from "common/views";
import type { ReactNode } from "react";
import { Image, StyleSheet, View } from "react-native";
import picture from "ui/assets/md-background.jpg";

/** The background picture of every page in the wide layout. */
export function WideLayoutBackground({ children }: { children: ReactNode }) {
  // The picture is placed absolutely, so it takes no room from the content. It must stay before
  // `children`, or it would be painted over them.
  return (
    <Background>
      <Image source={picture} resizeMode="cover" style={[StyleSheet.absoluteFill, styles.picture]} />
      {children}
    </Background>
  );
}

const Background = variance(View)(({ palette }) => ({
  root: { flex: 1, backgroundColor: palette.uiPrimary },
}));

const styles = StyleSheet.create({ picture: { width: "100%", height: "100%", opacity: 0.06 } });
