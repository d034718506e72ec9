import { RootContext, useForcedContext } from "../contexts";

/**
 * Returns all texts, as functions that fill in the placeholders. For example, `templates[key]({ name })` replaces
 * "{name}" in the text `key`. `T` is the type `TemplateTable` from the package "core".
 */
export function useTemplates<T>(): T {
  return (useForcedContext(RootContext) as { translation: { templates: T } }).translation.templates;
}
