import { ROOT } from "../routeModel";
import type { JugglerNavigationContainer } from "./JugglerNavigationContainer";

/** The area that the app occupies on the screen. */
export class CommonAppViewportImpl {
  /** Whether the app runs in a popup on top of a web page. */
  readonly isPopup = false;

  constructor(
    private readonly root: { readonly navigationContainer: Pick<JugglerNavigationContainer, "ref"> },
  ) {}

  /** Closes all screens and starts over with the first one. */
  expand(): void {
    this.root.navigationContainer.ref?.resetRoot({ routes: [{ name: ROOT }] });
  }
}
