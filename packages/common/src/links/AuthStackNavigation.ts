/*
 * Reduces navigation states to the focused route's name, and announces it only when it changes.
 */
import { BusImpl } from "../basics";

interface NavigationState {
  index?: number;
  routes: readonly { name: string }[];
}

/** Tracks which sign-in screen is visible. */
export class AuthStackNavigationImpl {
  readonly updates = new BusImpl<[string | undefined]>();
  private _route?: string;

  readonly setAuthStackRoute = (navState?: NavigationState): void => {
    // Without an index, -1 picks the last route; an empty list gives `undefined`.
    const route = navState?.routes.at(navState.index ?? -1)?.name;
    if (route !== this._route) {
      this._route = route;
      this.updates.send(route);
    }
  };

  getAuthStackRoute(): string | undefined {
    return this._route;
  }
}
