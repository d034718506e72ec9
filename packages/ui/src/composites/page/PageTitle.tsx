import { useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { View } from "react-native";
import { Heading } from "../../controls";
import type { Icon as IconView } from "../../icons";

interface Props {
  Icon: IconView;
  title: string;
  /** Rendered to the right of the title. */
  children?: ReactNode;
}

/** The title of a main page in the wide layout. Other pages usually show their title in a `WideBackButton`. */
export const PageTitle = observer(function PageTitle({ Icon, title, children }: Props) {
  const { palette } = useTheme();
  return (
    <Line>
      <Icon width={22} height={22} color={palette.textMain} />
      <Title>{title}</Title>
      {children}
    </Line>
  );
});

const Line = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 10, minHeight: 24 },
}));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    flexGrow: 1,
    flexShrink: 0,
    fontSize: 18,
    lineHeight: 22,
    color: palette.textMain,
  },
}));
