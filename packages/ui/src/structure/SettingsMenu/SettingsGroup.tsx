import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { View } from "react-native";
import { SettingsGroupTitle } from "./SettingsGroupTitle";

interface Props {
  title?: string;
  /** Rendered after the title. */
  Tag?: ReactNode;
  children: ReactNode;
}

/** Rows of the phone layout that belong together, in a box with an optional title above it. */
export const SettingsGroup = observer(function SettingsGroup({ title, Tag, children }: Props) {
  return (
    <View>
      {title !== undefined && <SettingsGroupTitle first title={title} Tag={Tag} />}
      <Box>{children}</Box>
    </View>
  );
});

const Box = variance(View)(({ palette }) => ({
  root: { overflow: "hidden", borderRadius: 16, backgroundColor: palette.uiAdditional2 },
}));
