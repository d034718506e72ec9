import { base64 } from "@scure/base";
import type { JsonRpcResult } from "api";
import {
  type AppWindowStateService,
  type AuthStateService,
  BIOMETRICS_ERROR,
  type CryptoImpl,
  type Disposer,
  type Either,
  type ErrorRepositoryImpl,
  FULFILLED,
  type JsonRpcCaller,
  success,
} from "common";
import { action, makeObservable, observable, reaction } from "mobx";
import {
  AUTHORIZED,
  type AuthResult,
  BiometricAuthKind,
  type LocalAuthClientService,
  PRE_AUTH,
} from "../auth";
import type { JsonRpcServerService } from "../connection";
import { runDeviceOperation } from "../errors";
import type { LocalizationImpl } from "../localization";
import type { BiometricKeys, BiometricPrompt } from "../platform";

/** Sent with a protected call instead of a one-time code. */
export interface BiometricConfirmation {
  payload: string;
  serverSignature: string;
  biometrySignature: string;
}

/**
 * The text that the device signs to check whether its keys still work. The server doesn't accept this signature for
 * anything.
 */
const TRIAL = "trial";

/**
 * How long to wait for the answer to a prompt after the app has returned to the foreground, in milliseconds. Some
 * phones put the app into the background while they show the prompt, so the answer may only arrive after the app has
 * returned.
 */
const MAX_ANSWER_DELAY = 1000;

/** Lets the user sign in and confirm operations with a fingerprint or their face. */
export class MobileBiometricsService {
  private _keysExist = false;
  /** Used to check that a text to sign comes from the server. The server sends this key on every new connection. */
  private _serverPublicKey?: string;

  constructor(
    private readonly root: {
      readonly appWindowState: Pick<AppWindowStateService, "isInBackground">;
      readonly authHelper: Pick<LocalAuthClientService, "signInByBiometrics">;
      readonly authState: Pick<AuthStateService<AuthResult>, "latest">;
      readonly crypto: Pick<CryptoImpl, "verifyEd25519">;
      readonly errorRepository: ErrorRepositoryImpl;
      readonly localization: Pick<LocalizationImpl, "getTranslation">;
      readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
      readonly tovrinWalletJsonRpcServer: Pick<JsonRpcServerService, "notification">;
    },
    readonly biometrics: BiometricKeys,
  ) {
    makeObservable<this, "_keysExist" | "_setKeysExist">(this, {
      _keysExist: observable,
      _setKeysExist: action,
    });
  }

  get localKeysExist(): boolean {
    return this._keysExist;
  }

  subscribe(): Disposer {
    void this._findKeys();
    return this.root.tovrinWalletJsonRpcServer.notification("init", ({ server_public_key }) => {
      this._serverPublicKey = server_public_key || this._serverPublicKey;
    });
  }

  isSensorAvailable(): Promise<boolean> {
    return this.biometrics.isSensorAvailable();
  }

  isEnrolled(): Promise<boolean> {
    return this.biometrics.isEnrolled();
  }

  async getKeysExist(): Promise<boolean> {
    return (await this.biometrics.getPublicKey()) !== undefined;
  }

  /** Replaces any existing keys. Returns the public key. */
  async createKeys(): Promise<string> {
    const publicKey = await this.biometrics.create();
    this._setKeysExist(true);
    return publicKey;
  }

  async createSignature({
    payload,
    ...prompt
  }: BiometricPrompt & { payload: string }): Promise<Either<string>> {
    const signature = await this._ask(() => this.biometrics.sign(payload, prompt));
    if (!signature.success) {
      // Check whether the keys still exist, because the system invalidates them when the user adds a fingerprint.
      await this._findKeys();
    }
    return signature;
  }

  /** Asks for a fingerprint or face. If the system has invalidated the keys, `localKeysExist` is `false` afterwards. */
  async simplePrompt(prompt: BiometricPrompt): Promise<Either<boolean>> {
    if (this._keysExist) {
      const signature = await this.createSignature({ ...prompt, payload: TRIAL });
      if (signature.success || this._keysExist) {
        return signature.success ? success(true) : signature;
      }
    }
    return this._ask(async () => {
      await this.biometrics.confirm(prompt);
      return true;
    });
  }

