const BASE_RULES = [
  "[data-press]{cursor:pointer;touch-action:manipulation;-webkit-user-select:none;user-select:none;-webkit-tap-highlight-color:transparent}",
  "[data-press][aria-disabled=true]{cursor:default}",
];

let sheet: CSSStyleSheet | null = null;
const known = new Set<string>();

function insert(rules: string[]): void {
  sheet ??= document.head.appendChild(document.createElement("style")).sheet;
  for (const rule of rules) {
    sheet?.insertRule(rule, sheet.cssRules.length);
  }
}

/**
 * Returns the value of the "data-press" attribute, which makes a view dim or change its colour while it's pressed. CSS
 * does this without rendering the view again.
 */
export function getPressFeedbackAttribute({ opacity, color }: { opacity?: number; color?: string }): string {
  const name = `${opacity ?? ""} ${color ?? ""}`;
  if (!known.has(name)) {
    if (known.size === 0) {
      insert(BASE_RULES);
    }
    known.add(name);
    // Only the innermost view under the pointer reacts.
    const pressed = `[data-press="${name}"]:active:not([aria-disabled=true],:has([data-press]:active))`;
    if (opacity) {
      insert([`${pressed}{opacity:${opacity}!important}`]);
    }
    if (color) {
      insert([
        `${pressed}::after{content:"";position:absolute;inset:0;border-radius:inherit;pointer-events:none;background:${color}}`,
      ]);
    }
  }
  return name;
}
