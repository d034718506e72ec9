import type { AuthStateService, BaseFreshTokenStateImpl } from "common";
import type { AuthResult } from "../authResult";

export type FreshTokenRoot = ConstructorParameters<typeof BaseFreshTokenStateImpl>[0] & {
  readonly authState: Pick<AuthStateService<AuthResult>, "latest">;
};
