import { actionBound, makeObservable, observable } from "mobx";

export enum LoadingIndicatorStatus {
  Inactive,
  Active,
}

/** The spinner that covers the whole app. */
export class LoadingIndicatorImpl {
  loadingStatus = LoadingIndicatorStatus.Inactive;

  constructor() {
    makeObservable(this, { loadingStatus: observable, setLoadingStatus: actionBound });
  }

  setLoadingStatus(status: LoadingIndicatorStatus): void {
    this.loadingStatus = status;
  }
}
