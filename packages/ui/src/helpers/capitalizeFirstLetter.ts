/** Use this for titles that may start with a text in lower case, such as "janvier" in French. */
export function capitalizeFirstLetter(text: string): string {
  return text.charAt(0).toLocaleUpperCase() + text.slice(1);
}
