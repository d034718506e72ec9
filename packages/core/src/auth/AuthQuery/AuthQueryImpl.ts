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
import type { JsonKeyValueStoreImpl } from "../../platform";
import {
  type AuthCredentials,
  type AuthResult,
  NO_LOCAL_RECORD,
  RECORD_EXPIRED,
  toAuthResult,
  UNAUTHORIZED,
} from "../authResult";
import type { JwtHelperImpl } from "../JwtHelper";

export const CREDENTIALS_KEY = "auth2";

/** How far the sign-in has come, by what the device keeps. */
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
    const { errorRepository, jsonSecureKeyValueStore, jwtHelper, signOutReasonLog, time } = this.root;
    const now = time.now();
    const stored = await jsonSecureKeyValueStore.get(CREDENTIALS_KEY);
    if (!stored.success) {
      return stored;
    }
    if (stored.right === undefined) {
      signOutReasonLog.write("UNAUTHORIZED - no local record");
      return success({ kind: UNAUTHORIZED, reason: NO_LOCAL_RECORD });
    }
    if (!isCredentials(stored.right)) {
      return error(
        errorRepository.create({ kind: UNKNOWN_ERROR, description: "The credential record is damaged" }),
      );
    }
    const credentials = stored.right;
    const isExpired = jwtHelper.isExpired(getDecidingToken(credentials), now);
    if (!isExpired.success) {
      return isExpired;
    }
    if (isExpired.right) {
      signOutReasonLog.write(`UNAUTHORIZED - the token of the record has expired, now is ${now}`);
      return success({ kind: UNAUTHORIZED, reason: RECORD_EXPIRED });
    }
    return success(toAuthResult(credentials));
  }
}

function getDecidingToken(credentials: AuthCredentials): string {
  return credentials.isDirect ? credentials.refreshToken : credentials.multiFactorToken;
}

function isCredentials(value: unknown): value is AuthCredentials {
  return (
    isRecord(value) && typeof (value.isDirect ? value.refreshToken : value.multiFactorToken) === "string"
  );
}
