import type { AppStateHelperService, JsonKeyValueStoreImpl } from "core";
import { action, actionBound, makeObservable, observable, observableRef, runInAction } from "mobx";

export type TutorialStepName = "buy-tutorial-step-1" | "buy-tutorial-step-2" | "buy-tutorial-step-3";

/** The view that a step of the tour points at. */
export interface TutorialStep {
  name: TutorialStepName;
  /** Relative to the window. Includes the padding around the target. */
  layout: { x: number; y: number; width: number; height: number };
  /** Whether the user can press the target itself, because the tour doesn't cover it. */
  semiTransparent: boolean;
  /**
   * Called when the user presses the target while the tour covers it. Not called if `semiTransparent` is true, because
   * the target then handles the press itself.
   */
  onPress?: () => void;
}

const VISITED_KEY = "tutorialVisited";

/** The guided tour of buying crypto. Knows the current step, and whether the tour is visible. */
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

  /** The step that is visible now. */
  get shownStep(): TutorialStep | undefined {
    return this.isVisible && this.currentStep ? this.steps.get(this.currentStep) : undefined;
  }

  /** Whether the tour covers the whole app. */
  get isModal(): boolean {
    return this.shownStep?.semiTransparent === false;
  }

  setIsVisible(isVisible: boolean): void {
    this.isVisible = isVisible;
  }

  setCurrentStep(name: TutorialStepName | undefined): void {
    this.currentStep = name;
  }

  /** Clears the current step if it is still the given one. The next screen may already have set its own step. */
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

  /**
   * Shows the tour if it is unfinished on this device. The app starts it when a new user leaves the congratulations
   * screen. It is finished when the user closes or completes it.
   */
  async readVisited(): Promise<void> {
    const stored = await this.root.jsonKeyValueStore.get(VISITED_KEY);
    // Change nothing if a sign-in screen has opened in the meantime.
    const { isReadyToShowUserInterface } = this.root.appStateHelper;
    if (isReadyToShowUserInterface && stored.success && typeof stored.right === "boolean") {
      runInAction(() => {
        this.isVisible = !stored.right;
      });
    }
  }

  /** Called when the user closes or completes the tour. */
  readonly close = async (): Promise<void> => {
    // Hide the tour before saving that the user has seen it, because saving may take a while.
    this.setIsVisible(false);
    await this.root.jsonKeyValueStore.set(VISITED_KEY, true);
  };

  /**
   * Starts the tour, even if the user has already seen it. It appears as soon as the current screen contains one of its
   * steps.
   */
  readonly restart = async (): Promise<void> => {
    await this.root.jsonKeyValueStore.set(VISITED_KEY, false);
    this.setIsVisible(true);
  };
}
