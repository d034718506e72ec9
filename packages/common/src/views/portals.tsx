import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Portal, PortalHost as TeleportHost } from "react-native-teleport";

export { PortalProvider } from "react-native-teleport";

/**
 * Renders the children of all portals with this name. On phones, they only receive touches within the host's bounds.
 */
export function PortalHost({ name }: { name: string }) {
  return <TeleportHost name={name} style={StyleSheet.absoluteFill} />;
}

export function ButtonPortal({ portalKey, children }: { portalKey: string; children?: ReactNode }) {
  return (
    <Portal hostName={portalKey}>
      {/*
       * In a browser, everything in the host ignores touches by default. This view makes the children react to them,
       * but lets all other touches through to the views behind it.
       */}
      <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
        {children}
      </View>
    </Portal>
  );
}
