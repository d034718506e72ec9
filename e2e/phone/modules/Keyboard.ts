import type { Phone } from "../Phone";
import type { ViewTree } from "../screen/ViewTree";

/** The height of the open keyboard in points, including the system bar below it. */
const HEIGHT = 300;
/**
 * Milliseconds. The simulated keyboard opens and closes immediately, but reports this duration to the app, as a real
 * keyboard does.
 */
const DURATION = 250;

/**
 * Simulates the on-screen keyboard, which opens when a field gets the focus, and covers the lower part of the window.
 */
export class Keyboard {
  private height = 0;
  private field = 0;

  readonly module = {
    dismiss: () => this.views.command(this.field, "blur", []),
    viewPositionInWindow: async (tag: number) => {
      const { left, top, width, height } = this.views.getPlace(tag);
      return { x: left, y: top, width, height };
    },
  };

  constructor(
    private readonly phone: Phone,
    private readonly views: ViewTree,
  ) {}

  open(field: number): void {
    this.field = field;
    this.emitFieldLayout(field);
    if (this.height > 0) {
      this.emitKeyboardMovement("MoveStart", "MoveEnd");
    }
    this.rise(HEIGHT);
    this.emitFieldSelection(field);
  }

  /** Closes the keyboard, unless another field gets the focus right away. */
  close(field: number): void {
    setTimeout(() => {
      if (this.field === field) {
        this.field = 0;
        this.rise(0);
      }
    }, 0);
  }

  /** The back button closes the keyboard, but the field keeps the focus. Returns whether the keyboard was open. */
  goBack(): boolean {
    const isOpen = this.height > 0;
    this.rise(0);
    return isOpen;
  }

  /** Opens the keyboard again if the user presses the field that still has the focus. */
  touch(view: number): void {
    if (view === this.field) {
      this.rise(HEIGHT);
    }
  }

  /** Closes the keyboard if its field no longer exists. */
  check(): void {
    if (this.field !== 0 && !this.views.getNode(this.field)) {
      this.close(this.field);
    }
  }

  private rise(height: number): void {
    if (height === this.height) {
      return;
    }
    this.height = height;
    const { phone, views } = this;
    if (height > 0) {
      phone.emit("KeyboardController::keyboardWillShow", {});
    }
    const { width, height: windowHeight } = views.getSize();
    const movement = this.emitKeyboardMovement("MoveStart", "Move", "MoveEnd");
    const event = height > 0 ? "keyboardDidShow" : "keyboardDidHide";
    phone.emit(`KeyboardController::${event}`, {
      ...movement,
      timestamp: Date.now(),
      type: "default",
      appearance: "light",
    });
    phone.emit(event, {
      duration: 0,
      easing: "keyboard",
      endCoordinates: { screenX: 0, screenY: windowHeight - height, width, height },
    });
    phone.show({ type: "keyboard", height });
  }

  private emitKeyboardMovement(...steps: string[]) {
    const { height, field } = this;
    const movement = { height, progress: height / HEIGHT, duration: DURATION, target: field };
    for (const step of steps) {
      this.emit(`topKeyboard${step}`, movement);
    }
    return movement;
  }

  /** Reports the position of the focused field, so that the app can scroll it into view. */
  private emitFieldLayout(field: number): void {
    const { left, top, width, height } = this.views.getPlace(field);
    let list = this.views.getParent(field);
    while (list && !/ScrollView$/.test(this.views.getNode(list)?.name ?? "")) {
      list = this.views.getParent(list);
    }
    this.emit("topFocusedInputLayoutChanged", {
      target: field,
      parentScrollViewTarget: list ?? -1,
      layout: { x: left, y: top, width, height, absoluteX: left, absoluteY: top },
    });
  }

  private emitFieldSelection(field: number): void {
    const { height } = this.views.getPlace(field);
    const end = { x: 0, y: height, position: 0 };
    this.emit("topFocusedInputSelectionChanged", { target: field, selection: { start: end, end } });
  }

  private emit(type: string, event: Record<string, unknown>): void {
    for (const { tag } of this.views.findNodes("KeyboardControllerView")) {
      this.views.emit(tag, type, event);
    }
  }
}
