/*
 * Turns a payment link into the screens the app should show. `prepareRedirection` reads the link,
 * and `prepareForm` then checks the currency and the wallet side by side and returns the form's
 * parameters or an `AddressRedirectError`. That error doesn't fail the redirection: it becomes a
 * parameter of the scan history screen. `prepareForm` can also be called without a redirection, in
 * which case nothing is stored or navigated.
 */
import type { CryptoCurrency, Wallet } from "api";
import {
  type AddressParserImpl,
  type CallOptions,
  type CurrencyStoreImpl,
  type Either,
  type ErrorRepositoryImpl,
  error,
  getCurrencyCode,
  readPositiveDecimal,
  success,
  type WalletStoreService,
} from "common";
import { createCancellationError } from "../../errors";
import {
  AddressRedirectError,
  type CommonNavigationState,
  type RedirectToSendParams,
  RouteKind,
  type RouteParams,
} from "../../navigation/routeModel";
import {
  type AddressHistoryRepositoryImpl,
  findWithdrawalNetwork,
  getDefaultAddressParams,
  SendAddressValidator,
  shouldStoreAddressOnError,
  toAddressRedirectError,
} from "../../wallets";
import { type PaymentReceipt, translateReceiptToUri } from "../paymentLinks";

export type SendFormParams = RouteParams<"PROMPT_OUTPUT_ADDRESS_ROUTE">;

/** Decides what a payment link opens: the send form of the right wallet, or the scan history with an error. */
export class AddressUriHelperImpl {
  private readonly _addressValidator: SendAddressValidator;

  /**
   * The validator gets the same root, so the type joins what the validator needs with what this
   * class uses itself.
   */
  constructor(
    private readonly root: ConstructorParameters<typeof SendAddressValidator>[0] & {
      readonly addressHistoryRepository: Pick<AddressHistoryRepositoryImpl, "add">;
      readonly addressParser: Pick<AddressParserImpl, "parse">;
      readonly currencyStore: Pick<CurrencyStoreImpl, "refreshCryptoCurrencies">;
      readonly errorRepository: ErrorRepositoryImpl;
      readonly walletStore: Pick<WalletStoreService, "refreshWallets">;
    },
  ) {
    this._addressValidator = new SendAddressValidator(root);
  }

  /**
   * A payment that can't be made still resolves to a success, with the scan history as the last
   * route. Callers must not take a success as proof that the send form opens.
   */
  async prepareRedirection(
    params: RedirectToSendParams,
    options: CallOptions = {},
  ): Promise<Either<CommonNavigationState>> {
    // Checked before anything else, so that a call that is already cancelled neither asks the
    // server nor adds to the history.
    if (options.signal?.aborted) {
      return createCancellationError(this.root, options.signal);
    }
    const link = this._readLink(params);
    const form = await this.prepareForm(link, options);
    if (!form.success) {
      return this._showError(link, form.left, options);
    }
    // The link is stored only once the form's parameters are known, because `_showError` decides
    // for itself whether a failed link is stored. The result isn't read, so a failure returned as
    // a value doesn't stop the form from opening.
    await this.root.addressHistoryRepository.add(translateReceiptToUri(link), options);
    // `minFreeWithdrawAmount` comes from the redirect's own parameters, since a parsed link has no
    // such field. For any code other than "BTC" it is undefined.
    return success([
      { route: { kind: RouteKind.LIST_WALLETS_ROUTE } },
      { route: { kind: RouteKind.PROMPT_CRYPTO_TO_SEND_ROUTE } },
      {
        route: {
          kind: RouteKind.PROMPT_OUTPUT_ADDRESS_ROUTE,
          params: {
            ...form.right,
            minFreeWithdrawAmount:
              link.code === "BTC"
                ? getCheckedMinFreeWithdrawalAmount(params.minFreeWithdrawAmount)
                : undefined,
          },
        },
      },
    ]);
  }

  /**
   * Returns the parameters for the send form. Without a `walletId`, the user must have exactly one wallet in the
   * payment's currency.
   */
  async prepareForm(
    { code, address, amount, comment, network }: PaymentReceipt,
    { walletId, ...options }: CallOptions & { walletId?: string } = {},
  ): Promise<Either<SendFormParams, AddressRedirectError>> {
    // Both lookups run at the same time. A given `walletId` skips `getWallet`, and with it the
    // checks for a single wallet and for the address.
    const [crypto, wallet] = await Promise.all([
      this.getCrypto(code, options),
      walletId === undefined ? this.getWallet(address, code, options, network) : success({ id: walletId }),
    ]);
    // The currency's error wins if both lookups fail: an unsupported currency without a wallet
    // gives `UnsupportedCrypto`, not `NoWallet`.
    if (!crypto.success) {
      return crypto;
    }
    // A currency that can be sent may still lack an entry for the requested network. The user then
    // gets the same error as for an unsupported currency.
    const entry = findWithdrawalNetwork(crypto.right, network);
    if (!entry) {
      return error(AddressRedirectError.UnsupportedCrypto);
    }
    return wallet.success
      ? success({
          walletId: wallet.right.id,
          addressTo: address,
          ...getDefaultAddressParams(entry),
          amount,
          comment,
        })
      : wallet;
  }

