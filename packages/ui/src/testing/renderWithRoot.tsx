/*
 * Wraps an element in the root and theme providers and passes it to the shared `render` helper.
 */
import { render } from "common/testing";
import { RootContext, ThemeProvider } from "common/views";
import type { Root } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";

const Themed = observer(function Themed({ root, children }: { root: Root; children: ReactNode }) {
  return (
    <RootContext value={root}>
      <ThemeProvider theme={root.appearance.theme}>{children}</ThemeProvider>
    </RootContext>
  );
});

/** Renders components in a test, with the root and the theme that they need. */
export function renderWithRoot(root: Root, element: ReactNode) {
  const rendered = render(<Themed root={root}>{element}</Themed>);
  return {
    ...rendered,
    // Replaces the helper's own `rerender`, so it must come after the spread. Without the wrapper,
    // the next element would lose its root and theme.
    rerender: (next: ReactNode) => rendered.rerender(<Themed root={root}>{next}</Themed>),
  };
}
