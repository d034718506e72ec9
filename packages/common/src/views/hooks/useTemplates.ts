import { RootContext, useForcedContext } from "../contexts";

/**
 * Returns the texts that have placeholders. For example, `templates[key]({ name })` replaces "{name}" in the text
 * `key`. `T` is the type `TemplateTable` from the package "core".
 */
export function useTemplates<T>(): T {
  return (useForcedContext(RootContext) as { translation: { templates: T } }).translation.templates;
}
