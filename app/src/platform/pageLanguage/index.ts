/** Renders nothing, because only web pages have a language attribute. */
export function PageLanguage() {
  return null;
}
