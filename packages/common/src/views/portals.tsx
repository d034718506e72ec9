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
       * The host lets touches through to the views behind it. Wrap the children in a view, because otherwise they would
       * let touches through, too.
       */}
      <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
        {children}
      </View>
    </Portal>
  );
}
