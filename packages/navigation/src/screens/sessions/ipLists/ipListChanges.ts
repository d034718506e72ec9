/*
 * Sends the changes to the IP lists, with or without a code. Each change is described once by its
 * method and a function that sends it. The plain hooks try the change and call `onCodeNeeded` if a
 * second factor is required; the code step then sends the same change through the matching hook
 * with a proof. Forms keep errors beside their fields, while prompts show them in a flash message.
 */
import { type IpInfo, IpType, type JsonRpcMethod, type OpaqueId, type TwoFaProof } from "api";
import type { Either, JsonRpcCaller } from "common";
import { useRoot, useStrings } from "core";
import { useState } from "react";
import { useChangeWithTwoFa, useOneTaskAtATime, useTwoFaConfirmedChange } from "../../../parts";

export type NewIp = Pick<IpInfo, "ip" | "name" | "type">;
export type ChangedIp = NewIp & Pick<IpInfo, "id">;

/**
 * `method` must be the one that `send` calls, because the hooks with a code pass both on
 * separately.
 */
interface IpListChange<Params> {
  method: JsonRpcMethod;
  send(client: JsonRpcCaller, params: Params, proof?: TwoFaProof): Promise<Either<unknown>>;
}

const ADD: IpListChange<NewIp> = {
  method: "accounts.ip_settings.add",
  // Without a proof, spreading undefined adds nothing, so one function serves both the first
  // attempt and the one with a code.
  send: (client, { ip, name, type }, proof) =>
    client.call("accounts.ip_settings.add", { ip, name, type, ...proof }),
};

const UPDATE: IpListChange<ChangedIp> = {
  method: "accounts.ip_settings.update",
  send: (client, { id, ip, name, type }, proof) =>
    client.call("accounts.ip_settings.update", { id, ip, name, type, ...proof }),
};

const DELETE: IpListChange<OpaqueId> = {
  method: "accounts.ip_settings.delete",
  send: (client, id, proof) => client.call("accounts.ip_settings.delete", { id, ...proof }),
};

/** Only the allowed list can be cleared. */
const CLEAR: IpListChange<void> = {
  method: "accounts.ip_settings.clear",
  // The parameters are void, which lets callers write `submit()` without an argument.
  send: (client, _, proof) => client.call("accounts.ip_settings.clear", { type: IpType.Allowed, ...proof }),
};

/** Adds an address to a list. Only use the hooks of this file in observer components. */
export function useAddIp(onCodeNeeded: (entry: NewIp) => void, onDone: () => void) {
  return useForm(useIpListChange(ADD, onCodeNeeded, onDone));
}

/**
 * `onCodeNeeded` gets the edited entry, so that the code step can send it again.
 */
export function useUpdateIp(onCodeNeeded: (entry: ChangedIp) => void, onDone: () => void) {
  return useForm(useIpListChange(UPDATE, onCodeNeeded, onDone));
}

export function useDeleteIp(onCodeNeeded: () => void, onDone: () => void) {
  return usePrompt(useIpListChange(DELETE, onCodeNeeded, onDone));
}

/**
 * `onEnd` is for callers that must leave their screen even after a failure.
 */
export function useClearAllowedIpList(onCodeNeeded: () => void, onDone: () => void, onEnd?: () => void) {
  return usePrompt(useIpListChange(CLEAR, onCodeNeeded, onDone), onEnd);
}

/** Adds an address to a list, confirmed by a second factor. */
export function useAddIpWithOtp(entry: NewIp, onDone: () => void) {
  return useIpListChangeWithOtp(ADD, entry, onDone);
}

export function useUpdateIpWithOtp(entry: ChangedIp, onDone: () => void) {
  return useIpListChangeWithOtp(UPDATE, entry, onDone);
}

export function useDeleteIpWithOtp(id: OpaqueId, onDone: () => void) {
  return useIpListChangeWithOtp(DELETE, id, onDone);
}

export function useClearAllowedIpListWithOtp(onDone: () => void) {
  return useIpListChangeWithOtp(CLEAR, undefined, onDone);
}

/**
 * The first attempt, sent without a proof. The params are handed to `onCodeNeeded`, which may
 * ignore them, as the hooks for deleting and clearing do.
 */
function useIpListChange<Params>(
  { send }: IpListChange<Params>,
  onCodeNeeded: (params: Params) => void,
  onDone: () => void,
) {
  const { tovrinWalletJsonRpcClient, twoFaHelper } = useRoot();
  return useChangeWithTwoFa({
    // Passed as a function, so that the requirement can be checked when it matters rather than
    // fixed at render.
    isCodeNeeded: () => twoFaHelper.isTwoFaRequiredForIpSettings(),
    send: (params: Params) => send(tovrinWalletJsonRpcClient, params),
    onCodeNeeded,
    onDone,
  });
}

/**
 * The params are known from the start here; only the proof is still to come from the user.
 */
function useIpListChangeWithOtp<Params>(
  { method, send }: IpListChange<Params>,
  params: Params,
  onDone: () => void,
) {
  const { tovrinWalletJsonRpcClient } = useRoot();
  return useTwoFaConfirmedChange({
    method,
    send: (proof) => send(tovrinWalletJsonRpcClient, params, proof),
    onDone,
  });
}

type Change<Params> = ReturnType<typeof useChangeWithTwoFa<Params, unknown>>;

/** Shows errors in the form, such as a missing IP address or name. */
function useForm<Entry extends NewIp>({ submit, getError, resetError, isSending }: Change<Entry>) {
  const strings = useStrings();
  // Kept apart from the request's own error, because an incomplete entry is never sent. It takes
  // precedence over that error while it is set.
  const [isIncomplete, setIncomplete] = useState(false);
  return {
    isSending,
    error: isIncomplete ? strings["createIp.addIpErrorOnIpOrName"] : getError(),
    // Clears both kinds of error, since the form cannot tell which one it shows.
    resetError() {
      setIncomplete(false);
      resetError();
    },
    submit(entry: Entry) {
      // The form trims the address first, so one of only spaces arrives as an empty string and
      // counts as missing. Then the error is set and nothing is sent. A complete entry removes the
      // error before it is sent.
      const isComplete = entry.ip !== "" && entry.name !== "";
      setIncomplete(!isComplete);
      if (isComplete) {
        void submit(entry);
      }
    },
  };
}

/** Shows errors in a flash message. `onEnd` is called last, whether or not the change has succeeded. */
function usePrompt<Params>({ submit, cancel, getError, isSending }: Change<Params>, onEnd?: () => void) {
  const { flashMessage } = useRoot();
  const [answer] = useOneTaskAtATime(async (params: Params) => {
    await submit(params);
    // Read the error only after the wait, when the outcome is known. Undefined means that there is
    // nothing to report.
    const title = getError();
    if (title !== undefined) {
      flashMessage.showMessage({ title, variant: "danger" });
    }
    onEnd?.();
  });
  // Callers get the wrapped `submit`, so that errors are shown and `onEnd` runs.
  return { isSending, cancel, submit: answer };
}
