/** Languages differ in what they write small: a heading begins with a capital in all of them. */
export function capitalizeFirstLetter(text: string): string {
  return text.charAt(0).toLocaleUpperCase() + text.slice(1);
}
