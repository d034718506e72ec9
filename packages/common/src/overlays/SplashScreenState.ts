import { actionBound, makeObservable, observable } from "mobx";

export class SplashScreenStateImpl {
  animationFinished = false;

  constructor() {
    makeObservable(this, { animationFinished: observable, onAnimationFinished: actionBound });
  }

  onAnimationFinished(): void {
    this.animationFinished = true;
  }
}
