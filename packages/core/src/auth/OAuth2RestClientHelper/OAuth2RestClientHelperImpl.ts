import type { PreSignInBody, RefreshBody, SetPinBody, SignInBody, TwoFaBody } from "api";
import { type Either, maskSecrets, type OAuth2RestClientImpl, type SignOutReasonLog, success } from "common";
import type {
  AuthCredentials,
  DirectCredentials,
  MultiFactorCredentials,
  PreAuthCredentials,
} from "../authResult";
import { fromAuthResult, fromDirectAuthResult, fromPreAuthResult } from "../credentialMappers";

/** The calls of the sign-in service, answering with what the device keeps. */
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

  /** Users who were signed out ask why, and most often it is this call. */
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
