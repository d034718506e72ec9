import { ButtonPortal, PortalHost } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { createContext, type ReactNode, useContext, useId, useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { useIsTopScreen } from "../../helpers/screenFocus";
import { IsAboveKeyboardContext } from "../layouts/AboveKeyboard";
import { IsUnderDialogContext, LayerContext, Layers, OUTERMOST, useIsUnderDialog } from "./Layers";

const HostContext = createContext({
  name: "",
  place: OUTERMOST,
  isUnderDialog: false,
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
});

/** Renders its children. Any `Overlay` inside this host appears on top of them. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const name = useId();
  return (
    <Layers>
      <Area name={name} isUnderDialog={useIsUnderDialog()}>
        {children}
      </Area>
      <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
        <PortalHost name={name} />
      </View>
    </Layers>
  );
}

interface AreaProps {
  name: string;
  isUnderDialog: boolean;
  children: ReactNode;
}

function Area({ name, isUnderDialog, children }: AreaProps) {
  const { layer, cover } = useContext(LayerContext);
  const insets = useSafeAreaInsets();
  const host = useMemo(
    () => ({ name, place: { layer: layer + 1, cover }, isUnderDialog, insets }),
    [name, layer, cover, isUnderDialog, insets],
  );
  return <HostContext value={host}>{children}</HostContext>;
}

/**
 * Renders its children on top of all screens in the surrounding `OverlayHost`, in a layer as large as the window. If
 * another screen opens on top, for example from a notification, the children disappear until the user returns.
 */
export const Overlay = observer(function Overlay({ children }: { children: ReactNode }) {
  const { width, height } = useRoot().windowDimensionsState.window;
  const { name, place, isUnderDialog, insets } = useContext(HostContext);
  if (!useIsTopScreen()) {
    return null;
  }
  return (
    <ButtonPortal portalKey={name}>
      <View style={[styles.corner, { width, height }]} pointerEvents="box-none">
        <LayerContext value={place}>
          {/*
           * Don't inherit this value from the screen that renders the overlay. A dialog in the overlay covers that
           * screen, but not the overlay itself.
           */}
          <IsUnderDialogContext value={isUnderDialog}>
            {/*
             * The page may be inside a frame that already applies the safe area insets. The overlay is outside that
             * frame, so it needs the insets of the host.
             */}
            <SafeAreaInsetsContext value={insets}>
              <IsAboveKeyboardContext value={false}>{children}</IsAboveKeyboardContext>
            </SafeAreaInsetsContext>
          </IsUnderDialogContext>
        </LayerContext>
      </View>
    </ButtonPortal>
  );
});

const styles = StyleSheet.create({ corner: { position: "absolute", top: 0, left: 0 } });
