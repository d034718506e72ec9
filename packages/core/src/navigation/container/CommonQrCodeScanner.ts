import type { JugglerNavigationContainer } from "./JugglerNavigationContainer";

/** The scanner for whoever stands outside of the screens. */
export class CommonQrCodeScannerImpl {
  constructor(
    private readonly root: { readonly navigationContainer: Pick<JugglerNavigationContainer, "ref"> },
  ) {}

  open(): void {
    this.root.navigationContainer.ref?.navigate("ScanQrCodeScanner");
  }
}
