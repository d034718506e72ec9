import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Portal, PortalHost as TeleportHost } from "react-native-teleport";

export { PortalProvider } from "react-native-teleport";

/** The place where the children of the portals of the same name show. Phones take touches only within its bounds. */
export function PortalHost({ name }: { name: string }) {
  return <TeleportHost name={name} style={StyleSheet.absoluteFill} />;
}

export function ButtonPortal({ portalKey, children }: { portalKey: string; children?: ReactNode }) {
  return (
    <Portal hostName={portalKey}>
      {/* Hosts let touches through, and what they hold would too. */}
      <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
        {children}
      </View>
    </Portal>
  );
}
