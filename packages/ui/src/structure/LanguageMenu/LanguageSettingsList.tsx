/*
 * Lists the app's languages and reports the one that the user presses. The rows are built once
 * from `LANGUAGES`, and the list keeps no selection of its own: the caller changes `activeItem` in
 * response to `onLanguagePress`, which moves the mark to another row.
 */
import type { Language } from "api";
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { SafeAreaFlatList, type SafeAreaFlatListProps } from "../../composites/layouts";
import { Separator } from "../../controls";
import { LanguageSettingsListItem, type LocalizedLanguageEntry } from "./LanguageSettingsListItem";
import { LANGUAGES } from "./languages";

/**
 * `Object.entries` keeps the order of `LANGUAGES` but types its keys as plain strings, hence the
 * cast.
 */
const ROWS = Object.entries(LANGUAGES).map(([locale, entry]) => ({
  ...entry,
  locale: locale as Language,
}));

interface Props extends Partial<SafeAreaFlatListProps<LocalizedLanguageEntry>> {
  onLanguagePress: (code: Language) => void;
  /**
   * Without it, no row is marked.
   */
  activeItem?: Language;
}

export const LanguageSettingsList = observer(function LanguageSettingsList({
  onLanguagePress,
  activeItem,
  ...others
}: Props) {
  // `data` is the same array in every render, so `extraData` is what tells the list to draw its
  // rows again when the selection changes.
  return (
    <List
      data={ROWS}
      keyExtractor={({ locale }) => locale}
      extraData={activeItem}
      ItemSeparatorComponent={IndentedSeparator}
      renderItem={({ item, index }) => (
        <LanguageSettingsListItem
          item={item}
          selected={item.locale === activeItem}
          isFirst={index === 0}
          isLast={index === ROWS.length - 1}
          onPress={() => onLanguagePress(item.locale)}
        />
      )}
      {...others}
    />
  );
});

/**
 * A list styles its content separately from itself, so the second function hands the `content`
 * style over as `contentContainerStyle`.
 */
const List = variance(SafeAreaFlatList<LocalizedLanguageEntry>)(
  ({ palette }) => ({
    root: {},
    content: {
      flexGrow: 1,
      paddingHorizontal: 16,
      paddingTop: 16,
      paddingBottom: 16,
      backgroundColor: palette.uiPrimary,
    },
  }),
  (_theme, { content }) => ({ contentContainerStyle: content }),
);

const IndentedSeparator = variance(Separator)(() => ({ root: { marginLeft: 54, marginRight: 0 } }));
