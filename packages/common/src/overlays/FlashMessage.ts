import { actionBound, makeObservable, observableRef } from "mobx";
import { increment } from "../basics";

export interface FlashMessage {
  id: number;
  /** A translation key, or the title itself. */
  title: string;
  text?: string;
  variant: "primary" | "success" | "info" | "danger";
  link?: string;
  /** For messages that explain why the user was signed out. */
  staysAfterSignOut?: boolean;
  /** For messages about what the user has done. They wait until no sign-in screen covers the app. */
  isPrivate?: boolean;
  onPress?: () => void;
  /** Milliseconds. After this time, the view that shows the message removes it. */
  timeout: number;
}

export type FlashMessageOptions = Omit<FlashMessage, "id" | "variant" | "timeout"> &
  Partial<Pick<FlashMessage, "variant" | "timeout">>;

const DEFAULT_TIMEOUT = 5000;
/** Short, because "Copied" is read at a glance, and the toast covers part of the screen. */
const SUCCESS_TIMEOUT = 2500;

/** Toasts on top of every screen. */
export class FlashMessageImpl {
  private _messages: readonly FlashMessage[] = [];
  private readonly _createId = increment();

  constructor() {
    makeObservable<this, "_messages">(this, {
      _messages: observableRef,
      showMessage: actionBound,
      removeMessage: actionBound,
      forgetUser: actionBound,
    });
  }

  getMessages(): readonly FlashMessage[] {
    return this._messages;
  }

  showMessage({
    variant = "primary",
    timeout = variant === "success" ? SUCCESS_TIMEOUT : DEFAULT_TIMEOUT,
    ...content
  }: FlashMessageOptions): void {
    this._messages = [...this._messages, { ...content, variant, timeout, id: this._createId() }];
  }

  removeMessage(id: number): void {
    this._messages = this._messages.filter((message) => message.id !== id);
  }

  /**
   * Removes messages when the user signs out, so that the next user doesn't see them. Messages that explain the
   * sign-out stay.
   */
  forgetUser(): void {
    this._messages = this._messages.filter(({ staysAfterSignOut }) => staysAfterSignOut);
  }
}
