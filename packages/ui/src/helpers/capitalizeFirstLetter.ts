/**
 * Use this for headings. They start with a capital letter in every language, even if the same words are lower case
 * elsewhere.
 */
export function capitalizeFirstLetter(text: string): string {
  return text.charAt(0).toLocaleUpperCase() + text.slice(1);
}
