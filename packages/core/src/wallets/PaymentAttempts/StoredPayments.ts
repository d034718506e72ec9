import { type Either, isRecord, success } from "common";
import type { JsonKeyValueStoreImpl } from "../../storage";
import { StoredValue } from "../../storage/StoredValue";
import { type PaymentAttempt, PaymentProgress } from "./PaymentAttempt";

interface StoredPayment<Payment> {
  /** The user who made the payment. Other users of the device must not find out about it. */
  account: string;
  id: string;
  attempt: PaymentAttempt<Payment>;
}

/** Stores payments on the device until their users know the outcome. */
export class StoredPayments<Payment> {
  private readonly _stored: StoredValue<readonly StoredPayment<Payment>[]>;

  constructor(getStore: () => Pick<JsonKeyValueStoreImpl, "get" | "set">, key: string) {
    this._stored = new StoredValue(getStore, key, (stored) =>
      Array.isArray(stored) ? stored.filter(isKept<Payment>) : [],
    );
  }

  async getAll(account: string): Promise<Either<readonly StoredPayment<Payment>[]>> {
    const kept = await this._stored.get();
    return kept.success ? success(kept.right.filter((one) => one.account === account)) : kept;
  }

  keep(account: string, id: string, attempt: PaymentAttempt<Payment>): Promise<Either> {
    // Store a payment in progress as unanswered. If the app is restarted before the server answers, the outcome is
    // unknown.
    const isSending = attempt.progress === PaymentProgress.Sending;
    const progress = isSending ? PaymentProgress.Unanswered : attempt.progress;
    const kept = { account, id, attempt: { ...attempt, progress, error: undefined } };
    return this._stored.change((others) => [...others.filter((one) => one.id !== id), kept]);
  }

  forget(id: string): Promise<Either> {
    return this._stored.change((kept) => kept.filter((one) => one.id !== id));
  }
}

function isKept<Payment>(value: unknown): value is StoredPayment<Payment> {
  return (
    isRecord(value) &&
    typeof value.account === "string" &&
    typeof value.id === "string" &&
    isRecord(value.attempt) &&
    typeof value.attempt.sentAt === "number" &&
    typeof value.attempt.progress === "number" &&
    isRecord(value.attempt.payment)
  );
}
