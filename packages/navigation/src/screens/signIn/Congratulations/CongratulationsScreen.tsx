/*
 * Lays out the congratulations for a new wallet as a scrollable, centred middle part with a button
 * below it. The screen holds no state: the version and the button's action come from its props,
 * and the texts come from the current strings.
 */
import { ScrollView, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { CenteredCardLayout, Heading, PageButton, SafeAreaInset, SafeAreaLayout } from "ui";
import { WalletReadyPicture } from "./WalletReadyPicture";

interface Props {
  appVersion: string;
  goToApp: () => void;
}

/**
 * The description is split at a space followed by a line break, so "A. \nB." becomes two elements,
 * while a break without the space doesn't split. Each sentence is also its key, so the sentences
 * must differ.
 */
export const CongratulationsScreen = observer(function CongratulationsScreen({ appVersion, goToApp }: Props) {
  const strings = useStrings();
  return (
    <CenteredCardLayout appVersion={appVersion} hideBackButton>
      <Page insets={SafeAreaInset.ALL}>
        <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
          <Middle>
            <WalletReadyPicture />
            <Title>{strings["congratulationsScreen.title"]}</Title>
            <View>
              {strings["congratulationsScreen.description"].split(" \n").map((sentence) => (
                // Render each sentence separately. In a text with a line break, Chromium only balances the lines before
                // the break.
                <Description key={sentence}>{sentence}</Description>
              ))}
            </View>
            <Description isInvitation>{strings["congratulationsScreen.additionalText"]}</Description>
          </Middle>
        </ScrollView>
        <StartButton title={strings["congratulationsScreen.start"]} onPress={goToApp} />
      </Page>
    </CenteredCardLayout>
  );
});

const Page = variance(SafeAreaLayout)(() => ({ root: { flex: 1, paddingHorizontal: 15 } }));

/**
 * Growing to the height of the scroll view centres short content, and taller content can still
 * scroll.
 */
const Middle = variance(View)(() => ({
  root: { flexGrow: 1, gap: 15, alignItems: "center", justifyContent: "center" },
}));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    marginTop: 25,
    fontSize: 26,
    lineHeight: 32,
    textAlign: "center",
    color: palette.textMain,
  },
}));

/**
 * The invitation keeps the size and alignment of the other sentences and changes just the weight
 * and colour.
 */
const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    fontSize: 16,
    lineHeight: 22,
    textAlign: "center",
    color: palette.textMain,
  },
  isInvitation: { ...fontByWeight("600"), color: palette.primary },
}));

/**
 * The button is outside the scroll view, so it stays in place while the text scrolls.
 */
const StartButton = variance(PageButton)(() => ({ root: { marginBottom: 15 } }));
