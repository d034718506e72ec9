/*
 * Stacks a logo, a title and up to two further texts in one centred column. The title is always
 * rendered, whereas an undefined or empty description or content leaves out its whole element, so
 * no stray margin remains. `isMaintenance` swaps the logo and recolours the title, but changes no
 * text.
 */
import { variance } from "common/views";
import { Text, View } from "react-native";
import { ErrorWalletLogo, Heading, MaintenanceWalletLogo } from "ui";

interface Props {
  title: string;
  description?: string;
  /** Technical details of the error. */
  content?: string;
  isMaintenance?: boolean;
}

/** Shows the description of an error in the middle of the screen. */
export function ErrorNotice({ title, description, content, isMaintenance = false }: Props) {
  return (
    <Middle>
      <LogoBox>{isMaintenance ? <MaintenanceWalletLogo /> : <ErrorWalletLogo />}</LogoBox>
      <Title isMaintenance={isMaintenance}>{title}</Title>
      {description ? <Description>{description}</Description> : null}
      {content ? <Content selectable>{content}</Content> : null}
    </Middle>
  );
}

/**
 * `flexGrow` makes the column fill a taller parent, which is what centres it vertically.
 * `AuthErrorScreen` relies on this inside its scroll view: short errors sit in the middle, and
 * long ones grow and scroll.
 */
const Middle = variance(View)(() => ({
  root: { flexGrow: 1, alignItems: "center", justifyContent: "center", padding: 15 },
}));

const LogoBox = variance(View)(() => ({ root: { width: 104, marginBottom: 35 } }));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    fontSize: 26,
    lineHeight: 32,
    textAlign: "center",
    color: palette.error,
  },
  isMaintenance: { color: palette.primary },
}));

const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    marginTop: 15,
    fontSize: 16,
    lineHeight: 22,
    textAlign: "center",
    color: palette.textMain,
  },
}));

const Content = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    marginTop: 15,
    fontSize: 14,
    lineHeight: 20,
    textAlign: "center",
    color: palette.textAdditional1,
  },
}));
