import { batchDisposers, type Disposer } from "common";
import {
  Children,
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from "react";
import { StyleSheet, View } from "react-native";

export interface Place {
  layer: number;
  /**
   * Marks all layers under the given one as covered until the returned function is called. After that, `onUncovered`
   * runs as soon as the views in those layers can receive the focus again.
   */
  cover: (layer: number, onUncovered?: Disposer) => Disposer;
}

export const OUTERMOST: Place = { layer: 0, cover: (_layer, onUncovered = () => {}) => onUncovered };

/** The layer that a view is in. */
export const LayerContext = createContext(OUTERMOST);

export const IsUnderDialogContext = createContext(false);

/** Whether a dialog covers the view. If so, screen readers can't reach the view, and its live regions are silent. */
export const useIsUnderDialog = () => useContext(IsUnderDialogContext);

/**
 * Renders its children on top of one another, with the last one at the top. Touches pass through the areas that a child
 * doesn't cover.
 *
 * While a child contains a dialog, the children under it are hidden from screen readers. Without this, a phone's screen
 * reader would continue with them after reading the dialog.
 */
export function Layers({ children }: { children: ReactNode }) {
  const outer = useContext(LayerContext);
  const [dialogs, setDialogs] = useState<readonly { layer: number }[]>([]);
  const uncovering = useRef<Disposer[]>([]);
  const cover = useCallback<Place["cover"]>(
    (layer, onUncovered = () => {}) => {
      const dialog = { layer };
      setDialogs((others) => [...others, dialog]);
      return batchDisposers(outer.cover(outer.layer), () => {
        uncovering.current.push(onUncovered);
        setDialogs((all) => all.filter((one) => one !== dialog));
      });
    },
    [outer],
  );
  // Before returning the focus, wait until the layers have been rendered without the dialog, because browsers can't
  // focus inert elements.
  useEffect(() => batchDisposers(...uncovering.current.splice(0))(), [dialogs]);
  return Children.map(children, (child, layer) => (
    <Layer layer={layer} cover={cover} isCovered={dialogs.some((dialog) => dialog.layer > layer)}>
      {child}
    </Layer>
  ));
}

function Layer({ layer, cover, isCovered, children }: Place & { isCovered: boolean; children: ReactNode }) {
  const isUnderDialog = useIsUnderDialog() || isCovered;
  return (
    <View
      style={StyleSheet.absoluteFill}
      pointerEvents="box-none"
      aria-hidden={isCovered}
      // In browsers, this also keeps the Tab key out of covered layers.
      {...{ inert: isCovered }}
      // Without this, phones remove the screens from the window and add them again whenever `isCovered` changes.
      collapsable={false}
    >
      <IsUnderDialogContext value={isUnderDialog}>
        <LayerContext value={useMemo(() => ({ layer, cover }), [layer, cover])}>{children}</LayerContext>
      </IsUnderDialogContext>
    </View>
  );
}

/**
 * Marks all layers under the caller's layer as covered while `isShown` is true. Calls `takeFocus` first. If `takeFocus`
 * returns a function, that function restores the focus afterwards.
 */
export function useCoverLowerLayers(isShown: boolean, takeFocus: () => Disposer | undefined): void {
  const { layer, cover } = useContext(LayerContext);
  useEffect(() => (isShown ? cover(layer, takeFocus()) : undefined), [isShown, layer, cover, takeFocus]);
}
