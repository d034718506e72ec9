/*
 * Draws a row of network logos, each of which opens the website's share page with the link and the
 * network's code in the query. The row depends on nothing but `link`: as long as that is
 * undefined, the logos are dimmed and can't be pressed.
 */
import { formatQuery } from "common";
import { TouchableOpacity, variance } from "common/views";
import { urlLinks, useRoot } from "core";
import { View } from "react-native";
import { DEFAULT_ROUTE_NAME } from "ui";
import { InSvg, PtSvg, RdSvg, TgSvg, TwSvg, VkSvg, WaSvg } from "ui/images";

/** `code` is the abbreviation that the website's share page uses for the network. */
const networks = [
  { code: "wa", name: "WhatsApp", Logo: WaSvg },
  { code: "li", name: "LinkedIn", Logo: InSvg },
  { code: "pt", name: "Pinterest", Logo: PtSvg },
  { code: "rd", name: "Reddit", Logo: RdSvg },
  { code: "tg", name: "Telegram", Logo: TgSvg },
  { code: "tw", name: "X", Logo: TwSvg },
  { code: "vk", name: "VK", Logo: VkSvg },
];

/** Lets the user post a link on a social network. */
export function ShareBlock({ link }: { link?: string }) {
  const { location } = useRoot();
  const isDisabled = link === undefined;
  return (
    <Logos isDisabled={isDisabled}>
      {networks.map(({ code, name, Logo }) => {
        // Built even while there is no link, which does no harm because the button is disabled
        // then. For Telegram, `t` is "tg".
        const query = formatQuery({ url: link, t: code, title: DEFAULT_ROUTE_NAME, description: "" });
        return (
          <TouchableOpacity
            key={code}
            testID={`share_${code}`}
            accessibilityLabel={name}
            accessibilityRole="link"
            hitSlop={5}
            disabled={isDisabled}
            onPress={() => void location.open(`${urlLinks.share}?${query}`)}
          >
            <Logo width={30} height={30} />
          </TouchableOpacity>
        );
      })}
    </Logos>
  );
}

/**
 * `isDisabled` only dims the row. What stops the presses is `disabled` on each button, so both
 * have to be set.
 */
const Logos = variance(View)(() => ({
  root: { flexDirection: "row", justifyContent: "space-between", marginTop: 15 },
  isDisabled: { opacity: 0.5 },
}));
