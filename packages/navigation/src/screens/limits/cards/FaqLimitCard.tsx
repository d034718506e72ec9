/*
 * The card shows a subtitle and a numbered list of help links, which open through the `location`
 * object of the root. The links come from a constant table, and their texts are looked up when the
 * card renders.
 */
import { TouchableOpacity, variance } from "common/views";
import { type TextKey, urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { LimitCard } from "./LimitCard";

/**
 * The order matters: the position gives both the visible number and the test ID. The first entry
 * is shown as "1. …" with the ID `limits_faq_link_1`, so inserting an entry renumbers those after
 * it. The table holds text keys, not texts, because strings are only available inside a component.
 */
const LINKS: { text: TextKey; url: string }[] = [
  { text: "limitsSettingsScreen.faq.whatIsWithdrawalLimit", url: urlLinks.whatIsWalletLimitLink },
  { text: "limitsSettingsScreen.faq.changeWithdrawalLimit", url: urlLinks.changeWalletLimitLink },
];

export const FaqLimitCard = observer(function FaqLimitCard() {
  const { location } = useRoot();
  const strings = useStrings();
  return (
    <LimitCard title={strings["limitsSettingsScreen.faq"]}>
      <Lines>
        <Line>{strings["limitsSettingsScreen.faq.subtitle"]}</Line>
        {LINKS.map(({ text, url }, index) => (
          <TouchableOpacity
            key={text}
            accessibilityRole="link"
            testID={`limits_faq_link_${index + 1}`}
            onPress={() => void location.open(url)}
          >
            <Line link>{`${index + 1}. ${strings[text]}`}</Line>
          </TouchableOpacity>
        ))}
      </Lines>
    </LimitCard>
  );
});

const Lines = variance(View)(() => ({ root: { gap: 15 } }));

/**
 * The `link` variant changes only the colour and keeps the font of `root`.
 */
const Line = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 16, lineHeight: 22, color: palette.textPrimary },
  link: { color: palette.info },
}));
