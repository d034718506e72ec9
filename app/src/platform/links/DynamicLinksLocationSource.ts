import { BusImpl, type Either, type ErrorRepositoryImpl, error, UNKNOWN_ERROR } from "common";
import type { LocationSource } from "core";

/**
 * Never provides a link, because the service for dynamic links no longer exists. If an old dynamic link still opens the
 * app, `MobileInternalLocationService` provides it, like any other link.
 */
export class DynamicLinksLocationSourceService implements LocationSource {
  readonly updates = new BusImpl<[link: string]>();

  constructor(private readonly root: { readonly errorRepository: ErrorRepositoryImpl }) {}

  async getInitial(): Promise<Either<string>> {
    return error(
      this.root.errorRepository.create({ kind: UNKNOWN_ERROR, description: "There is no initial url" }),
    );
  }

  subscribe(): void {}
}
