import type { AppStateHelperService, JsonKeyValueStoreImpl } from "core";
import { action, actionBound, makeObservable, observable, observableRef, runInAction } from "mobx";

export type TutorialStepName = "buy-tutorial-step-1" | "buy-tutorial-step-2" | "buy-tutorial-step-3";

/** What a step of the tour points at. */
export interface TutorialStep {
  name: TutorialStepName;
  /** In the window, grown by the paddings. */
  layout: { x: number; y: number; width: number; height: number };
  /** The target keeps clear of the dimming and can be used. */
  semiTransparent: boolean;
  /** For a target under the dimming: what a press on it does. */
  onPress?: () => void;
}

const VISITED_KEY = "tutorialVisited";

/** The guided tour of buying crypto: which step is on screen, and whether it may show. */
export class TutorialState {
  isVisible = false;
  currentStep?: TutorialStepName = undefined;
  readonly steps = observable.map<TutorialStepName, TutorialStep>({}, { deep: false });

  constructor(
    private readonly root: {
      readonly appStateHelper: Pick<AppStateHelperService, "isReadyToShowUserInterface">;
      readonly jsonKeyValueStore: Pick<JsonKeyValueStoreImpl, "get" | "set">;
    },
  ) {
    makeObservable(this, {
      isVisible: observable,
      currentStep: observableRef,
      setIsVisible: actionBound,
      setCurrentStep: actionBound,
      registerStep: actionBound,
      unregisterStep: actionBound,
      leaveStep: action,
    });
  }

  /** What the tour draws now. */
  get shownStep(): TutorialStep | undefined {
    return this.isVisible && this.currentStep ? this.steps.get(this.currentStep) : undefined;
  }

  /** Whether it covers the app. */
  get isModal(): boolean {
    return this.shownStep?.semiTransparent === false;
  }

  setIsVisible(isVisible: boolean): void {
    this.isVisible = isVisible;
  }

  setCurrentStep(name: TutorialStepName | undefined): void {
    this.currentStep = name;
  }

  /** The next screen may have named its own step already. */
  leaveStep(name: TutorialStepName): void {
    if (this.currentStep === name) {
      this.currentStep = undefined;
    }
  }

  registerStep(step: TutorialStep): void {
    this.steps.set(step.name, step);
  }

  unregisterStep(name: TutorialStepName): void {
    this.steps.delete(name);
  }

  /** Shows the tour unless it was seen. For a user who was never offered it, it stays as it is. */
  async readVisited(): Promise<void> {
    const stored = await this.root.jsonKeyValueStore.get(VISITED_KEY);
    // A sign-in screen may have come meanwhile.
    const { isReadyToShowUserInterface } = this.root.appStateHelper;
    if (isReadyToShowUserInterface && stored.success && typeof stored.right === "boolean") {
      runInAction(() => {
        this.isVisible = !stored.right;
      });
    }
  }

  /** The user has seen enough. */
  readonly close = async (): Promise<void> => {
    // Before the store answers: the tour must not stay for a slow one.
    this.setIsVisible(false);
    await this.root.jsonKeyValueStore.set(VISITED_KEY, true);
  };

  /** Begins the tour anew. The next screen with a step shows it. */
  readonly restart = async (): Promise<void> => {
    await this.root.jsonKeyValueStore.set(VISITED_KEY, false);
    this.setIsVisible(true);
  };
}
