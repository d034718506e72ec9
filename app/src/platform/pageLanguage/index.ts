/** Renders nothing, because only web pages have a language attribute. */
export function PageLanguageAttribute() {
  return null;
}
