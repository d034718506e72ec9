/*
 * Opens the QR code scanner screen by its route name. Does nothing while no navigation container
 * is mounted.
 */
import type { JugglerNavigationContainer } from "./JugglerNavigationContainer";

export class CommonQrCodeScannerImpl {
  constructor(
    private readonly root: { readonly navigationContainer: Pick<JugglerNavigationContainer, "ref"> },
  ) {}

  open(): void {
    this.root.navigationContainer.ref?.navigate("ScanQrCodeScanner");
  }
}
