/*
 * Shows the text fields in their variants, the search header, the inputs for amounts and codes,
 * rendered Markdown and a QR code. The plain inputs keep their own text, starting from a default
 * value. The search, the amount and the code are controlled instead: their state lives in
 * `Inputs`, and they only change when a handler stores the new value. Titles display the amount
 * and the pressed link, so the effect of typing or pressing is visible.
 */
import { useState } from "react";
import { View } from "react-native";
import {
  Button,
  ButtonVariant,
  DecimalInput,
  ErrorMarkdown,
  IconPosition,
  Input,
  InputType,
  InputVariant,
  Markdown,
  Qr,
  SearchHeader,
  VerificationCodeInput,
} from "ui";
import { HelpSvg } from "ui/icons";
import { Sample } from "../Sample";

export function Inputs() {
  const [search, setSearch] = useState("");
  // `undefined` stands for no amount, which the title shows as "nothing". The "All" button stores
  // 1234.56789, which has more digits than the two that the input is given as its limit, to show
  // how it displays such a value.
  const [amount, setAmount] = useState<string | undefined>("5");
  // Starts incomplete, so both filled and empty places are visible. The setter only stores digits:
  // "12a" leaves "12" in place, while an empty text passes, so the code can be deleted. Any code
  // with six digits, such as "123456", brings up the error with its link.
  const [code, setCode] = useState("12");
  // Holds what `onLinkPress` receives when the link in the error is pressed. That link only exists
  // once the code has six digits, so "none" stays in the title until then.
  const [link, setLink] = useState("none");
  return (
    <>
      <Sample title="Input">
        <View style={{ gap: 20 }}>
          <Input label="Name" placeholder="Name of the address" />
          <Input label="Phone" type={InputType.Phone} placeholder="+49 170 1234567" />
          <Input label="Password" type={InputType.Password} defaultValue="secret" />
          <Input
            label="With a slot"
            iconPosition={IconPosition.Right}
            Icon={HelpSvg}
            Slot={() => (
              <View style={{ alignSelf: "center", paddingRight: 15 }}>
                <HelpSvg />
              </View>
            )}
          />
          <Input
            label="Address"
            defaultValue="bc1q"
            variant={InputVariant.Error}
            message="This isn't an address."
          />
          <Input
            label="Address"
            defaultValue="bc1q"
            variant={InputVariant.Info}
            message="This address is new."
          />
          <Input
            label="Address"
            defaultValue="bc1q"
            variant={InputVariant.Success}
            message="This address is known."
          />
          <Input label="Address" defaultValue="bc1q" disabled />
        </View>
      </Sample>
      <Sample title="SearchHeader">
        <SearchHeader placeholder="Search a coin" value={search} onValueChange={setSearch} />
      </Sample>
      <Sample title={`DecimalInput, worth ${amount ?? "nothing"}`}>
        <DecimalInput label="Amount" value={amount} fractionDigits={2} onChangeDecimal={setAmount} />
        <Button title="All" variant={ButtonVariant.PrimaryLight} onPress={() => setAmount("1234.56789")} />
      </Sample>
      <Sample title={`VerificationCodeInput, pressed link: ${link}`}>
        <View style={{ gap: 10 }}>
          <VerificationCodeInput
            maxLength={6}
            getPlaceholder={() => "000000"}
            getValue={() => code}
            setValue={(text) => /^\d*$/.test(text) && setCode(text)}
            getError={() => (code.length === 6 ? "Wrong code. [Send it again](resend)" : undefined)}
            onLinkPress={setLink}
          />
        </View>
      </Sample>
      <Sample title="Markdown">
        <ErrorMarkdown>{"At least **0.001 BTC**. [Why?](https://example.com)"}</ErrorMarkdown>
        <Markdown
          text={"# Heading\n\nA *short* text with ~~mistakes~~ and `code`.\n\n> Quote\n\nLast one."}
        />
      </Sample>
      <Sample title="Qr">
        <View style={{ width: 160, height: 160, padding: 12, backgroundColor: "#ffffff" }}>
          <Qr text="bitcoin:bc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq" />
        </View>
      </Sample>
    </>
  );
}
