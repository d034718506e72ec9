import { device, reportUnexpectedError } from "common";
import {
  AddressRedirectError,
  type RouteParams,
  type ScreenName,
  shouldStoreAddressOnError,
  useGetAddressErrorText,
  useRoot,
} from "core";
import { useCallback, useEffect, useState } from "react";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { useLoadWhenReady } from "../../../loading";
import { useCopyToClipboard, useOneTaskAtATime } from "../../../parts";
import { type QrCodeHistoryEntry, QrCodeHistoryState } from "./QrCodeHistoryState";

type Screen = ScreenProps<"ListQrCodeHistory">;
type FormParams = RouteParams<"PROMPT_OUTPUT_ADDRESS_ROUTE">;

const FORM: ScreenName = "PromptOutputAddress";
const MESSAGE_TIMEOUT = 6000;

/**
 * The history of scanned QR codes, with handlers to copy an address or send money to it. Only use this in observer
 * components.
 */
export function useQrCodeHistory({ navigation, route: { params } }: Screen) {
  const root = useRoot();
  const { flashMessage, qrCodeHandler } = root;
  const [state] = useState(() => new QrCodeHistoryState(root));
  useLoadWhenReady(useCallback(() => void state.load(), [state]));
  const getErrorText = useGetAddressErrorText();
  const appNavigation = useAppNavigation();
  const copy = useCopyToClipboard("qrCodeHistory.onCopyMessage");

  const showReason = useCallback(
    (error: AddressRedirectError) => {
      const variant = error === AddressRedirectError.NoCryptoCode ? "success" : "danger";
      flashMessage.showMessage({ title: getErrorText(error), variant, timeout: MESSAGE_TIMEOUT });
    },
    [getErrorText, flashMessage],
  );

  // If a payment link can't open the send form, it opens this list instead. Show the reason, and then remove the reason
  // from the route, so that the user only sees it once. Don't copy the address, because any web site can open a link, and
  // could replace an address that the user has copied. They can copy it from the list.
  const error = params?.error;
  useEffect(() => {
    if (error !== undefined) {
      navigation.setParams({ address: undefined, error: undefined });
      // Ignore unknown errors. The error is part of the link, so it can be any number.
      if (error in AddressRedirectError) {
        // If the link doesn't name a currency, show the same message as if several wallets matched. This message asks
        // the user to open the right wallet.
        const isCurrencyMissing = error === AddressRedirectError.NoCryptoCode;
        showReason(isCurrencyMissing ? AddressRedirectError.MultipleWallets : error);
      }
    }
  }, [error, navigation, showReason]);

  const [onEntryNavigate] = useOneTaskAtATime(async ({ id, address }: QrCodeHistoryEntry) => {
    const form = await qrCodeHandler.getFormParams(id, getPreviousForm(navigation.getState()));
    if (!navigation.isFocused()) {
      return;
    }
    if (form.success) {
      appNavigation.backWith(FORM, form.right);
      return;
    }
    if (shouldStoreAddressOnError(form.left)) {
      // Copy the address, so that the user can open the right wallet and paste it there.
      device.clipboard.write(address).catch(reportUnexpectedError);
    }
    showReason(form.left);
  });
  return { state, onEntrySelect: ({ address }: QrCodeHistoryEntry) => copy(address), onEntryNavigate };
}

interface Route {
  name: string;
  params?: object;
}

/**
 * Returns the parameters of the send form if the user came from it. The phone layout keeps the previous screen in its
 * stack, the wide layout in its history.
 */
function getPreviousForm({
  routes,
  history = [],
}: {
  routes: readonly Route[];
  history?: readonly unknown[];
}) {
  const before = [...(history as Route[]), ...routes].at(-2);
  return before?.name === FORM ? (before.params as Partial<FormParams>) : undefined;
}
