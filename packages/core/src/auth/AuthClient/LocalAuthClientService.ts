import type { Language } from "api";
import {
  BUSY_ERROR,
  BusImpl,
  type DeviceIdentificationStateImpl,
  type Either,
  type ErrorObject,
  type ErrorRepositoryImpl,
  error,
  type JsonRpcCaller,
  RouterImpl,
  type SignOutReasonLog,
  type TimeImpl,
  toISODateString,
  UNKNOWN_ERROR,
  unwrap,
  wrap,
} from "common";
import { ErrorRecognizerStatic } from "../../errors";
import type { SessionContextProvider } from "../../platform";
import type { JsonKeyValueStoreImpl } from "../../storage";
import { type AuthQueryImpl, CREDENTIALS_KEY } from "../AuthQuery";
import {
  AUTHORIZED,
  type AuthCredentials,
  type AuthResult,
  MULTI_FACTOR,
  NO_LOCAL_RECORD,
  PRE_AUTH,
  type PreAuthCredentials,
  toAuthResult,
  UNAUTHORIZED,
} from "../authResult";
import { fromAuthResult } from "../credentialMappers";
import type { JwtHelperImpl } from "../JwtHelper";
import type { OAuth2RestClientHelperImpl } from "../OAuth2RestClientHelper";
import {
  type AuthClientEvents,
  type AuthRequests,
  type AuthResponses,
  BiometricAuthKind,
  type BiometricRequest,
  COMPLETE_LINKAGE,
  type LinkageAnswer,
  type OtpInput,
  PRE_SIGN_IN,
  type ProviderAnswer,
  RESET,
  SIGN_IN_BY_BIOMETRICS,
  SIGN_IN_BY_OTP,
  SIGN_IN_BY_PIN,
  SIGN_IN_BY_REFRESH_TOKEN,
  SIGN_OUT,
  TOUCH,
} from "./AuthClientEvents";

/** How long to wait for the server's answer before signing the user out anyway, in milliseconds. */
const SIGN_OUT_TIMEOUT = 5000;

/** Signs the user in and out. While one operation is running, others fail with `BUSY_ERROR`. */
export class LocalAuthClientService implements AuthClientEvents {
  readonly requests = new RouterImpl<AuthRequests>();
  readonly responses = new RouterImpl<AuthResponses>();
  readonly errors = new BusImpl<[ErrorObject]>();
  private _running?: keyof AuthRequests;
  private _clockDistance = 0;

  constructor(
    private readonly root: {
      readonly authQuery: Pick<AuthQueryImpl, "query">;
      readonly deviceIdentification: Pick<DeviceIdentificationStateImpl, "getDeviceId" | "spoofDeviceId">;
      readonly errorRepository: ErrorRepositoryImpl;
      readonly jsonKeyValueStore: Pick<JsonKeyValueStoreImpl, "set">;
      readonly jsonSecureKeyValueStore: Pick<JsonKeyValueStoreImpl, "set" | "delete">;
      readonly jwtHelper: Pick<JwtHelperImpl, "getClockDistance">;
      readonly log: { write(content: { body: string }): void };
      readonly oAuth2RestClientHelper: Pick<OAuth2RestClientHelperImpl, keyof OAuth2RestClientHelperImpl>;
      readonly sentryLog: { write(text: string): void };
      readonly sessionContextProvider: SessionContextProvider;
      readonly signOutReasonLog: Pick<SignOutReasonLog, "write">;
      readonly systemLanguageProvider: { getLanguage(): Language };
      readonly time: TimeImpl;
      readonly tovrinWalletJsonRpcClient: JsonRpcCaller & { cancelCalls(): void };
    },
  ) {}

  /**
   * How many milliseconds the server's clock was ahead of the device's when the latest tokens were received. It's 0 while
   * no user is signed in.
   */
  get clockDistance(): number {
    return this._clockDistance;
  }

  /** Whether the user is being signed out. This takes a while if the server answers slowly. */
  get isSigningOut(): boolean {
    return this._running === SIGN_OUT;
  }

  subscribe(): void {
    void this.reset();
  }

  reset(): Promise<Either<AuthResult>> {
    return this._run(RESET, [], () => unwrap(this.getInitialState()));
  }

