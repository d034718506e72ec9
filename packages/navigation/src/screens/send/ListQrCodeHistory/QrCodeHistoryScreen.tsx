/*
 * Draws the history that `useQrCodeHistory` supplies and keeps no state of its own. The entries
 * decide between the list and a notice that it is empty, and the hook's two handlers are bound to
 * an entry for each row, so the row component knows nothing of the clipboard or navigation. Wide
 * windows also get a header with a back button. The styled parts at the end take their colours and
 * fonts from the theme.
 */
import { shortenWalletAddress } from "common";
import { TouchableOpacity, useDateFormatting, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet, Text, View } from "react-native";
import {
  CommonRefreshControl,
  CurrencyCircleLogo,
  Heading,
  SafeAreaFlatList,
  SafeAreaInset,
  Separator,
  useIsDimensions,
  WideBackButton,
} from "ui";
import { ArrowRightSmallSvg, QrHistorySvg } from "ui/icons";
import { EmptyHistoryList, HistoryPageLayout } from "../../../parts/history";
import type { QrCodeHistoryEntry } from "./QrCodeHistoryState";
import type { useQrCodeHistory } from "./useQrCodeHistory";

interface Props {
  /**
   * Derived from the hook, so that a change to what it returns shows up here as a type error.
   */
  history: ReturnType<typeof useQrCodeHistory>;
  /**
   * Only the wide header calls this; in narrower windows the screen draws no back button itself.
   */
  goBack: () => void;
}

/**
 * Lists the scanned QR codes and opened payment links. Pressing a row copies the address. Pressing the row's arrow
 * opens the form to send money to this address.
 */
export const QrCodeHistoryScreen = observer(function QrCodeHistoryScreen({ history, goBack }: Props) {
  const strings = useStrings();
  const { state, onEntrySelect, onEntryNavigate } = history;
  // The getter parses the records and builds a new array at each read, so it is read once per
  // render. It gives `undefined` until the history has loaded: the list is then drawn without data
  // while `getIsRefreshing` returns true. Only a loaded history of length 0 brings up the empty
  // notice.
  const { entries } = state;
  const isWide = useIsDimensions("lg");
  return (
    <HistoryPageLayout header={isWide && <Header goBack={goBack} />}>
      {entries?.length === 0 ? (
        <EmptyHistoryList
          title={strings["emptyHistoryScreen.title"]}
          description={strings["emptyHistoryScreen.qrDescription"]}
        />
      ) : (
        <SafeAreaFlatList
          insets={SafeAreaInset.BOTTOM}
          data={entries}
          keyExtractor={({ id }) => id}
          ItemSeparatorComponent={Separator}
          refreshControl={
            <CommonRefreshControl getIsRefreshing={state.getIsRefreshing} onRefresh={state.refresh} />
          }
          renderItem={({ item }) => (
            <QrCodeHistoryListItem
              entry={item}
              onPress={() => onEntrySelect(item)}
              onRightRowPress={() => onEntryNavigate(item)}
            />
          )}
        />
      )}
    </HistoryPageLayout>
  );
});

const Header = observer(function Header({ goBack }: Pick<Props, "goBack">) {
  const strings = useStrings();
  const { palette } = useTheme();
  return (
    <HeaderRow>
      <WideBackButton
        accessibilityLabel={strings["default.back.button"]}
        style={styles.back}
        onPress={goBack}
      />
      <QrHistorySvg width={22} height={22} color={palette.info} />
      <Title>{strings["screenTitle.history"]}</Title>
    </HeaderRow>
  );
});

const QrCodeHistoryListItem = observer(function QrCodeHistoryListItem({
  entry: { address, createdAt, currency },
  onPress,
  onRightRowPress,
}: {
  /**
   * `currency` is missing when the currency store has no match for the address. The row then shows
   * the "UNKNOWN" logo and a general name, but keeps both actions. `createdAt` is filled from the
   * record's `updatedAt`, so the time shown is that of the last update.
   */
  entry: QrCodeHistoryEntry;
  onPress: () => void;
  /**
   * The arrow's `hitSlop` of 20 is wider than the row's gap of 10, so its touch area also reaches
   * about 10 into the address beside it.
   */
  onRightRowPress: () => void;
}) {
  const strings = useStrings();
  const { palette } = useTheme();
  const { formatDateTimeWithoutYear } = useDateFormatting();
  return (
    <Row onPress={onPress}>
      <CurrencyCircleLogo code={currency?.code ?? "UNKNOWN"} size={40} />
      <Texts>
        <Time>{formatDateTimeWithoutYear(createdAt)}</Time>
        <Name>{currency ? `${currency.name} / ${currency.code}` : strings["unknownCurrency.name"]}</Name>
      </Texts>
      <Address>{shortenWalletAddress(address)}</Address>
      <TouchableOpacity
        accessibilityLabel={strings["screenTitle.sendCrypto"]}
        hitSlop={20}
        onPress={onRightRowPress}
      >
        <ArrowRightSmallSvg color={palette.uiAdditional1} />
      </TouchableOpacity>
    </Row>
  );
});

const HeaderRow = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 10, minHeight: 24, marginBottom: 20 },
}));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 18, color: palette.textMain },
}));

/**
 * The padding belongs to the touchable itself, so presses near the edge of the row count too.
 */
const Row = variance(TouchableOpacity)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 10, padding: 15 },
}));

/**
 * Takes the width that the logo, the address and the arrow leave, which pushes the last two to the
 * right edge.
 */
const Texts = variance(View)(() => ({ root: { flex: 1, gap: 3 } }));

const Time = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 12, lineHeight: 16, color: palette.textAdditional2 },
}));

const Name = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 14, lineHeight: 18, color: palette.textMain },
}));

const Address = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 12, color: palette.textPrimary },
}));

const styles = StyleSheet.create({ back: { alignSelf: "center" } });
