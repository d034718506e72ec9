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
  /** Covers what lies below the layer, until it is disposed. `onUncovered` runs once that can have the focus again. */
  cover: (layer: number, onUncovered?: Disposer) => Disposer;
}

export const OUTERMOST: Place = { layer: 0, cover: (_layer, onUncovered = () => {}) => onUncovered };

/** In which layer a view lies. */
export const PlaceContext = createContext(OUTERMOST);

export const IsUnderDialogContext = createContext(false);

/** Whether a dialog lies over the view: screen readers don't come there, and its live regions are silent. */
export const useIsUnderDialog = () => useContext(IsUnderDialogContext);

/**
 * Draws its children over one another, topmost last. Each lets touches through wherever it draws nothing. A dialog in one
 * of them keeps screen readers from those below: a phone's reader would go on under it.
 */
export function Layers({ children }: { children: ReactNode }) {
  const outer = useContext(PlaceContext);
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
  // Browsers don't focus what is inert, so wait until the layers have been rendered without the dialog.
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
      // The Tab key of a browser doesn't lead there either.
      {...{ inert: isCovered }}
      // Else a phone takes the screens out of the window and puts them back whenever this changes.
      collapsable={false}
    >
      <IsUnderDialogContext value={isUnderDialog}>
        <PlaceContext value={useMemo(() => ({ layer, cover }), [layer, cover])}>{children}</PlaceContext>
      </IsUnderDialogContext>
    </View>
  );
}

/**
 * While shown, the caller covers all that lies below its layer. It takes the focus in `takeFocus`, which returns how to give
 * it back.
 */
export function useCoverLayersBelow(isShown: boolean, takeFocus: () => Disposer | undefined): void {
  const { layer, cover } = useContext(PlaceContext);
  useEffect(() => (isShown ? cover(layer, takeFocus()) : undefined), [isShown, layer, cover, takeFocus]);
}
