import {
  type AppWindowStateService,
  formatQuery,
  TaskCounter,
  type TransactionReportHelperImpl,
} from "common";
import dayjs from "dayjs";
import { action, computed, makeObservable, observableRef, runInAction } from "mobx";
import type { AccountStoreService } from "../account";
import type { StatementFiles } from "../platform";

/**
 * Downloads, shares and opens the statement that the user requested last. Ignores the results of earlier requests,
 * because they may belong to another user.
 *
 * The URL of a statement contains its token, so don't log it. Don't log errors either, because they may contain the
 * URL.
 */
export class MobileTransactionReportImpl {
  private readonly _actions = new TaskCounter();
  private _failedToken?: string = undefined;
  private _loaded?: { url: string; token: string } = undefined;

  constructor(
    private readonly root: {
      readonly accountStore: Pick<AccountStoreService, "account">;
      readonly appWindowState: Pick<AppWindowStateService, "untilActive">;
      readonly configuration: { readonly values: { readonly tovrinWalletRestApiUrl: string } };
      readonly transactionReportHelper: Pick<TransactionReportHelperImpl, "token">;
    },
    private readonly _files: StatementFiles,
  ) {
    makeObservable<this, "_failedToken" | "_loaded">(this, {
      _failedToken: observableRef,
      _loaded: observableRef,
      isError: computed,
      isCanOpenFile: computed,
      resetReportUrl: action,
    });
  }

  get isLoading(): boolean {
    return this._actions.isRunning;
  }

  /** Whether the last attempt to download, share or open this statement failed. */
  get isError(): boolean {
    return this._failedToken !== undefined && this._failedToken === this._token;
  }

  get isCanOpenFile(): boolean {
    return this._loaded !== undefined && this._loaded.token === this._token;
  }

  readonly shareReport = (): Promise<void> =>
    this._run((token) =>
      this._files.share(this._createAddress(token), createFileName(), async () => {
        await this.root.appWindowState.untilActive();
        // Don't share the file if the user has signed out or requested another statement in the meantime.
        return token === this._token;
      }),
    );

  readonly downloadReport = (): Promise<void> =>
    this._run(async (token) => {
      const url = await this._files.download(this._createAddress(token), createFileName());
      runInAction(() => {
        this._loaded = { url, token };
      });
    });

  readonly openReport = (): Promise<void> =>
    this._run(async () => {
      if (this._loaded && this.isCanOpenFile) {
        await this._files.open(this._loaded.url);
      }
    });

  resetReportUrl(): void {
    this._loaded = undefined;
  }

  private get _token(): string {
    return this.root.transactionReportHelper.token ?? "";
  }

  private _createAddress(token: string): string {
    const { accountStore, configuration } = this.root;
    const query = formatQuery({ token, account_id: accountStore.account?.id ?? "" });
    return `${configuration.values.tovrinWalletRestApiUrl}api/v1/reports?${query}`;
  }

  private async _run(act: (token: string) => Promise<void>): Promise<void> {
    // Ignore taps while an earlier action is running.
    if (this.isLoading) {
      return;
    }
    const token = this._token;
    this._setFailedToken(undefined);
    await this._actions.run(() => act(token).catch(() => this._setFailedToken(token)));
  }

  private _setFailedToken(token: string | undefined): void {
    runInAction(() => {
      this._failedToken = token;
    });
  }
}

function createFileName(): string {
  return `tovrinwallet-report-${dayjs().format("YYYY-MM-DD-HH-mm-ss")}.pdf`;
}
