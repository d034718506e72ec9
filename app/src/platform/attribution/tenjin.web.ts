export type { Tenjin } from "./tenjin";

export function loadTenjin(): never {
  throw new Error("Only phones know which campaign brought the user");
}
