import { batchDisposers, type Disposer, PathImpl, splitByPrefix, TaskCounter } from "common";
import { action, makeObservable, observable, reaction, runInAction } from "mobx";
import type { AccountStoreService } from "../../account";
import type { AppStateHelperService } from "../../auth";
import type { LocationSource } from "../../platform";

/** Collects marketing tags from the links that open the app, and adds them to the user's account. */
export class TagIdentificationService {
  private readonly _tags = observable.set<string>();
  private readonly _calls = new TaskCounter();

  constructor(
    private readonly root: {
      readonly accountStore: Pick<AccountStoreService, "update">;
      readonly appStateHelper: Pick<AppStateHelperService, "isReadyToMakeRequests">;
      readonly locationSource: LocationSource;
    },
  ) {
    makeObservable<this, "_addTagsOf">(this, { _addTagsOf: action });
  }

  subscribe(): Disposer {
    void this._readInitialLink();
    return batchDisposers(
      reaction(
        () => this.root.appStateHelper.isReadyToMakeRequests && !this._calls.isRunning && this._tags.size > 0,
        (isDue) => {
          if (isDue) {
            void this._calls.run(() => this._send());
          }
        },
        { fireImmediately: true },
      ),
      this.root.locationSource.updates.listen((link) => this._addTagsOf(link)),
    );
  }

  private async _readInitialLink(): Promise<void> {
    const link = await this.root.locationSource.getInitial();
    if (link.success && link.right !== undefined) {
      this._addTagsOf(link.right);
    }
  }

  private _addTagsOf(link: string): void {
    for (const tag of getTags(link)) {
      this._tags.add(tag);
    }
  }

  /**
   * Tags that arrive during a call are sent with the next one. Tags that were sent are removed, even if the call fails.
   */
  private async _send(): Promise<void> {
    const tags = [...this._tags];
    await this.root.accountStore.update({ tags });
    runInAction(() => {
      for (const tag of tags) {
        this._tags.delete(tag);
      }
    });
  }
}

/**
 * Returns the tags of a link, such as "summer" and "promo" for "?tag=[summer,promo]". Ignores the tags if the link also
 * has a value for "new_user".
 */
function getTags(link: string): string[] {
  const [, path] = splitByPrefix(link) ?? [];
  const { tag, new_user: newUser } = (path !== undefined && PathImpl.parse(path).params) || {};
  return tag?.[0] && !newUser?.[0] ? tag[0].replaceAll(/[[\]]/g, "").split(",") : [];
}
