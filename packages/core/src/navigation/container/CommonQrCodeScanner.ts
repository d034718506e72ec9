import type { JugglerNavigationContainer } from "./JugglerNavigationContainer";

/** Opens the scanner from code that isn't part of a screen. */
export class CommonQrCodeScannerImpl {
  constructor(
    private readonly root: { readonly navigationContainer: Pick<JugglerNavigationContainer, "ref"> },
  ) {}

  open(): void {
    this.root.navigationContainer.ref?.navigate("ScanQrCodeScanner");
  }
}
