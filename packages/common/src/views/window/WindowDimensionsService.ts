import { Dimensions } from "react-native";
import { BusImpl, type Disposer } from "../../basics";
import type { WindowDimensions } from "../../window";

export const WindowDimensionsStatic = {
  getInitialDimensions: (): WindowDimensions => ({
    window: Dimensions.get("window"),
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
    // Browsers hand over the same record each time, with other contents.
    const subscription = Dimensions.addEventListener("change", (dimensions) =>
      this.updates.send({ ...dimensions }),
    );
    return () => subscription.remove();
  }
}
