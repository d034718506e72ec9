import { RootContext, useForcedContext } from "../contexts";

/**
 * Returns the texts with placeholders. `templates[key]({ name })` fills in "{name}". The type of the table is defined
 * in core.
 */
export function useTemplates<T>(): T {
  return (useForcedContext(RootContext) as { translation: { templates: T } }).translation.templates;
}
