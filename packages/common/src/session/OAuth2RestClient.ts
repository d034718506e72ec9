/*
 * Posts the bodies of the sign-in, second-factor and token refresh requests through one REST
 * client, and passes its answers on unchanged, so a failure arrives as an `Either`. Both PIN
 * endpoints can answer with either type of result, which `isMultiFactorResult` tells apart.
 */
import type {
  DirectAnswer,
  MultiFactorAnswer,
  PreSignInAnswer,
  PreSignInBody,
  RefreshBody,
  SetPinBody,
  SignInBody,
  TwoFaBody,
} from "api";
import type { Either } from "../basics";
import { RestClient, type RestClientRoot } from "../connection";

/** Calls the sign-in endpoints. */
export class OAuth2RestClientImpl {
  private readonly _client: RestClient;

  constructor(root: RestClientRoot) {
    this._client = new RestClient(root);
  }

  preSignIn(body: PreSignInBody): Promise<Either<PreSignInAnswer>> {
    return this._client.post("api/v1/auth/pre_sign_in", body);
  }

  signInBySetPin(body: SetPinBody): Promise<Either<MultiFactorAnswer | DirectAnswer>> {
    return this._client.post("api/v1/auth/set_pin", body);
  }

  signInByPin(body: SignInBody): Promise<Either<MultiFactorAnswer | DirectAnswer>> {
    return this._client.post("api/v1/auth/sign_in", body);
  }

  twoFa(body: TwoFaBody): Promise<Either<DirectAnswer>> {
    return this._client.post("api/v1/auth/two_fa", body);
  }

  refresh(body: RefreshBody): Promise<Either<DirectAnswer>> {
    return this._client.post("api/v1/auth/refresh", body);
  }
}

/** Whether the sign-in still needs a second factor. */
export function isMultiFactorResult(answer: MultiFactorAnswer | DirectAnswer): answer is MultiFactorAnswer {
  // The value is checked as well as the key, so an answer whose `multi_factor_token` is `null` or
  // empty counts as a `DirectAnswer`.
  return "multi_factor_token" in answer && Boolean(answer.multi_factor_token);
}
