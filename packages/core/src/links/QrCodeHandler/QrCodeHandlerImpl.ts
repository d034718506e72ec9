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
import { type Payment, ScannerNavigation } from "./ScannerNavigation";

const MESSAGE_TIMEOUT = 6000;
/** Matches text that may be an address of a currency whose addresses the app can't recognize, such as Litecoin. */
const UNKNOWN_ADDRESS = /^[a-z\d]{20,}$/i;

type SendTarget = { isOpenForm: true; params: Payment } | { isOpenForm: false; params: SendFormParams };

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
    const target = await this.findTarget(text, this._scannerNavigation.sendFormParams);
    if (scanner && scanner === this._scannerNavigation.scanner) {
      if (!target.success) {
        this._showError(target.left);
      } else if (target.right.isOpenForm) {
        this._scannerNavigation.returnToSendForm(target.right.params);
      } else {
        this._scannerNavigation.openSendForm(target.right.params);
      }
    }
    return scan.kind !== undefined || (target.success && target.right.isOpenForm);
  }

  /** Finds the send form for a payment link or an address: the one that is already open, or a new one. */
  async findTarget(
    text: string,
    form?: Partial<SendFormParams>,
  ): Promise<Either<SendTarget, AddressRedirectError>> {
    const scan = this.root.addressParser.parse(text);
    const isAddress = scan.kind !== undefined || UNKNOWN_ADDRESS.test(text);
    const isForForm = form !== undefined && isAddress && this._matchesWallet(scan, form);
    if (isForForm && (scan.network === undefined || scan.network === form.addressNetwork)) {
      const { address: addressTo, amount, comment } = scan;
      // Clear the fee and `minFreeWithdrawAmount`, because both belong to the previous payment. Only clear the comment
      // if the recipient changes.
      const isOther = Boolean(form.addressTo) && form.addressTo !== addressTo;
      const memo = comment || isOther ? { comment } : {};
      const costs = { fee: undefined, minFreeWithdrawAmount: undefined };
      return success({ isOpenForm: true, params: { addressTo, amount, ...costs, ...memo } });
    }
    const params = await this.root.addressUriHelper.prepareForm(
      { ...scan, code: getCurrencyCode(scan) },
      { walletId: isForForm ? form.walletId : undefined },
    );
    return params.success ? success({ isOpenForm: false, params: params.right }) : params;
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
