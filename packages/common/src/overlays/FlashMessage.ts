import { actionBound, makeObservable, observableRef } from "mobx";
import { increment } from "../basics";

export interface FlashMessage {
  id: number;
  /** The key of a translation, or the text itself. */
  title: string;
  text?: string;
  variant: "primary" | "success" | "info" | "danger";
  link?: string;
  /** It says why the user is out. */
  staysAfterSignOut?: boolean;
  onPress?: () => void;
  /** Milliseconds. The view that draws the message removes it afterwards. */
  timeout: number;
}

export type FlashMessageOptions = Omit<FlashMessage, "id" | "variant" | "timeout"> &
  Partial<Pick<FlashMessage, "variant" | "timeout">>;

const DEFAULT_TIMEOUT = 5000;
/** "Copied" is read at a glance, and covers the title and the way back. */
const SUCCESS_TIMEOUT = 2500;

/** The short notices that lie over every screen. */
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

  /** What was for him, the next one must not read. */
  forgetUser(): void {
    this._messages = this._messages.filter(({ staysAfterSignOut }) => staysAfterSignOut);
  }
}
