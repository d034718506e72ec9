/*
 * Stacks the header above a scrolling area with the settings bar and the current page. The bar and
 * the panels are linked by `focusedMenu`: a button of the bar calls `toggleMenu`, the focused menu
 * changes, and the matching panel appears over the blurred area. Choosing a value, pressing the
 * copied button or dismissing the overlay closes the panel again.
 */
import { ScrollView } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Container, Layers } from "ui";
import { type HeaderProps, LanguagePicker, ThemePicker, useIsHeaderModalsFocused } from "../header";
import { PageArea } from "../PageArea";
import { WideLayoutBackground } from "../WideLayoutBackground";
import { SettingsBar } from "./SettingsBar";
import { SettingsOverlay } from "./SettingsOverlay";
import { BAR_TOP, BUTTON_GAP, BUTTON_SIZE, LanguageButton, ThemeButton } from "./settingsBarButtons";

interface Props extends HeaderProps {
  Header: ReactNode;
  Modals: ReactNode;
  children: ReactNode;
}

/** The layout of the settings: the header, the settings bar and the current page. */
export const SettingsLayout = observer(function SettingsLayout({
  page,
  focusedMenu,
  toggleMenu,
  Header,
  Modals,
  children,
}: Props) {
  const strings = useStrings();
  // Language and theme have their own panels here, while the notifications come with `Modals`.
  // Each of the three must count towards `isCovered`, or the page would stay sharp behind it.
  const { isLanguageModalFocused, isThemeModalFocused, areNotificationsVisible } =
    useIsHeaderModalsFocused(focusedMenu);
  const isCovered = isLanguageModalFocused || isThemeModalFocused || areNotificationsVisible;
  // Calls `toggleMenu` without a route. The wrapper also keeps out the arguments of the callbacks,
  // such as the press event, which would otherwise arrive as the route.
  const closeMenu = () => toggleMenu();
  // `offset` is the width of the buttons to the right of the pressed one, including gaps. The
  // theme button has one button after it, so its offset is 44 + 15 = 59. The language button has
  // two, so its offset is 2 * 59 = 118. Adding or reordering buttons in the bar requires new
  // factors here. The panels lie outside `PageArea`, so they aren't blurred.
  return (
    <WideLayoutBackground>
      {Header}
      <View style={{ flex: 1 }}>
        <Layers>
          <PageArea isCovered={isCovered}>
            <ScrollView
              overScrollMode="never"
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={styles.scrolled}
            >
              <Container style={styles.page}>
                <SettingsBar page={page} toggleMenu={toggleMenu} />
                <View style={styles.content}>{children}</View>
              </Container>
            </ScrollView>
          </PageArea>
          {isLanguageModalFocused && (
            <SettingsOverlay
              label={strings["screenTitle.languageSettings"]}
              Button={<LanguageButton active onPress={closeMenu} />}
              offset={2 * (BUTTON_SIZE + BUTTON_GAP)}
              onMenuClose={closeMenu}
            >
              <LanguagePicker onChosen={closeMenu} />
            </SettingsOverlay>
          )}
          {isThemeModalFocused && (
            <SettingsOverlay
              label={strings["themeSelect.title"]}
              Button={<ThemeButton active onPress={closeMenu} />}
              offset={BUTTON_SIZE + BUTTON_GAP}
              onMenuClose={closeMenu}
            >
              <ThemePicker onChosen={closeMenu} />
            </SettingsOverlay>
          )}
          {Modals}
        </Layers>
      </View>
    </WideLayoutBackground>
  );
});

/**
 * `BAR_TOP` must stay the top padding of the page, because `SettingsOverlay` uses it to find the
 * bar. With 700 available, the scrolled content is 700 high. With 300, it stays at 474 and
 * scrolls.
 */
const styles = StyleSheet.create({
  // The settings bar and the cards need at least this height. If there is less room, such as above the keyboard, they
  // scroll.
  scrolled: { height: "100%", minHeight: 474 },
  page: { flex: 1, gap: 20, paddingTop: BAR_TOP, paddingBottom: 20 },
  content: { flex: 1, flexDirection: "row", maxHeight: 660 },
});
