/*
 * Shows the allowed or the blocked addresses, depending on the type, with a button that opens the
 * form for a new one. The settings hold both lists, and the type's configuration names the one to
 * read. Until they are there, a skeleton stands in; then come either the rows or a text for the
 * empty list. Pressing a row opens the form for that entry, and the blocked list can also offer to
 * clear the allowed one.
 */
import { IpType } from "api";
import { LG_BREAKPOINT } from "common";
import { ScrollView, variance } from "common/views";
import { urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Fragment } from "react";
import { Text, View, type ViewStyle } from "react-native";
import {
  BaseSkeleton,
  Button,
  ButtonColor,
  ButtonVariant,
  EXTRA_BOTTOM_OFFSET,
  Heading,
  SafeAreaInset,
  SafeAreaLayout,
  Separator,
  useIsDimensions,
  WarningBlock,
} from "ui";
import { HelpButton } from "ui/cards";
import { StepHeader, useAppNavigation } from "../../../appNavigation";
import { IpListItem } from "./IpListItem";
import { getIpListConfig } from "./ipLists";
import { useIpSettings } from "./useIpSettings";

/** The list of allowed or blocked IP addresses, in both layouts. */
export const IpListScreen = observer(function IpListScreen({ type }: { type: IpType }) {
  const { location } = useRoot();
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const isWide = useIsDimensions("lg");
  const settings = useIpSettings();
  const { addresses, helpTestId, title } = getIpListConfig(type);
  // Undefined means that the settings are not there yet and shows the skeleton, while an empty
  // array shows the text for an empty list. Keep the two apart, or users would briefly be told
  // that their list is empty.
  const entries = settings?.[addresses];
  // True only for a list other than the allowed one, and only if at least one address is allowed.
  // With two allowed addresses, the blocked list shows the warning and the allowed list does not.
  // Without settings, the value is undefined or false, so nothing is rendered for it.
  const isListDisabled = type !== IpType.Allowed && settings && settings.white_ips.length > 0;
  // The add button waits for the entries on the phone, but is there from the start in the wide
  // layout. Rows are keyed by address, so an address should occur once per list. Their test IDs
  // count from 1: the first row is `1-ip-item`.
  return (
    <>
      <StepHeader title={strings[title]}>
        <HelpButton testID={helpTestId} onPress={() => void location.open(urlLinks.ipListsFaq)} />
      </StepHeader>
      <Page insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
        <Content>
          {isListDisabled && (
            <IpListWarning onClearPressed={() => appNavigation.open("PromptToClearAllowedList")} />
          )}
          {!entries && <IpListSkeleton rows={isWide ? 6 : 2} />}
          {entries?.length === 0 && <IpListEmpty type={type} />}
          {entries && entries.length > 0 && (
            <Box>
              {entries.map((entry, index) => (
                <Fragment key={entry.ip}>
                  {index > 0 && <Line />}
                  <IpListItem
                    item={entry}
                    testID={`${index + 1}-ip-item`}
                    onPress={() =>
                      appNavigation.open("PromptUpdateIp", {
                        id: entry.id,
                        name: entry.name,
                        ip: entry.ip,
                        type,
                      })
                    }
                  />
                </Fragment>
              ))}
            </Box>
          )}
        </Content>
        {(entries || isWide) && (
          <Button
            testID="add-ip-btn"
            variant={ButtonVariant.Highlighted}
            color={ButtonColor.Secondary}
            title={strings["secureSettings.ipList.addButton"]}
            onPress={() => appNavigation.open("PromptAddIp", { type })}
          />
        )}
      </Page>
    </>
  );
});

/**
 * Explains why the blocked list has no effect and offers to clear the allowed list. The button
 * only opens the confirmation; nothing is sent from here.
 */
const IpListWarning = observer(function IpListWarning({ onClearPressed }: { onClearPressed: () => void }) {
  const strings = useStrings();
  return (
    <>
      <WarningBlock text={strings["blockedIpList.warning"]} />
      <Button
        variant={ButtonVariant.Danger}
        title={strings["blockedIpList.action"].trim()}
        onPress={onClearPressed}
      />
    </>
  );
});

const IpListEmpty = observer(function IpListEmpty({ type }: { type: IpType }) {
  const strings = useStrings();
  const { emptyTitle, emptyText } = getIpListConfig(type);
  return (
    <Empty>
      <EmptyTitle>{strings[emptyTitle]}</EmptyTitle>
      <EmptyText>{strings[emptyText]}</EmptyText>
    </Empty>
  );
});

/**
 * Draws the given number of placeholder rows in the same box and with the same lines as the real
 * list. Lines go between rows only, so 6 rows get 5 lines. The index can serve as the key because
 * the rows have no state or identity.
 */
function IpListSkeleton({ rows }: { rows: number }) {
  return (
    <Box>
      {Array.from({ length: rows }, (_, index) => (
        <Fragment key={index}>
          {index > 0 && <Line />}
          <SkeletonRow />
        </Fragment>
      ))}
    </Box>
  );
}

/**
 * Two lines with a bar at each end, like the name and date above the address and time in a real
 * row.
 */
function SkeletonRow() {
  return (
    <Rows>
      {[1, 2].map((line) => (
        <Bars key={line}>
          <BaseSkeleton width={55} />
          <BaseSkeleton width={105} />
        </Bars>
      ))}
    </Rows>
  );
}

/**
 * Below the breakpoint, the page paints its own background. From the breakpoint on, it is
 * transparent, so that the surface behind it shows through.
 */
const Page = variance(SafeAreaLayout)(({ palette, mediaQuery }) => ({
  root: {
    flex: 1,
    gap: 15,
    ...mediaQuery<ViewStyle>({
      0: { padding: 16, backgroundColor: palette.uiPrimary },
      [LG_BREAKPOINT]: { padding: 20, paddingBottom: 20, backgroundColor: "transparent" },
    }),
  },
}));

/** Scrolls, so that the button below stays visible. */
const Content = variance(ScrollView)(
  () => ({ root: { flexGrow: 1, flexShrink: 1 } }),
  () => ({ overScrollMode: "never", contentContainerStyle: { flexGrow: 1, gap: 15 } }),
);

/** The box is only as tall as its rows. In a card, it scrolls if there are too many rows. */
const Box = variance(ScrollView)(
  ({ palette, mediaQuery }) => ({
    root: {
      ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { maxHeight: 304 } }),
      flexGrow: 0,
      borderWidth: 1,
      borderColor: palette.uiSecondary,
      borderRadius: 10,
      backgroundColor: palette.background,
    },
  }),
  () => ({ overScrollMode: "never", nestedScrollEnabled: true }),
);

/**
 * Without a right margin, the line reaches the right edge of the box.
 */
const Line = variance(Separator)(() => ({ root: { marginRight: 0 } }));

/**
 * Grows to the height of the scrolled content, which itself fills the page at least, so that the
 * text is centred vertically.
 */
const Empty = variance(View)(() => ({
  root: { flexGrow: 1, gap: 10, justifyContent: "center", paddingHorizontal: 15 },
}));

const EmptyTitle = variance(Heading)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    fontSize: 16,
    lineHeight: 22,
    textAlign: "center",
    color: palette.textPrimary,
  },
}));

const EmptyText = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    fontSize: 14,
    lineHeight: 20,
    textAlign: "center",
    color: palette.textAdditional1,
  },
}));

const Rows = variance(View)(() => ({ root: { gap: 5, padding: 15 } }));

const Bars = variance(View)(() => ({ root: { flexDirection: "row", justifyContent: "space-between" } }));
