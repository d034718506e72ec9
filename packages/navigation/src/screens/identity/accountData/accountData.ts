/*
 * Derives the types of the user's account records from the API's union, and holds the rules for
 * showing, editing and reviewing them.
 */
import type { AccountData } from "api";

/** The user's personal data or address. The documents that prove them are stored separately. */
export type AccountDataRecord = AccountData;
export type PersonalDataRecord = Extract<AccountData, { type: "personal" }>;
export type AddressDataRecord = Extract<AccountData, { type: "address" }>;
export type PersonalDataValue = PersonalDataRecord["data"];
export type AddressDataValue = AddressDataRecord["data"];

/**
 * The satisfies clause makes a value that the API doesn't know a type error, while as const keeps
 * the literal types.
 */
export const AccountDataType = {
  Personal: "personal",
  Address: "address",
} as const satisfies Record<string, AccountData["type"]>;
export type AccountDataType = AccountData["type"];

export const AccountDataStatus = {
  /** Not sent for review yet. */
  Created: "created",
  OnReview: "on_review",
  Verified: "verified",
  /** Can be sent for review again. */
  Failed: "failed",
  Deleted: "deleted",
} as const satisfies Record<string, AccountData["status"]>;
export type AccountDataStatus = AccountData["status"];

export function getFullName({ first_name, last_name }: PersonalDataValue): string {
  return `${first_name} ${last_name}`;
}

/**
 * Empty parts are dropped with their commas: France, no city, no street and 75001 give "France,
 * 75001".
 */
export function getAddress({ country, city, street, index }: AddressDataValue): string {
  return [country, city, street, index].filter(Boolean).join(", ");
}

/**
 * Data that is on review, verified or deleted is locked.
 */
export function dataCanBeEdited({ status }: Pick<AccountData, "status">): boolean {
  return status === AccountDataStatus.Created || status === AccountDataStatus.Failed;
}

/**
 * The same statuses allow both, so a change to the rule above changes this one too.
 */
export const dataCanBeReviewed = dataCanBeEdited;