  getInitialState(): Promise<Either<AuthResult>> {
    return this.root.authQuery.query();
  }

  preSignIn(answer: ProviderAnswer): Promise<Either<AuthResult>> {
    return this._run(PRE_SIGN_IN, [answer], () => unwrap(this.unsafePreSignIn(answer)));
  }

  /** Like `preSignIn`, but doesn't send events, and works even if another operation is running. */
  unsafePreSignIn(answer: ProviderAnswer): Promise<Either<AuthResult>> {
    return wrap(async () => {
      const { oAuth2RestClientHelper, systemLanguageProvider } = this.root;
      const body = { ...(await this._getDevice()), ...answer, lang: systemLanguageProvider.getLanguage() };
      return this._store(await unwrap(oAuth2RestClientHelper.preSignIn(body)));
    });
  }

  signInBySetPin(pin: string): Promise<Either<AuthResult>> {
    return this._run(SIGN_IN_BY_PIN, [pin], async () => {
      const [device, state] = await Promise.all([wrap(() => this._getDevice()), this.root.authQuery.query()]);
      const body = { ...unwrap(device), pin };
      const { kind, credentials } = unwrap(state);
      if (kind !== PRE_AUTH) {
        throw this._createError("Cannot get pre auth response");
      }
      const { multiFactorToken } = credentials;
      const answer = await this.root.oAuth2RestClientHelper.signInBySetPin({
        ...body,
        multi_factor_token: multiFactorToken,
      });
      if (!answer.success && ErrorRecognizerStatic.isPinAlreadySet(answer.left)) {
        // The server has already stored a PIN, but the app never received the confirmation. Sign in with the PIN
        // instead of setting it.
        const known: PreAuthCredentials = { ...credentials, hasPin: true };
        await unwrap(this.root.jsonSecureKeyValueStore.set(CREDENTIALS_KEY, known));
        return this._signIn(multiFactorToken, { pin });
      }
      return this._store(unwrap(answer));
    });
  }

  signInByPin(pin: string): Promise<Either<AuthResult>> {
    return this._run(SIGN_IN_BY_PIN, [pin], async () => {
      const { kind, credentials } = await unwrap(this.root.authQuery.query());
      if (kind === AUTHORIZED) {
        return this._refresh(credentials.refreshToken, { pin });
      }
      if (kind === PRE_AUTH) {
        return this._signIn(credentials.multiFactorToken, { pin });
      }
      throw this._createError("Cannot sign in");
    });
  }

  signInByBiometrics(request: BiometricRequest): Promise<Either<AuthResult>> {
    const proof = { biometry_signature: request.signature };
    return this._run(SIGN_IN_BY_BIOMETRICS, [request], () =>
      request.kind === BiometricAuthKind.SignIn
        ? this._signIn(request.token, proof)
        : this._refresh(request.token, proof),
    );
  }

  signInByOtp(input: OtpInput): Promise<Either<AuthResult>> {
    return this._run(SIGN_IN_BY_OTP, [input], async () => {
      const state = await unwrap(this.root.authQuery.query());
      if (state.kind === UNAUTHORIZED) {
        return state;
      }
      if (state.kind !== MULTI_FACTOR) {
        throw this._createError("Cannot sign in by OTP without multifactor token");
      }
      const device = await this._getDevice();
      return this._store(
        await unwrap(
          this.root.oAuth2RestClientHelper.twoFa({
            ...device,
            multi_factor_token: state.credentials.multiFactorToken,
            ...("code" in input ? input : { biometry_signature: input.signature }),
            utc_2fa: toISODateString(this.root.time.now()),
          }),
        ),
      );
    });
  }

  /** Takes over a session of another device. For developers. */
  signInByRefreshToken(pin: string, refreshToken: string, deviceId: string): Promise<Either<AuthResult>> {
    return this._run(SIGN_IN_BY_REFRESH_TOKEN, [refreshToken, deviceId], async () => {
      await unwrap(this.root.deviceIdentification.spoofDeviceId(deviceId));
      return this._refresh(refreshToken, { pin });
    });
  }

  completeLinkage(answer: LinkageAnswer): Promise<Either<AuthResult>> {
    return this._run(COMPLETE_LINKAGE, [answer], () => this._store(fromAuthResult(answer)));
  }

