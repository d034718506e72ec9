import type { Changes } from "./screen/ViewTree";

/** A file that the user has chosen, with its content in base64. */
export interface ChosenFile {
  name: string;
  mimeType: string;
  size: number;
  content: string;
}

/**
 * Messages to the simulated phone from the browser page that shows its screen. The positions of touches are in points,
 * relative to the top left corner of the window.
 */
export type Input =
  | {
      type: "start";
      stored: Record<string, string>;
      /** The link that opened the app. Empty if there was none. */
      link: string;
      origin: string;
      width: number;
      height: number;
      fontScale: number;
      theme: string;
      language: string;
      /** Whether the user allows notifications. */
      canNotify: boolean;
      /** Whether a push message has started the app, which then stays in the background. */
      isHidden: boolean;
    }
  | {
      type: "touch";
      phase: "Start" | "Move" | "End" | "Cancel";
      finger: number;
      /**
       * The tag of the view that the first finger touched. This view also receives the touches of all other fingers.
       */
      tag: number;
      /** The tags of the views that are now under this finger, topmost first. */
      below: number[];
      x: number;
      y: number;
    }
  | { type: "write"; tag: number; text: string; count: number }
  | { type: "focus" | "blur" | "submit"; tag: number }
  | { type: "scroll"; tag: number; x: number; y: number }
  /** The user has pulled down a list that was already at its top. */
  | { type: "pull"; tag: number }
  | { type: "resize"; width: number; height: number }
  | { type: "link"; link: string }
  | { type: "answer"; question: number; answer: number | string | ChosenFile | null }
  /** A web page inside the app has loaded, or has sent a message. */
  | { type: "visit" | "post"; tag: number; text: string }
  /** A push message. */
  | { type: "message"; data: Record<string, string> }
  | { type: "pressNotification" }
  | { type: "window"; isFocused: boolean; isVisible: boolean }
  | { type: "back" }
  | { type: "navigate"; navigator: number; method: "navigate" | "resetRoot"; args: unknown[] };

export type InputOf<Type extends Input["type"]> = Extract<Input, { type: Type }>;
export type Start = InputOf<"start">;

/** Messages from the simulated phone to the browser page that shows its screen. */
export type Output =
  | { type: "draw"; changes: Changes }
  | { type: "command"; tag: number; name: string; args: unknown[] }
  | { type: "store"; name: string; value: string | null }
  /** `task` is the Android task in which the page opens. By default, the page opens in a task of its own. */
  | { type: "open"; url: string; task?: "app" | "proxy" }
  | { type: "copy"; text: string }
  | { type: "paste"; question: number }
  | { type: "ask"; question: number; title: string; text: string; buttons: string[] }
  | { type: "choose"; question: number; accept: string }
  | { type: "view"; question: number; mimeType: string; content: string }
  | { type: "save"; name: string; content: string }
  /** The token with which the push service identifies this phone. */
  | { type: "register"; token: string }
  /** The phone has finished handling an input. */
  | { type: "calm" }
  /** The navigation state of each of the app's navigators, and the title of its current screen. */
  | { type: "where"; navigators: { state: unknown; options: unknown }[] }
  | { type: "keyboard"; height: number }
  | { type: "error"; text: string };

export type OutputOf<Type extends Output["type"]> = Extract<Output, { type: Type }>;
