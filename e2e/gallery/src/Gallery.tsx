/*
 * Shows groups of sample views in a browser, as selected by the query string. Without a known
 * group it lists links to all of them. If the theme is missing or a width is given, it only lays
 * out iframes, and each of these loads the gallery again with a group and a theme but no width.
 * That second load reaches the last branch of `Gallery`, which renders the group itself inside the
 * providers and a themed page.
 */
import { PortalProvider, ScrollView, ThemeKind, useTheme } from "common/views";
import { RootProvider, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { FlashMessageInstance, KeyboardProvider, OverlayHost } from "ui";
import { MobileRootServiceFactoryImpl } from "../../../app/src/root";
import { groups } from "./groups";

/**
 * Lives outside the components, so that rendering again passes the same factory to `RootProvider`.
 */
const rootServiceFactory = new MobileRootServiceFactoryImpl();
const PHONE_WIDTH = 390;
const WIDE_WIDTH = 1280;

function isGroup(name: string | null): name is keyof typeof groups {
  return name !== null && name in groups;
}

/**
 * Shows the views of `ui`. The URL selects what to show:
 * - `?group=buttons`: a group, in both themes and widths side by side
 * - `?group=buttons&theme=dark`: in one theme, in the whole window
 * - `?group=buttons&theme=dark&width=390`: in one theme, as wide as a phone
 */
export function Gallery() {
  const query = new URLSearchParams(window.location.search);
  const group = query.get("group");
  const theme = query.get("theme");
  const width = query.get("width");
  if (!isGroup(group)) {
    return <Contents />;
  }
  // `?group=buttons` gives two widths times two themes, so four frames. Adding
  // `&theme=dark&width=390` gives a single one.
  if (theme === null || width !== null) {
    return (
      <Frames
        group={group}
        themes={theme === null ? [ThemeKind.Light, ThemeKind.Dark] : [theme]}
        widths={width === null ? [PHONE_WIDTH, WIDE_WIDTH] : [Number(width)]}
      />
    );
  }
  // The capital letter matters: JSX would take `<group>` for an HTML element instead of a
  // component.
  const Group = groups[group];
  return (
    <Providers>
      <Page theme={theme === ThemeKind.Dark ? ThemeKind.Dark : ThemeKind.Light}>
        <Group />
      </Page>
    </Providers>
  );
}

function Contents() {
  return (
    <ul>
      {Object.keys(groups).map((name) => (
        <li key={name}>
          <a href={`?group=${name}`}>{name}</a>
        </li>
      ))}
    </ul>
  );
}

/** Renders each width in its own iframe, because views read the width of their window. */
function Frames({ group, themes, widths }: { group: string; themes: string[]; widths: number[] }) {
  // The width goes into the style and not into the URL. With a `width` parameter, the page in the
  // frame would take the branch for frames again and nest without end.
  return (
    <div style={{ display: "flex", gap: 20, height: "100vh", overflow: "auto" }}>
      {widths.flatMap((width) =>
        themes.map((theme) => (
          <iframe
            key={`${width} ${theme}`}
            title={`${group}, ${theme}, ${width}`}
            src={`?group=${group}&theme=${theme}`}
            style={{ flexShrink: 0, width, border: 0 }}
          />
        )),
      )}
    </div>
  );
}

/**
 * `Page` calls `useRoot`, so it has to be rendered below `RootProvider`. The flash messages are a
 * sibling of the overlay host, within the same root.
 */
function Providers({ children }: { children: ReactNode }) {
  return (
    <KeyboardProvider>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <SafeAreaProvider>
          <RootProvider rootServiceFactory={rootServiceFactory}>
            <PortalProvider>
              <OverlayHost>{children}</OverlayHost>
              <FlashMessageInstance />
            </PortalProvider>
          </RootProvider>
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </KeyboardProvider>
  );
}

const Page = observer(function Page({ theme, children }: { theme: ThemeKind; children: ReactNode }) {
  const { appearance } = useRoot();
  const { palette } = useTheme();
  // The theme belongs to the root services and not to this component, so it's set in an effect,
  // after the first render. `palette` follows once the theme has changed, and nothing waits for
  // the returned promise.
  useEffect(() => {
    void appearance.setThemeMode(theme);
  }, [appearance, theme]);
  return (
    <ScrollView
      testID="page"
      style={{ flex: 1, backgroundColor: palette.background }}
      contentContainerStyle={{ padding: 20, gap: 30 }}
    >
      {children}
    </ScrollView>
  );
});
