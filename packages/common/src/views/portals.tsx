import type { ReactNode } from "react";
import { View } from "react-native";
import { Portal, PortalHost as TeleportHost } from "react-native-teleport";

export { PortalProvider } from "react-native-teleport";

/** The place where the children of the portals of the same name show. */
export function PortalHost({ name }: { name: string }) {
  return <TeleportHost name={name} />;
}

export function ButtonPortal({ portalKey, children }: { portalKey: string; children?: ReactNode }) {
  return (
    <Portal hostName={portalKey}>
      {/* Hosts let touches through, and what they hold would too. */}
      <View pointerEvents="box-none">{children}</View>
    </Portal>
  );
}
