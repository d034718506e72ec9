import type { PreSignInBody, RefreshBody, SetPinBody, SignInBody, TwoFaBody } from "api";
import { type Either, maskSecrets, type OAuth2RestClientImpl, type SignOutReasonLog, success } from "common";
import type {
  AuthCredentials,
  DirectCredentials,
  MultiFactorCredentials,
  PreAuthCredentials,
} from "../authResult";
import { fromAuthResult, fromDirectAuthResult, fromPreAuthResult } from "../credentialMappers";

/** Calls the sign-in endpoints, and converts their answers into the credentials that the device stores. */
export class OAuth2RestClientHelperImpl {
  constructor(
    private readonly root: {
      readonly oAuth2RestClient: Pick<OAuth2RestClientImpl, keyof OAuth2RestClientImpl>;
      readonly signOutReasonLog: Pick<SignOutReasonLog, "write">;
    },
  ) {}

  async preSignIn(body: PreSignInBody): Promise<Either<PreAuthCredentials>> {
    return map(await this.root.oAuth2RestClient.preSignIn(body), fromPreAuthResult);
  }

  async signInBySetPin(body: SetPinBody): Promise<Either<MultiFactorCredentials | DirectCredentials>> {
    return map(await this.root.oAuth2RestClient.signInBySetPin(body), fromAuthResult);
  }

  async signIn(body: SignInBody): Promise<Either<MultiFactorCredentials | DirectCredentials>> {
    return map(await this.root.oAuth2RestClient.signInByPin(body), fromAuthResult);
  }

  async twoFa(body: TwoFaBody): Promise<Either<DirectCredentials>> {
    return map(await this.root.oAuth2RestClient.twoFa(body), fromDirectAuthResult);
  }

  /** Requests new tokens. Logs the result, because a failed refresh may explain why a user was signed out. */
  async refresh(body: RefreshBody): Promise<Either<DirectCredentials>> {
    const { oAuth2RestClient, signOutReasonLog } = this.root;
    signOutReasonLog.write("refresh called");
    const answer = await oAuth2RestClient.refresh(body);
    signOutReasonLog.write(
      answer.success ? "refresh success" : `refresh failed - ${JSON.stringify(maskSecrets(answer.left))}`,
    );
    return map(answer, fromDirectAuthResult);
  }
}

function map<A, C extends AuthCredentials>(answer: Either<A>, toCredentials: (answer: A) => C): Either<C> {
  return answer.success ? success(toCredentials(answer.right)) : answer;
}
