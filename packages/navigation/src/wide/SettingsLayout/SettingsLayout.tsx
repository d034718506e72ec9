import { ScrollView } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentProps, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Container, Layers } from "ui";
import { LanguageChoice, ThemeChoice } from "../header";
import { PageArea } from "../PageArea";
import { WideLayoutBackground } from "../WideLayoutBackground";
import { BAR_TOP, BUTTON_GAP, BUTTON_SIZE, LanguageButton, ThemeButton } from "./barButtons";
import { SettingsBar } from "./SettingsBar";
import { SettingsOverlay } from "./SettingsOverlay";

interface Props extends ComponentProps<typeof SettingsBar> {
  Header: ReactNode;
  Modals: ReactNode;
  /** Something is open over the page. */
  isCovered: boolean;
  isLanguageMenuVisible: boolean;
  isThemeMenuVisible: boolean;
  onMenuClose: () => void;
  children: ReactNode;
}

/** The settings: header, bar, and one page of them. */
export const SettingsLayout = observer(function SettingsLayout({
  Header,
  Modals,
  isCovered,
  isLanguageMenuVisible,
  isThemeMenuVisible,
  onMenuClose,
  children,
  ...bar
}: Props) {
  const strings = useStrings();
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
                <SettingsBar {...bar} />
                <View style={styles.content}>{children}</View>
              </Container>
            </ScrollView>
          </PageArea>
          {isLanguageMenuVisible && (
            <SettingsOverlay
              label={strings["screenTitle.languageSettings"]}
              Button={<LanguageButton active onPress={bar.onLanguageMenuPress} />}
              offset={2 * (BUTTON_SIZE + BUTTON_GAP)}
              onMenuClose={onMenuClose}
            >
              <LanguageChoice onChosen={onMenuClose} />
            </SettingsOverlay>
          )}
          {isThemeMenuVisible && (
            <SettingsOverlay
              label={strings["themeSelect.title"]}
              Button={<ThemeButton active onPress={bar.onThemeMenuPress} />}
              offset={BUTTON_SIZE + BUTTON_GAP}
              onMenuClose={onMenuClose}
            >
              <ThemeChoice onChosen={onMenuClose} />
            </SettingsOverlay>
          )}
          {Modals}
        </Layers>
      </View>
    </WideLayoutBackground>
  );
});

const styles = StyleSheet.create({
  // The least that a page needs for its cards. It scrolls in lower windows, and over the keyboard.
  scrolled: { height: "100%", minHeight: 474 },
  page: { flex: 1, gap: 20, paddingTop: BAR_TOP, paddingBottom: 20 },
  content: { flex: 1, flexDirection: "row", maxHeight: 660 },
});
