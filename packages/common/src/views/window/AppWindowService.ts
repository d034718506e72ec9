import { AppState, type AppStateStatus } from "react-native";
import { batchDisposers, type Disposer, RouterImpl } from "../../basics";
import {
  APP_WINDOW_ACTIVE,
  APP_WINDOW_BACKGROUND,
  APP_WINDOW_BLUR,
  APP_WINDOW_FOCUS,
  APP_WINDOW_INACTIVE,
  type AppWindowEvents,
  type AppWindowStatus,
} from "../../window";
import { listenToWindowFocus } from "./windowFocus";

const STATUSES: Partial<Record<AppStateStatus, AppWindowStatus>> = {
  active: APP_WINDOW_ACTIVE,
  inactive: APP_WINDOW_INACTIVE,
  background: APP_WINDOW_BACKGROUND,
};

/** Reports when the user leaves the app and comes back. */
export class AppWindowService {
  readonly updates = new RouterImpl<AppWindowEvents>();

  /** Read from the system, because the user may have left the app while it was starting. */
  get status(): AppWindowStatus {
    return STATUSES[AppState.currentState] ?? APP_WINDOW_ACTIVE;
  }

  subscribe(): Disposer {
    const subscription = AppState.addEventListener("change", (state) => {
      const status = STATUSES[state];
      if (status) {
        this.updates.send(status);
      }
    });
    return batchDisposers(
      // In Node, react-native-web returns no subscription.
      () => subscription?.remove(),
      listenToWindowFocus((isFocused) => this.updates.send(isFocused ? APP_WINDOW_FOCUS : APP_WINDOW_BLUR)),
    );
  }
}
