import { ButtonPortal, PortalHost } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { type ReactNode, useContext } from "react";
import { StyleSheet, View } from "react-native";
import { IsCovered } from "./IsCovered";

const HOST = "overlay";

/** Stands once in the app, over the screens. */
export function OverlayHost() {
  return (
    <View style={styles.corner} pointerEvents="box-none">
      <PortalHost name={HOST} />
    </View>
  );
}

/** Draws its children over every screen, in a layer of the window's size. */
export const Overlay = observer(function Overlay({ children }: { children: ReactNode }) {
  const { width, height } = useRoot().windowDimensionsState.window;
  const isCovered = useContext(IsCovered);
  return (
    <ButtonPortal portalKey={HOST}>
      <View style={[styles.corner, { width, height }, isCovered && styles.covered]} pointerEvents="box-none">
        {children}
      </View>
    </ButtonPortal>
  );
});

const styles = StyleSheet.create({
  corner: { position: "absolute", top: 0, left: 0 },
  covered: { display: "none" },
});
