import {
  type AddressParserImpl,
  device,
  type FlashMessageImpl,
  type ParsedAddress,
  reportUnexpectedError,
} from "common";
import type { LocalizationImpl } from "../../localization";
import { type AddressHistoryRepositoryImpl, AddressRedirectError, getOutCurrency } from "../../wallets";
import type { AddressUriHelperImpl } from "../AddressUriHelper";
import { ADDRESS_ERROR_TEXTS } from "../addressErrorTexts";
import { isTransferLink, translateReceiptToUri } from "../paymentLinks";
import { ScannerExit } from "./ScannerExit";

const MESSAGE_TIMEOUT = 6000;

/** Leads from a scanned code to the send form, or to the history of scans with a word on why not. */
export class QrCodeHandlerImpl {
  private _isBusy = false;
  private readonly _exit: ScannerExit;

  constructor(
    private readonly root: ConstructorParameters<typeof ScannerExit>[0] & {
      readonly addressHistoryRepository: Pick<AddressHistoryRepositoryImpl, "add">;
      readonly addressParser: Pick<AddressParserImpl, "parse">;
      readonly addressUriHelper: Pick<AddressUriHelperImpl, "getCrypto" | "getWallet">;
      readonly flashMessage: Pick<FlashMessageImpl, "showMessage">;
      readonly localization: Pick<LocalizationImpl, "getTranslation">;
    },
  ) {
    this._exit = new ScannerExit(root);
  }

  /**
   * Tells whether the text was taken for an address. The scanner goes on reporting codes while one is being
   * handled: those are ignored.
   */
  async handle(text: string): Promise<boolean> {
    if (this._isBusy) {
      return false;
    }
    this._isBusy = true;
    try {
      return await this._handle(text);
    } finally {
      this._isBusy = false;
    }
  }

  private async _handle(text: string): Promise<boolean> {
    const scan = this.root.addressParser.parse(text);
    const added = await this.root.addressHistoryRepository.add(
      (isTransferLink(text) && translateReceiptToUri(scan)) || text,
    );
    if (!added.success) {
      return false;
    }
    device.clipboard.write(scan.address).catch(reportUnexpectedError);
    if (scan.code === undefined) {
      this._showError(AddressRedirectError.NoCryptoCode);
      return false;
    }
    if (!this._exit.returnToSendForm({ addressTo: scan.address, amount: scan.amount })) {
      await this._openSendForm(scan);
    }
    return true;
  }

  private async _openSendForm({ address, code, amount, network }: ParsedAddress): Promise<void> {
    const [crypto, wallet] = await Promise.all([
      this.root.addressUriHelper.getCrypto(code),
      this.root.addressUriHelper.getWallet(address, code, {}, network),
    ]);
    if (!crypto.success) {
      this._showError(crypto.left);
      return;
    }
    const entry = getOutCurrency(crypto.right, network);
    if (!entry) {
      this._showError(AddressRedirectError.UnsupportedCrypto);
    } else if (!wallet.success) {
      this._showError(wallet.left);
    } else {
      this._exit.openSendForm({
        walletId: wallet.right.id,
        addressTo: address,
        addressNetwork: entry.network,
        addressCurrency: entry.currency,
        amount,
      });
    }
  }

  private _showError(error: AddressRedirectError): void {
    const key = ADDRESS_ERROR_TEXTS[error];
    if (key) {
      this.root.flashMessage.showMessage({
        title: this.root.localization.getTranslation(key),
        variant: error === AddressRedirectError.NoCryptoCode ? "success" : "danger",
        timeout: MESSAGE_TIMEOUT,
      });
    }
    this._exit.openHistory();
  }
}
