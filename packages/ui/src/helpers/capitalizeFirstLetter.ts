/**
 * Use this for headings. They start with a capital letter in every language, even if the text is usually written in
 * lower case, such as "janvier" in French.
 */
export function capitalizeFirstLetter(text: string): string {
  return text.charAt(0).toLocaleUpperCase() + text.slice(1);
}