  /**
   * Signs the user in with a fingerprint or face. Rejects if the user can't sign in at the moment. The result of the
   * sign-in isn't returned, but reported by `authHelper`.
   */
  async signInByBiometric(): Promise<void> {
    const state = this.root.authState.latest;
    if (state?.status !== FULFILLED) {
      throw new Error("cannot signIn by signature when authState is not fulfilled");
    }
    const request = getSignInRequest(state.result);
    if (!request) {
      throw new Error("cannot signIn by signature when not in PRE_AUTH or AUTHORIZED state");
    }
    const { localization, authHelper } = this.root;
    const signature = await this.createSignature({
      promptMessage: localization.getTranslation("identity.verifyByBiometrics.promptMessage"),
      cancelButtonText: localization.getTranslation("identity.verifyByBiometrics.cancelLabel"),
      payload: request.token,
    });
    if (signature.success) {
      void authHelper.signInByBiometrics({ ...request, signature: signature.right });
    }
  }

  /**
   * Asks the user to confirm a call of `method` with a fingerprint or face. Doesn't ask if `isStillWanted` returns
   * `false`, for example because the user has left the screen. Returns `undefined` if there is no confirmation, because
   * the user can still enter a one-time code.
   */
  async getBiometricPayloadAndSign(
    method: string,
    isStillWanted = () => true,
  ): Promise<BiometricConfirmation | undefined> {
    if (this._serverPublicKey === undefined) {
      return undefined;
    }
    const { localization, tovrinWalletJsonRpcClient } = this.root;
    const answer = await tovrinWalletJsonRpcClient.call("accounts.biometry.get_action_payload", {
      action: method,
    });
    if (!answer.success || !isStillWanted() || !this._isFromServer(answer.right)) {
      return undefined;
    }
    const { payload, server_signature } = answer.right;
    const signature = await this.createSignature({
      promptMessage: localization.getTranslation("confirmWithBiometric"),
      cancelButtonText: localization.getTranslation("enter2FaCode"),
      payload,
    });
    return signature.success
      ? { payload, serverSignature: server_signature, biometrySignature: signature.right }
      : undefined;
  }

  /** Checks that the payload comes from the server, because the user must not sign anything else. */
  private _isFromServer({
    payload,
    server_signature,
  }: JsonRpcResult<"accounts.biometry.get_action_payload">): boolean {
    try {
      return this.root.crypto.verifyEd25519(
        base64.decode(server_signature),
        base64.decode(payload),
        base64.decode(this._serverPublicKey ?? ""),
      );
    } catch {
      return false;
    }
  }

  private async _ask<T>(operation: () => Promise<T>): Promise<Either<T>> {
    const { appWindowState } = this.root;
    const absence = new AbortController();
    // Don't ask while the app is in the background, because Android would never answer the prompt.
    if (appWindowState.isInBackground) {
      absence.abort();
    }
    // Android drops an open prompt when the user leaves, so stop waiting soon after they have returned.
    const stop = reaction(
      () => appWindowState.isInBackground,
      (isInBackground) => {
        if (!isInBackground) {
          setTimeout(() => absence.abort(), MAX_ANSWER_DELAY);
        }
      },
    );
    const answer = await runDeviceOperation(this.root, BIOMETRICS_ERROR, operation, absence.signal);
    stop();
    return answer;
  }

  private async _findKeys(): Promise<void> {
    try {
      this._setKeysExist(await this.getKeysExist());
    } catch {
      // Ignore the error, because a device without a key store has no keys.
    }
  }

  private _setKeysExist(keysExist: boolean): void {
    this._keysExist = keysExist;
  }
}

function getSignInRequest({ kind, credentials }: AuthResult) {
  switch (kind) {
    case PRE_AUTH:
      return { kind: BiometricAuthKind.SignIn, token: credentials.multiFactorToken };
    case AUTHORIZED:
      return { kind: BiometricAuthKind.Refresh, token: credentials.refreshToken };
    default:
      return undefined;
  }
}