  /** Remembers that a new user has seen the congratulations screen. */
  touch(): Promise<Either<AuthResult>> {
    return this._run(TOUCH, [], async () => {
      const state = await unwrap(this.root.authQuery.query());
      if (state.kind !== PRE_AUTH) {
        throw this._createError("state can be touched only when PRE_AUTH");
      }
      if (!state.credentials.isNew) {
        return state;
      }
      const credentials: PreAuthCredentials = { ...state.credentials, isNew: false, isFirstSignIn: true };
      void this.root.jsonKeyValueStore.set("tutorialVisited", false);
      await unwrap(this.root.jsonSecureKeyValueStore.set(CREDENTIALS_KEY, credentials));
      return { kind: PRE_AUTH, credentials };
    });
  }

  /** If `local` is set, only this device forgets the session, and the server keeps it. */
  signOut({ local, reason }: { local?: boolean; reason?: string } = {}): Promise<Either<AuthResult>> {
    return this._run(SIGN_OUT, [local], async () => {
      // Cancel pending calls. Otherwise, their errors would appear on the next user's screens.
      this.root.tovrinWalletJsonRpcClient.cancelCalls();
      // Delete the credentials before calling the server, so that the user is signed out even if they close the app
      // immediately.
      const forgotten = this.root.jsonSecureKeyValueStore.delete(CREDENTIALS_KEY);
      if (!local) {
        this._log(`Deleting session, ${reason ?? "No reason provided"}`);
        await this.root.tovrinWalletJsonRpcClient.call("sessions.delete", {}, { timeout: SIGN_OUT_TIMEOUT });
      }
      await unwrap(forgotten);
      return { kind: UNAUTHORIZED, reason: NO_LOCAL_RECORD };
    });
  }

  private async _run<K extends keyof AuthRequests>(
    kind: K,
    args: AuthRequests[K],
    work: () => Promise<AuthResult>,
  ): Promise<Either<AuthResult>> {
    if (this._running) {
      return error(this.root.errorRepository.create({ kind: BUSY_ERROR }));
    }
    this._running = kind;
    this.requests.send(kind, ...args);
    const result = await wrap(work);
    if (result.success) {
      this._clockDistance = result.right.credentials?.clockDistance ?? 0;
      this.responses.send(result.right.kind, result.right);
    } else {
      this.errors.send(result.left);
    }
    this._running = undefined;
    return result;
  }

  private async _signIn(
    token: string,
    proof: { pin: string } | { biometry_signature: string },
  ): Promise<AuthResult> {
    const body = { ...(await this._getDevice()), multi_factor_token: token, ...proof };
    return this._store(await unwrap(this.root.oAuth2RestClientHelper.signIn(body)));
  }

  private async _refresh(
    token: string,
    proof: { pin: string } | { biometry_signature: string },
  ): Promise<AuthResult> {
    const body = { ...(await this._getDevice()), token, ...proof };
    return this._store(await unwrap(this.root.oAuth2RestClientHelper.refresh(body)));
  }

  private async _getDevice() {
    const device_id = await unwrap(this.root.deviceIdentification.getDeviceId());
    return { ...this.root.sessionContextProvider.getContext(), device_id };
  }

  private async _store(received: AuthCredentials): Promise<AuthResult> {
    const { jsonSecureKeyValueStore, jwtHelper, time } = this.root;
    // Read the server's time from a token that has just been issued. The refresh token can be weeks old, because the
    // server may return the same one again.
    const newToken = received.isDirect ? received.accessToken : received.multiFactorToken;
    const clockDistance = jwtHelper.getClockDistance(newToken, time.now());
    const credentials = { ...received, clockDistance };
    await unwrap(jsonSecureKeyValueStore.set(CREDENTIALS_KEY, credentials));
    if (credentials.isPreAuth) {
      void jsonSecureKeyValueStore.set("hasRemoteChannel", credentials.hasRemote2faChannels);
    }
    return toAuthResult(credentials);
  }

  private _createError(description: string): ErrorObject {
    return this.root.errorRepository.create({ kind: UNKNOWN_ERROR, description });
  }

  private _log(text: string): void {
    this.root.log.write({ body: text });
    this.root.signOutReasonLog.write(text);
    this.root.sentryLog.write(text);
  }
}