  /** Returns the currency if it can be sent. */
  async getCrypto(
    code: string | undefined,
    options: CallOptions = {},
  ): Promise<Either<CryptoCurrency, AddressRedirectError>> {
    if (options.signal?.aborted) {
      return error(AddressRedirectError.Aborted);
    }
    if (!code) {
      return error(AddressRedirectError.NoCryptoCode);
    }
    // Whatever made the refresh fail, the result is `NetworkError`, because callers only handle
    // `AddressRedirectError` values.
    const currencies = await this.root.currencyStore.refreshCryptoCurrencies(options);
    if (!currencies.success) {
      return error(AddressRedirectError.NetworkError);
    }
    // An unknown code and a currency with withdrawals turned off give the same error.
    const currency = currencies.right.find((candidate) => candidate.code === code);
    return currency?.options.withdraw ? success(currency) : error(AddressRedirectError.UnsupportedCrypto);
  }

  /**
   * Returns the user's wallet for a currency. Fails if they have none or several, or if the address is missing, invalid
   * or their own.
   */
  async getWallet(
    address: string | undefined,
    code: string | undefined,
    options: CallOptions = {},
    network?: string,
  ): Promise<Either<Wallet, AddressRedirectError>> {
    if (options.signal?.aborted) {
      return error(AddressRedirectError.Aborted);
    }
    if (!code) {
      return error(AddressRedirectError.NoCryptoCode);
    }
    const wallets = await this.root.walletStore.refreshWallets(options);
    if (!wallets.success) {
      return error(AddressRedirectError.NetworkError);
    }
    // With two BTC wallets and one ETH wallet, the code "BTC" puts the first BTC wallet in
    // `wallet` and the second in `others`, which leads to `MultipleWallets`.
    const [wallet, ...others] = wallets.right.filter(({ currency }) => currency === code);
    if (!wallet) {
      return error(AddressRedirectError.NoWallet);
    }
    if (others.length > 0) {
      return error(AddressRedirectError.MultipleWallets);
    }
    // Lets the validator recognize a payment to the very wallet it would be sent from.
    const ownAddresses = wallet.addresses.map((own) => own.address);
    const validatorError = await this._addressValidator
      .validate(address, code, ownAddresses, network, options)
      // `validate` rejects if the currency can't be sent at the moment. Ignore that, because the send form tells the
      // user.
      .catch(() => undefined);
    // Undefined stands for a valid address, and also for a validation that was rejected above.
    return validatorError === undefined ? success(wallet) : error(toAddressRedirectError(validatorError));
  }

  /**
   * Only reads the original payment link in `externalFrom`, if there is one, because the other parameters don't contain
   * its comment.
   */
  private _readLink(params: RedirectToSendParams): PaymentReceipt {
    const { crypto: code, address, amount, addressNetwork: network, externalFrom } = params;
    if (externalFrom === undefined) {
      return { code, address, amount, network };
    }
    // The code is worked out from the whole parsed link and must come after the spread, so that it
    // replaces the link's own `code`.
    const link = this.root.addressParser.parse(externalFrom);
    return { ...link, code: getCurrencyCode(link) };
  }

  /**
   * Leads to the scan history, which receives the address and the error to display.
   */
  private async _showError(
    link: PaymentReceipt,
    redirectError: AddressRedirectError,
    options: CallOptions,
  ): Promise<Either<CommonNavigationState>> {
    // The signal may have been aborted while `prepareForm` was waiting. Without this second check,
    // a cancelled call would still open the history.
    if (options.signal?.aborted) {
      return createCancellationError(this.root, options.signal);
    }
    if (shouldStoreAddressOnError(redirectError)) {
      await this.root.addressHistoryRepository.add(translateReceiptToUri(link), options);
    }
    return success([
      { route: { kind: RouteKind.LIST_WALLETS_ROUTE } },
      {
        route: {
          kind: RouteKind.LIST_QR_CODE_HISTORY_ROUTE,
          params: { address: link.address, error: redirectError },
        },
      },
    ]);
  }
}

/**
 * The text "null" stands for a minimum of "0". Other values, including undefined, go through
 * `readPositiveDecimal`.
 */
function getCheckedMinFreeWithdrawalAmount(text: string | undefined): string | undefined {
  return text === "null" ? "0" : readPositiveDecimal(text);
}
