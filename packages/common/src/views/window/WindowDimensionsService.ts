import { Dimensions } from "react-native";
import { BusImpl, type Disposer } from "../../basics";
import type { WindowDimensions } from "../../window";

export const WindowDimensionsStatic = {
  getInitialDimensions: (): WindowDimensions => ({
    window: Dimensions.get("window"),
    screen: Dimensions.get("screen"),
  }),
};

export class WindowDimensionsService {
  readonly updates = new BusImpl<[WindowDimensions]>();

  get latest(): WindowDimensions {
    return WindowDimensionsStatic.getInitialDimensions();
  }

  subscribe(): Disposer {
    // In a browser, every event has the same object with new content, so copy it.
    const subscription = Dimensions.addEventListener("change", (dimensions) =>
      this.updates.send({ ...dimensions }),
    );
    return () => subscription.remove();
  }
}
