import { base32nopad } from "@scure/base";
import { type SendCodeBody, type SessionContext, TwoFaProviderKind } from "api";
import { makeObservable, observableRef, runInAction } from "mobx";
import { type Either, error, formatQuery, randomBytes, success, UNKNOWN_ERROR, wrap } from "../basics";
import { type JsonRpcCaller, RestClient, type RestClientRoot } from "../connection";

export const TOTP = "totp";
export const SHA1 = "SHA1";

const SECRET_LENGTH = 20;

interface OtpRoot extends RestClientRoot {
  readonly authState: {
    readonly latest?: { readonly result?: { readonly credentials?: { readonly multiFactorToken?: string } } };
  };
  readonly deviceIdentification: { getDeviceId(): Promise<Either<string>> };
  readonly sessionContextProvider: { getContext(): SessionContext };
  readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
}

/**
 * Asks the server to send one-time codes through Telegram, and creates secret keys and setup links for authenticator
 * apps.
 */
export class OtpImpl {
  private readonly _restClient: RestClient;
  /** The number of seconds until the user can request another code. Screens count down, and then call `reset`. */
  telegramOtpInterval = 0;

  constructor(private readonly root: OtpRoot) {
    this._restClient = new RestClient(root);
    makeObservable(this, { telegramOtpInterval: observableRef });
  }

  /** Lets the user request another code immediately. */
  reset(): void {
    this._setTelegramOtpInterval(0);
  }

  /** While two-factor authentication is off, the server needs the `secret` that the codes are generated from. */
  async requestOptToTelegram(secret?: string): Promise<Either> {
    const answer = await this.root.tovrinWalletJsonRpcClient.call("accounts.totp.channels.send_code", {
      ...(secret && { secret }),
      check_throttle: true,
    });
    if (!answer.success) {
      return answer;
    }
    const undelivered = answer.right.messages.find((message) => message.error?.code === "unknown_error");
    if (undelivered) {
      return error(this.root.errorRepository.create({ kind: UNKNOWN_ERROR, raw: undelivered }));
    }
    this._setTelegramOtpInterval(answer.right.interval);
    return success();
  }

  /** Requests a code during the sign-in, when there is no socket yet. */
  async requestOptToTelegramViaRest(): Promise<Either> {
    const token = this._signIn;
    if (token === undefined) {
      return error(
        this.root.errorRepository.create({
          kind: UNKNOWN_ERROR,
          description: "No sign-in is waiting for a code",
        }),
      );
    }
    const deviceId = await this.root.deviceIdentification.getDeviceId();
    if (!deviceId.success) {
      return deviceId;
    }
    const body: SendCodeBody = {
      ...this.root.sessionContextProvider.getContext(),
      device_id: deviceId.right,
      multi_factor_token: token,
    };
    const answer = await this._restClient.post<{ interval?: number } | null>("api/v1/auth/send_code", body);
    if (!answer.success) {
      return answer;
    }
    this._setTelegramOtpInterval(answer.right?.interval ?? 0);
    return success();
  }

  /** Lets the server send codes through Telegram, even if two-factor authentication isn't on yet. */
  async setTelegramChannel(): Promise<Either> {
    const answer = await this.root.tovrinWalletJsonRpcClient.call("accounts.totp.channels.set", {
      add_to_channels: [TwoFaProviderKind.Telegram],
    });
    return answer.success ? success() : answer;
  }

  async removeTelegramChannel(): Promise<Either> {
    const answer = await this.root.tovrinWalletJsonRpcClient.call("accounts.totp.channels.set", {
      delete_from_channels: [TwoFaProviderKind.Telegram],
    });
    return answer.success ? success() : answer;
  }

  generateSecret(): Promise<Either<string>> {
    return wrap(() => base32nopad.encode(randomBytes(SECRET_LENGTH)));
  }

  formAuthenticatorLink(
    type: typeof TOTP,
    options: { accountName: string; issuer: string; algorithm: typeof SHA1; secret: string; digits: number },
  ): string {
    const { accountName, issuer, algorithm, secret, digits } = options;
    const label = `${encodeURIComponent(issuer)}:${encodeURIComponent(accountName)}`;
    return `otpauth://${type}/${label}?${formatQuery({ secret, issuer, algorithm, digits })}`;
  }

  private _setTelegramOtpInterval(seconds: number): void {
    runInAction(() => {
      this.telegramOtpInterval = seconds;
    });
  }

  /** The token of the sign-in that is waiting for a code. */
  private get _signIn(): string | undefined {
    return this.root.authState.latest?.result?.credentials?.multiFactorToken;
  }
}
