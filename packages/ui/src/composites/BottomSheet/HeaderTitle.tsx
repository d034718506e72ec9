import { variance } from "common/views";
import { View } from "react-native";
import { Heading } from "../../controls";

/** The title of a sheet. If there is no title, shows the handle for dragging the sheet down. */
export function HeaderTitle({ title, center = false }: { title?: string; center?: boolean }) {
  return title ? (
    <TitleRow center={center}>
      <Title>{title}</Title>
    </TitleRow>
  ) : (
    <Handle />
  );
}

const TitleRow = variance(View)(() => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 53,
    padding: 15,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
  },
  center: { justifyContent: "center" },
}));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    flexShrink: 1,
    // Without this, browsers don't wrap long IP addresses.
    minWidth: 0,
    fontSize: 18,
    lineHeight: 22,
    color: palette.textMain,
  },
}));

const Handle = variance(View)(({ palette }) => ({
  root: {
    alignSelf: "center",
    width: 25,
    height: 5,
    marginVertical: 10,
    borderRadius: 5,
    backgroundColor: palette.uiSecondary,
  },
}));
