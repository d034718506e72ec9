/**
 * Formats a value as JSON, indented by two spaces per level.
 */
export function formatJson(value: unknown): string {
  return JSON.stringify(value, undefined, 2);
}
