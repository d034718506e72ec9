import {
  type Either,
  type ErrorRepositoryImpl,
  error,
  isRecord,
  type SignOutReasonLog,
  success,
  type TimeImpl,
  UNKNOWN_ERROR,
} from "common";
import type { JsonKeyValueStoreImpl } from "../../storage";
import {
  type AuthCredentials,
  type AuthResult,
  getLongestLivedToken,
  NO_LOCAL_RECORD,
  RECORD_EXPIRED,
  toAuthResult,
  UNAUTHORIZED,
} from "../authResult";
import type { JwtHelperImpl } from "../JwtHelper";

export const CREDENTIALS_KEY = "auth2";

/** Reads the stored credentials to find out whether the user is signed in, or which step of the sign-in comes next. */
export class AuthQueryImpl {
  constructor(
    private readonly root: {
      readonly errorRepository: ErrorRepositoryImpl;
      readonly jsonSecureKeyValueStore: Pick<JsonKeyValueStoreImpl, "get">;
      readonly jwtHelper: Pick<JwtHelperImpl, "isExpired">;
      readonly signOutReasonLog: Pick<SignOutReasonLog, "write">;
      readonly time: TimeImpl;
    },
  ) {}

  async query(): Promise<Either<AuthResult>> {
    const now = this.root.time.now();
    const stored = await this.root.jsonSecureKeyValueStore.get(CREDENTIALS_KEY);
    return stored.success ? this._validateRecord(stored.right, now) : stored;
  }

  private _validateRecord(stored: unknown, now: number): Either<AuthResult> {
    const { errorRepository, jwtHelper, signOutReasonLog } = this.root;
    if (stored === undefined) {
      signOutReasonLog.write("UNAUTHORIZED - no local record");
      return success({ kind: UNAUTHORIZED, reason: NO_LOCAL_RECORD });
    }
    if (!isCredentials(stored)) {
      return error(
        errorRepository.create({ kind: UNKNOWN_ERROR, description: "The stored credentials are damaged" }),
      );
    }
    const isExpired = jwtHelper.isExpired(getLongestLivedToken(stored), now + (stored.clockDistance ?? 0));
    if (!isExpired.success) {
      return isExpired;
    }
    // Reject an unreadable access token, too. Otherwise, the app would wait forever for a connection.
    const access = stored.isDirect ? jwtHelper.isExpired(stored.accessToken, now) : isExpired;
    if (!access.success) {
      return access;
    }
    if (isExpired.right) {
      signOutReasonLog.write(`UNAUTHORIZED - the stored token has expired, now is ${now}`);
      return success({ kind: UNAUTHORIZED, reason: RECORD_EXPIRED });
    }
    return success(toAuthResult(stored));
  }
}

function isCredentials(value: unknown): value is AuthCredentials {
  return (
    isRecord(value) && typeof (value.isDirect ? value.refreshToken : value.multiFactorToken) === "string"
  );
}
