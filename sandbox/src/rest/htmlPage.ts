/*
 * Wraps a title and some content in a complete HTML document with inline styles, so a page needs
 * no other files.
 */
import { html } from "hono/html";

/**
 * The type marks text that is already escaped. A plain string doesn't fit it, so callers have to
 * build `content` with `html`.
 */
type Markup = ReturnType<typeof html>;

/** The layout of the few pages that people see in a browser. */
export function htmlPage(title: string, content: Markup): Markup {
  // `html` escapes the title, which may contain user input, but inserts `content` as it is.
  return html`<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  :root { color-scheme: light dark; font: 16px/1.5 system-ui, sans-serif }
  body { max-width: 22rem; margin: 0 auto; padding: 2rem 1.5rem }
  h1 { font-size: 1.4rem; margin: 0 0 .25rem }
  p { margin: 0 0 1.5rem; opacity: .75; overflow-wrap: anywhere }
  form { display: grid; gap: .75rem }
  button, input { font: inherit; padding: .75rem 1rem; border-radius: .75rem; border: 1px solid #8886 }
  button { text-align: left; cursor: pointer; background: #8881 }
  button:hover, button:focus-visible { background: #8883 }
  label { display: grid; gap: .25rem; margin-top: .75rem }
  small { display: block; opacity: .75 }
</style>
</head>
<body>
<h1>${title}</h1>
${content}
</body>
</html>`;
}
