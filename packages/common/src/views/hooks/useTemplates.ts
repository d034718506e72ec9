import { RootContext, useForcedContext } from "../contexts";

/** Texts whose "{name}" the caller fills: `templates[key]({ name })`. Core knows the type of their table. */
export function useTemplates<T>(): T {
  return (useForcedContext(RootContext) as { translation: { templates: T } }).translation.templates;
}
