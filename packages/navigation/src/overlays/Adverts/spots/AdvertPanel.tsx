import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Text, View, type ViewStyle } from "react-native";
import { CloseButton, EXTRA_BOTTOM_OFFSET, Heading, SafeAreaInset, SafeAreaLayout } from "ui";
import { DialogTexts } from "../../dialogParts";
import type { AdvertViewProps } from "../useAdvertProps";

/**
 * The minimum height of an advert's picture, which shrinks to make room for long texts. If it were any smaller, the
 * close button would overlap the headline.
 */
export const MIN_PICTURE_HEIGHT = 27;

interface Props extends Pick<AdvertViewProps, "title" | "body" | "onClose"> {
  picture: ReactNode;
  /** The height of the system bar that covers the top of the panel. */
  topInset?: number;
  /** Makes the texts fill the remaining space. By default, the picture fills it. */
  grows?: boolean;
  /** The buttons. */
  children: ReactNode;
}

/** An advert with a large picture above its texts and buttons. */
export const AdvertPanel = observer(function AdvertPanel({
  title,
  body,
  onClose,
  picture,
  topInset = 0,
  grows,
  children,
}: Props) {
  return (
    <Panel>
      <CloseButton style={{ top: 15 + topInset }} onPress={onClose} />
      {picture}
      <Content grows={grows} insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
        <DialogTexts contentContainerStyle={{ gap: 10 }}>
          <Title>{title}</Title>
          <Body>{body}</Body>
        </DialogTexts>
        {children}
      </Content>
    </Panel>
  );
});

const Panel = variance(View)(({ palette, mediaQuery }) => ({
  root: {
    flexGrow: 1,
    flexShrink: 1,
    width: "100%",
    overflow: "hidden",
    backgroundColor: palette.background,
    ...mediaQuery<ViewStyle>({
      [LG_BREAKPOINT]: { flexGrow: 0, maxWidth: 620, borderRadius: 8 },
    }),
  },
}));

const Content = variance(SafeAreaLayout)(({ mediaQuery }) => ({
  root: {
    flexShrink: 1,
    gap: 10,
    padding: 20,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { padding: 30, paddingBottom: 30 } }),
  },
  grows: { flexGrow: 1 },
}));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    fontSize: 26,
    lineHeight: 36,
    textAlign: "center",
    color: palette.textMain,
  },
}));

const Body = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    marginBottom: 40,
    fontSize: 16,
    lineHeight: 26,
    textAlign: "center",
    color: palette.textMain,
  },
}));
