import {
  type AddressParserImpl,
  device,
  type Either,
  type FlashMessageImpl,
  getCurrencyCode,
  type ParsedAddress,
  reportUnexpectedError,
  success,
  TaskCounter,
  type WalletStoreService,
} from "common";
import type { LocalizationImpl } from "../../localization";
import { AddressRedirectError, isTokenTransferLink } from "../../navigation/routeModel";
import type { AddressHistoryRepositoryImpl } from "../../wallets";
import type { AddressUriHelperImpl, SendFormParams } from "../AddressUriHelper";
import { ADDRESS_ERROR_TEXTS } from "../addressErrorTexts";
import { translateReceiptToUri } from "../paymentLinks";
import { ScannerNavigation } from "./ScannerNavigation";

const MESSAGE_TIMEOUT = 6000;
/** Matches text that may be an address of a currency whose addresses the app can't recognize, such as Litecoin. */
const UNKNOWN_ADDRESS = /^[a-z\d]{20,}$/i;
/** Clears the parameters of the open form that belong to the previous payment. */
const NO_EARLIER_CHOICES = {
  fee: undefined,
  feeChangeDisabled: undefined,
  isEditable: undefined,
  minFreeWithdrawAmount: undefined,
};

/**
 * Opens the send form for a scanned QR code. If that isn't possible, opens the scan history and shows a message, for
 * example that the user has no wallet for the currency.
 */
export class QrCodeHandlerImpl {
  private readonly _scans = new TaskCounter();
  private readonly _scannerNavigation: ScannerNavigation;

  constructor(
    private readonly root: ConstructorParameters<typeof ScannerNavigation>[0] & {
      readonly addressHistoryRepository: Pick<AddressHistoryRepositoryImpl, "add">;
      readonly addressParser: Pick<AddressParserImpl, "parse">;
      readonly addressUriHelper: Pick<AddressUriHelperImpl, "prepareForm">;
      readonly flashMessage: Pick<FlashMessageImpl, "showMessage">;
      readonly localization: Pick<LocalizationImpl, "getTranslation">;
      readonly walletStore: Pick<WalletStoreService, "getWalletById">;
    },
  ) {
    this._scannerNavigation = new ScannerNavigation(root);
  }

  /**
   * Returns whether the text was accepted as an address. The scanner reports QR codes continuously, so new ones are
   * ignored while an earlier one is still being handled.
   */
  async handle(text: string): Promise<boolean> {
    return !this._scans.isRunning && this._scans.run(() => this._handle(text));
  }

  private async _handle(text: string): Promise<boolean> {
    const { scanner } = this._scannerNavigation;
    const scan = this.root.addressParser.parse(text);
    await this.root.addressHistoryRepository.add(
      (isTokenTransferLink(text) && translateReceiptToUri(scan)) || text,
    );
    device.clipboard.write(scan.address).catch(reportUnexpectedError);
    const params = await this.getFormParams(text, this._scannerNavigation.sendFormParams);
    if (scanner && scanner === this._scannerNavigation.scanner) {
      if (params.success) {
        this._scannerNavigation.showSendForm(params.right);
      } else {
        this._showError(params.left);
      }
    }
    return scan.kind !== undefined || params.success;
  }

  /**
   * Returns the parameters of the send form for a payment link or an address. If the form is already open, pass its
   * parameters as `form`. If the payment matches the form's currency and network, the result only contains the
   * parameters that change. Otherwise, it contains all parameters.
   */
  async getFormParams(
    text: string,
    form?: Partial<SendFormParams>,
  ): Promise<Either<Partial<SendFormParams>, AddressRedirectError>> {
    const scan = this.root.addressParser.parse(text);
    const isAddress = scan.kind !== undefined || UNKNOWN_ADDRESS.test(text);
    const isForForm = form !== undefined && isAddress && this._matchesWallet(scan, form);
    if (isForForm && (scan.network === undefined || scan.network === form.addressNetwork)) {
      const { address: addressTo, amount, comment } = scan;
      const changesRecipient = Boolean(form.addressTo) && form.addressTo !== addressTo;
      return success({
        addressTo,
        amount,
        ...NO_EARLIER_CHOICES,
        ...((comment || changesRecipient) && { comment }),
      });
    }
    const params = await this.root.addressUriHelper.prepareForm(
      { ...scan, code: getCurrencyCode(scan) },
      { walletId: isForForm ? form.walletId : undefined },
    );
    return params.success ? success({ ...params.right, ...NO_EARLIER_CHOICES }) : params;
  }

  private _matchesWallet({ code }: ParsedAddress, { walletId }: Partial<SendFormParams>): boolean {
    return code === undefined || code === this.root.walletStore.getWalletById(walletId)?.currency;
  }

  private _showError(redirectError: AddressRedirectError): void {
    this.root.flashMessage.showMessage({
      title: this.root.localization.getTranslation(ADDRESS_ERROR_TEXTS[redirectError]),
      variant: redirectError === AddressRedirectError.NoCryptoCode ? "success" : "danger",
      timeout: MESSAGE_TIMEOUT,
    });
    this._scannerNavigation.openHistory();
  }
}
