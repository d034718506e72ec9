import { performance } from "node:perf_hooks";
import type { Input, InputOf } from "./messages";
import type { Gestures } from "./modules/Gestures";
import type { Keyboard } from "./modules/Keyboard";
import type { Notifications } from "./modules/Notifications";
import type { Phone } from "./Phone";
import type { ViewTree } from "./screen/ViewTree";

type Reactions = { [Type in Exclude<Input["type"], "start" | "navigate">]: (input: InputOf<Type>) => void };

/** Passes touches, typed text and other input on to the app, in the way that Android does. */
export class Inputs {
  /** Whether a gesture has taken over the touch. If so, React Native's own buttons no longer receive it. */
  private isTaken = false;
  private readonly fingers = new Map<number, object>();

  private readonly reactions: Reactions = {
    touch: (input) => this.touch(input),
    write: ({ tag, text, count }) => this.views.emit(tag, "topChange", { text, eventCount: count }),
    focus: ({ tag }) => {
      // Android doesn't focus read-only fields.
      if (this.views.getNode(tag)?.props.editable !== false) {
        this.keyboard.open(tag);
        this.views.emit(tag, "topFocus", {});
      }
    },
    blur: ({ tag }) => {
      this.keyboard.close(tag);
      this.views.emit(tag, "topEndEditing", {});
      this.views.emit(tag, "topBlur", {});
    },
    submit: ({ tag }) => {
      if (this.views.getNode(tag)?.name !== "AndroidTextInput") {
        // Press the focused button even if another view covers it, because the Tab key also reaches covered buttons on
        // Android.
        this.views.emit(tag, "topClick", {});
        return;
      }
      this.views.emit(tag, "topSubmitEditing", {});
      if (this.views.getNode(tag)?.props.submitBehavior === "blurAndSubmit") {
        this.views.command(tag, "blur", []);
      }
    },
    scroll: (input) => this.scroll(input),
    pull: ({ tag }) => this.views.emit(tag, "topRefresh", {}),
    resize: (input) => this.resize(input),
    link: ({ link }) => {
      // Store the link, because an app that is still starting asks for it later.
      this.phone.start.link = link;
      this.phone.emit("url", { url: link });
    },
    answer: ({ question, answer }) => this.phone.answer(question, answer),
    visit: ({ tag, text }) => {
      const page = { url: text, loading: false, title: "" };
      this.views.emit(tag, "topLoadingStart", page);
      this.views.emit(tag, "topLoadingFinish", page);
    },
    post: ({ tag, text }) =>
      this.phone.call("RNCWebViewMessagingModule", "onMessage", {
        messagingModuleName: this.views.getNode(tag)?.props.messagingModuleName,
        nativeEvent: { data: text },
      }),
    message: ({ data }) => this.notifications.receive(data),
    pressNotification: () => this.notifications.press(),
    window: ({ isFocused, isVisible }) => this.phone.setInForeground(isVisible, isFocused),
    back: () => this.goBack(),
  };

  constructor(
    private readonly phone: Phone,
    private readonly views: ViewTree,
    private readonly gestures: Gestures,
    private readonly keyboard: Keyboard,
    private readonly notifications: Notifications,
  ) {}

  handle(input: Exclude<Input, { type: "start" | "navigate" }>): void {
    (this.reactions[input.type] as (input: Input) => void)(input);
  }

  /**
   * Handles the back button. If the keyboard is open, the button only closes the keyboard, and the app doesn't receive
   * the press. If a modal window is open, only that window receives it.
   */
  private goBack(): void {
    if (this.keyboard.goBack()) {
      return;
    }
    const modal = this.views.findNodes("RCTModalHostView").at(-1);
    if (modal) {
      this.views.emit(modal.tag, "topRequestClose", {});
    } else {
      this.phone.emit("hardwareBackPress");
    }
  }

  private touch(input: InputOf<"touch">): void {
    const { phase, finger, tag, below, x, y } = input;
    const { left, top } = this.views.getPlace(below[0] || tag);
    const place = { pageX: x, pageY: y, locationX: x - left, locationY: y - top };
    const touch = { target: tag, identifier: finger, timestamp: performance.now(), ...place };
    const isFirst = [...this.fingers.keys()].every((other) => other === finger);
    if (phase === "End" || phase === "Cancel") {
      this.fingers.delete(finger);
    } else {
      this.fingers.set(finger, touch);
    }
    const touches = [...this.fingers.values()];
    const send = (type: string) => this.views.emit(tag, type, { ...touch, changedTouches: [touch], touches });
    if (phase === "Start" && isFirst) {
      this.isTaken = false;
    }
    if (isFirst && this.gestures.handle(input) && !this.isTaken) {
      this.isTaken = true;
      send("topTouchCancel");
    }
    if (!this.isTaken) {
      send(`topTouch${phase}`);
    }
    if (phase === "End") {
      this.keyboard.touch(tag);
    }
  }

  private scroll({ tag, x, y }: InputOf<"scroll">): void {
    this.views.scrolled.set(tag, { x, y });
    const { width, height } = this.views.getFrame(tag);
    const content = this.views.getFrame(this.views.getNode(tag)?.children[0]?.tag ?? 0);
    this.views.emit(tag, "topScroll", {
      contentOffset: { x, y },
      contentSize: { width: content.width, height: content.height },
      layoutMeasurement: { width, height },
      contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
      velocity: { x: 0, y: 0 },
      zoomScale: 1,
      // Otherwise, the scroll view could take over a touch that has already ended, and the next press would do nothing.
      responderIgnoreScroll: true,
    });
  }

  private resize({ width, height }: InputOf<"resize">): void {
    this.phone.emit("didUpdateDimensions", this.phone.getDimensions({ width, height }));
    this.views.resize({ width, height });
  }
}
