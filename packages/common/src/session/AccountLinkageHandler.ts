import type { DirectAnswer, MultiFactorAnswer } from "api";
import type { Either } from "../basics";

type LinkageAnswer = MultiFactorAnswer | DirectAnswer;

/** Signs the user in with the server's answer, after they have linked another sign-in method to their account. */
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
