import { Dimensions } from "react-native";
import { BusImpl, type Disposer } from "../../basics";
import type { Size, WindowDimensions } from "../../overlays";

let widestWindow = Number.POSITIVE_INFINITY;

/** For an app that takes only a column of a wide window. Called before anything asks for sizes. */
export function limitWindowWidth(width: number): void {
  widestWindow = width;
}

function toAppWindow({ width, height }: Size): Size {
  return { width: Math.min(width, widestWindow), height };
}

export const WindowDimensionsStatic = {
  getInitialDimensions: (): WindowDimensions => ({
    window: toAppWindow(Dimensions.get("window")),
    screen: Dimensions.get("screen"),
  }),
};

/** Tells the sizes of the app's window and of the screen when they change. */
export class WindowDimensionsService {
  readonly updates = new BusImpl<[WindowDimensions]>();

  get latest(): WindowDimensions {
    return WindowDimensionsStatic.getInitialDimensions();
  }

  subscribe(): Disposer {
    const subscription = Dimensions.addEventListener("change", ({ window, screen }) =>
      this.updates.send({ window: toAppWindow(window), screen }),
    );
    return () => subscription.remove();
  }
}
