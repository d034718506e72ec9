/*
 * Declares the routes for the profile, account deletion and identity verification. In wide windows
 * the verification screens stack up: name, address and documents lie on the personal data list,
 * the country choice on the address form, and the upload on the document list. On phones these
 * same screens lie on the menu instead. Entries without a `segment`, such as the document camera,
 * take their parameters from memory or have none. An explicit `kind` is given where the route kind
 * differs from the table key, so renaming the key alone doesn't rename the kind.
 */
import type { RouteTable } from "../RouteDefinition";
import { memoryOnly, personal, recordId, required, secretInMemory, text, withDefault } from "../routeParams";

/**
 * The address form and the country screen take this same object, so the country screen can carry
 * the city, street and index along while the country is being chosen. The fields take no path key,
 * unlike `text("type")` further down, because a home address is meant to stay in memory and out of
 * the URL. None is wrapped in `required`, so both screens have to cope with missing fields, for
 * example when they are opened by their segment alone.
 */
const address = {
  country: secretInMemory(),
  city: secretInMemory(),
  street: secretInMemory(),
  index: secretInMemory(),
};
/**
 * These fields are kept in memory for the same reason as the address. The snake_case names are the
 * parameter names themselves, so code that opens the name and birthdate form has to spell them
 * this way. All three are optional, which lets the form open empty.
 */
const person = { first_name: secretInMemory(), last_name: secretInMemory(), birthday: secretInMemory() };

/** The screen that opens when the user closes a prompt that has no previous screen. */
const PROFILE = { phone: "ShowProfile", wide: "ListWallets" } as const;

/** Profile, account and identity verification. */
export const profileRoutes = {
  SHOW_PROFILE_ROUTE: { screen: "ShowProfile", segment: "profile" },
  PROMPT_NICKNAME_ROUTE: {
    screen: "PromptNickname",
    segment: "nickname",
    below: "ListWallets",
    wide: "profileDetails",
  },
  PROMPT_USER_ID_ROUTE: {
    screen: "PromptUserId",
    segment: "userId",
    below: "ListMenuCategories",
    wide: "profileDetails",
  },
  PROMPT_EMAIL_ROUTE: {
    screen: "PromptEmail",
    segment: "email",
    below: "ListMenuCategories",
    params: { email: secretInMemory() },
    isPhoneForm: true,
    wide: "profileDetails",
  },
  PROMPT_LINK_TO_EMAIL_ROUTE: { screen: "PromptLinkToEmail", below: PROFILE, wide: "modal" },
  PROMPT_LINK_TO_TELEGRAM_ROUTE: { screen: "PromptLinkToTelegram", below: PROFILE, wide: "modal" },
  PROMPT_BASE_CRYPTO_ROUTE: {
    screen: "PromptBaseCryptoSetting",
    segment: "baseCrypto",
    below: "ListWallets",
    wide: "profileBaseCurrency",
  },
  PROMPT_BASE_FIAT_ROUTE: {
    screen: "PromptBaseFiatSetting",
    segment: "baseFiat",
    below: "ListWallets",
    wide: "profileBaseCurrency",
  },
  PROMPT_ACCOUNT_DELETION_ROUTE: {
    kind: "PROMPT_ACCOUNT_REMOVAL_ROUTE",
    screen: "PromptAccountDeletion",
    segment: "accountDeletion",
    withoutAds: true,
    below: PROFILE,
    chain: "always",
    wide: "modal",
  },
  PROMPT_OTP_TO_DELETE_ACCOUNT_ROUTE: {
    screen: "PromptOtpToDeleteAccount",
    segment: "otpToDeleteAccount",
    linkOpens: "ShowProfile",
    withoutAds: true,
    wide: "modal",
  },
  LIST_PERSONAL_DATA_ROUTE: {
    screen: "ListPersonalData",
    segment: "personalData",
    below: "ListMenuCategories",
    wide: "profileVerification",
  },
  PROMPT_NAME_AND_BIRTHDATE_ROUTE: {
    screen: "PromptNameAndBirthdate",
    segment: "nameAndBirth",
    below: { phone: "ListMenuCategories", wide: "ListPersonalData" },
    params: person,
    isPhoneForm: true,
    wide: "profileVerification",
  },
  PROMPT_RESIDENTIAL_ADDRESS_ROUTE: {
    screen: "PromptResidentialAddress",
    segment: "residentialAddress",
    below: { phone: "ListMenuCategories", wide: "ListPersonalData" },
    params: address,
    isPhoneForm: true,
    wide: "profileVerification",
  },
  PROMPT_IDENTITY_VERIFICATION_ADDRESS_ROUTE: {
    screen: "PromptIdentityVerificationAddress",
    segment: "selectCountry",
    below: { phone: "ListMenuCategories", wide: "PromptResidentialAddress" },
    params: address,
    wide: "profileCountry",
  },
  LIST_DOCUMENTS_ROUTE: {
    screen: "ListDocuments",
    segment: "docs",
    below: { phone: "ListMenuCategories", wide: "ListPersonalData" },
    wide: "profileVerification",
  },
  PROMPT_DOCUMENT_ROUTE: { segment: "newDoc", chain: "always", wide: "nothing" },
  ADD_IDENTITY_NEW_DOCUMENT_KIND_ROUTE: { screen: "AddIdentityNewDocumentKind", segment: "addDocument" },
  IDENTITY_VERIFICATION_UPLOAD_DOCUMENT_ROUTE: {
    screen: "IdentityVerificationUploadDocument",
    segment: "uploadDocument",
    below: { phone: "ListMenuCategories", wide: "ListDocuments" },
    params: { type: withDefault(text("type"), ""), error: memoryOnly<number>() },
    wide: "profileVerification",
  },
  PROMPT_TO_CHOOSE_IDENTITY_FILE_ROUTE: {
    screen: "PromptToChooseIdentityFile",
    params: { type: memoryOnly<string>() },
  },
  SHOW_DOCUMENT_CAMERA_ROUTE: {
    screen: "ShowDocumentCamera",
    params: { documentTypeId: memoryOnly<string>() },
  },
  PROMPT_DOCUMENT_PERMISSION_ROUTE: {
    kind: "PROMPT_DOCUMENT_CAMERA_PERMISSION_ROUTE",
    screen: "PromptDocumentPermission",
    params: { permissionKind: memoryOnly<"gallery" | "camera">() },
  },
  PROMPT_TO_DELETE_DOCUMENT_FILE_ROUTE: {
    screen: "PromptToDeleteDocumentFile",
    segment: "removeDocument",
    linkOpens: "ListDocuments",
    below: "ListDocuments",
    params: { documentId: required(recordId("documentId")), file: personal(required(text("file"))) },
    wide: "profileVerification",
  },
} as const satisfies RouteTable;
