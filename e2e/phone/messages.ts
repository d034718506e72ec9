import type { Changes } from "./screen/Views";

/** As the user gives it, in base64. */
export interface ChosenFile {
  name: string;
  mimeType: string;
  size: number;
  content: string;
}

/** What the screen tells the phone behind it. Places are in points, seen from the corner of the window. */
export type Input =
  | {
      type: "start";
      stored: Record<string, string>;
      /** The link that opened the app. Empty when there was none. */
      link: string;
      origin: string;
      width: number;
      height: number;
      fontScale: number;
      theme: string;
      language: string;
      /** Whether the user lets the app show notifications. */
      canNotify: boolean;
      /** A message has started the app, which stays out of sight. */
      isHidden: boolean;
    }
  | {
      type: "touch";
      phase: "Start" | "Move" | "End" | "Cancel";
      finger: number;
      /** What the first finger holds. */
      tag: number;
      /** What lies under this one now, topmost first. */
      below: number[];
      x: number;
      y: number;
    }
  | { type: "write"; tag: number; text: string; count: number }
  | { type: "focus" | "blur" | "submit"; tag: number }
  | { type: "scroll"; tag: number; x: number; y: number }
  /** Drawn down while it showed its beginning. */
  | { type: "pull"; tag: number }
  | { type: "resize"; width: number; height: number }
  | { type: "link"; link: string }
  | { type: "answer"; question: number; answer: number | string | ChosenFile | null }
  /** A page within the app has another address now, or says something. */
  | { type: "visit" | "post"; tag: number; text: string }
  /** From the push service. */
  | { type: "message"; data: Record<string, string> }
  | { type: "pressNotification" }
  | { type: "window"; isFocused: boolean; isVisible: boolean }
  | { type: "back" }
  | { type: "navigate"; navigator: number; method: "navigate" | "resetRoot"; args: unknown[] };

export type InputOf<Type extends Input["type"]> = Extract<Input, { type: Type }>;
export type Start = InputOf<"start">;

/** What the phone lets its screen show. */
export type Output =
  | { type: "draw"; changes: Changes }
  | { type: "command"; tag: number; name: string; args: unknown[] }
  | { type: "store"; name: string; value: string | null }
  /** A page without a name for its task has one of its own. */
  | { type: "open"; url: string; task?: "app" | "proxy" }
  | { type: "copy"; text: string }
  | { type: "paste"; question: number }
  | { type: "ask"; question: number; title: string; text: string; buttons: string[] }
  | { type: "choose"; question: number; accept: string }
  | { type: "view"; question: number; mimeType: string; content: string }
  | { type: "save"; name: string; content: string }
  /** The name under which the push service finds this phone. */
  | { type: "register"; token: string }
  /** It has done what was last asked of it. */
  | { type: "calm" }
  /** Where the user is, by each navigator of the app. */
  | { type: "where"; navigators: { state: unknown; options: unknown }[] }
  | { type: "keyboard"; height: number }
  | { type: "error"; text: string };

export type OutputOf<Type extends Output["type"]> = Extract<Output, { type: Type }>;
