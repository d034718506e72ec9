/*
 * Draws one row of the language list: the flag, the name and, for the selected language, a tick.
 * The row holds no state; its parent decides whether it is selected and whether it is first or
 * last.
 */
import type { Language } from "api";
import { useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { TouchableListItem } from "../../controls";
import { CheckSvg } from "../../icons";
import type { LanguageEntry } from "./languages";

export interface LocalizedLanguageEntry extends LanguageEntry {
  /**
   * Also forms the row's test id, for example `lang-en`.
   */
  locale: Language;
}

interface Props {
  item: LocalizedLanguageEntry;
  onPress: () => void;
  selected: boolean;
  isFirst: boolean;
  isLast: boolean;
}

export const LanguageSettingsListItem = observer(function LanguageSettingsListItem({
  item: { locale, text, Icon },
  onPress,
  selected,
  isFirst,
  isLast,
}: Props) {
  // The tick takes its colour as a prop, so the palette is needed here as well as in the styles
  // below. Its automatic left margin uses up the free space and pushes it to the far end.
  const { palette } = useTheme();
  return (
    <Row
      isFirst={isFirst}
      isLast={isLast}
      testID={`lang-${locale}`}
      accessibilityState={{ selected }}
      onPress={onPress}
    >
      <Content>
        <Icon width={30} height={22} />
        <Name selected={selected}>{text}</Name>
        {selected && <CheckSvg color={palette.info} style={{ marginLeft: "auto" }} />}
      </Content>
    </Row>
  );
});

/**
 * Only the outer corners of the list are round, so that the rows look like one card. A row that is
 * both first and last gets all four.
 */
const Row = variance(TouchableListItem)(({ palette }) => ({
  root: { backgroundColor: palette.uiAdditional2 },
  isFirst: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  isLast: { borderBottomLeftRadius: 16, borderBottomRightRadius: 16 },
}));

const Content = variance(View)(() => ({
  root: { flex: 1, flexDirection: "row", alignItems: "center", paddingVertical: 20, paddingHorizontal: 16 },
}));

/**
 * A selected name has the same colour as the tick.
 */
const Name = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), marginLeft: 15, fontSize: 16, color: palette.textMain },
  selected: { color: palette.info },
}));
