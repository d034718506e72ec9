import type { DirectAnswer, MultiFactorAnswer } from "api";
import type { Either } from "../basics";

type LinkageAnswer = MultiFactorAnswer | DirectAnswer;

/** Signs in with what the server answered after another way to sign in was linked to the account. */
export class AccountLinkageHandlerImpl {
  constructor(
    private readonly root: {
      readonly authClient: { completeLinkage(answer: LinkageAnswer): Promise<Either<unknown>> };
    },
  ) {}

  handle(answer: LinkageAnswer): Promise<Either<unknown>> {
    return this.root.authClient.completeLinkage(answer);
  }
}
