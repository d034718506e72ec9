import { ROOT } from "../routeModel";
import type { JugglerNavigationContainer } from "./JugglerNavigationContainer";

/** The room that the app has on the screen. */
export class CommonAppViewportImpl {
  /** Whether it is a small window over another page. */
  readonly isPopup = false;

  constructor(
    private readonly root: { readonly navigationContainer: Pick<JugglerNavigationContainer, "ref"> },
  ) {}

  /** Begins anew with the first screen. */
  expand(): void {
    this.root.navigationContainer.ref?.resetRoot({ routes: [{ name: ROOT }] });
  }
}
