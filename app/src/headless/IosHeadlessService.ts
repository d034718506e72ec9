import { type Disposer, wrap } from "common";
import { makeObservable, observableRef, runInAction } from "mobx";
import { AppState } from "react-native";
import { pushService } from "../platform/messaging";
import type { HeadlessService } from "./ConstantHeadlessService";

/**
 * iOS may start the app only to deliver a message. In this case, the app counts as running without a user interface
 * until it has been in the foreground.
 */
export class IosHeadlessService implements HeadlessService {
  initialized = false;
  isHeadless = false;

  constructor() {
    makeObservable(this, { initialized: observableRef, isHeadless: observableRef });
  }

  async getIsHeadless(): Promise<boolean> {
    return AppState.currentState !== "active" && ((await pushService?.getIsHeadless()) ?? false);
  }

  subscribe(): Disposer {
    let isOver = false;
    const settle = (isHeadless: boolean) => {
      if (!isOver) {
        runInAction(() => {
          this.isHeadless = isHeadless;
          this.initialized = true;
        });
      }
    };
    void wrap(() => this.getIsHeadless()).then((answer) => settle(answer.success && answer.right));
    const listener = AppState.addEventListener("change", (state) => {
      if (state === "active") {
        settle(false);
        stop();
      }
    });
    const stop = () => {
      isOver = true;
      listener.remove();
    };
    return stop;
  }
}
