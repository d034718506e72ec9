/*
 * Converts each route kind to a path, to the phone's navigator state and to the wide layout's
 * state, and back again. The table holds the expected places and paths, and `samples` the
 * parameters that go in. Where a conversion loses or changes something, `backFromPath`,
 * `backFromPhone` or `backFromWide` holds the expected result; without an entry there, the
 * original route has to come back. A new route kind therefore needs a row in the table, and a
 * sample if it has parameters.
 */
import { LazyPathImpl } from "common";
import { describe, expect, it } from "vitest";
import {
  commonToLarge,
  commonToSmall,
  largeToCommon,
  type NavigatorState,
  nameToKindMap,
  pathToState,
  type Route,
  RouteKind,
  type RouteParams,
  smallToCommon,
  stateToPath,
} from ".";

/**
 * Every route with its place on the phone, its place in the wide layout, and its path. "Root/ListWallets/focusedHeader"
 * means that the `ListWallets` page contains the route in its parameter `focusedHeader`. "-" means that the route has
 * no path.
 */
const table = `
FALL_BACK_ROUTE                                 FallBack                          Root/FallBack                             404
LIST_WALLETS_ROUTE                              Root/ListWallets                  Root/ListWallets                          /
LIST_WALLETS_FILTER                             ListWalletOptions                 Root/ListWalletOptions                    -
LIST_MENU_CATEGORIES_ROUTE                      ListMenuCategories                Root/ListWallets/focusedHeader            menu
PROMPT_THEME_ROUTE                              PromptThemeSelect                 Root/ListWallets/focusedHeader            theme
PROMPT_LANGUAGE_ROUTE                           PromptLanguage                    Root/ListWallets/focusedHeader            lang
LIST_NOTIFICATIONS_ROUTE                        ListNotifications                 Root/ListWallets/focusedHeader            log
LIST_NOTIFICATION_SETTINGS_ROUTE                ListNotificationSettings          Root/ListNotificationSettings             logOpt
PROMPT_AFFILIATE_PROGRAM_ROUTE                  PromptAffiliateProgram            Root/PromptAffiliateProgram               affProgram
PROMPT_RATE_ROUTE                               PromptRate                        PromptRate                                appRate
PROMPT_FEEDBACK_ROUTE                           PromptFeedback                    PromptFeedback                            appFeedback?r=4
PROMPT_SIGN_OUT_ROUTE                           PromptSignOut                     Root/PromptSignOut                        signOut
PROMPT_CLOSE_APP_ROUTE                          PromptCloseApp                    PromptCloseApp                            closeApp
PROMPT_TUTORIAL_START_ROUTE                     PromptTutorialStart               PromptTutorialStart                       buyTutorial
DEBUG_ROUTE                                     Root/Debug                        Root/Debug                                debug
LIST_LOGS_ROUTE                                 ListLogs                          Root/ListLogs                             debugLogs
LIST_SIGN_OUT_REASON_LOGS_ROUTE                 ListSignOutReasonLogs             Root/ListSignOutReasonLogs                signOutLogs
LIST_ENVIRONMENT_ROUTE                          ListEnvironment                   Root/ListEnvironment                      debugEnvs
PROMPT_ENVIRONMENT_FORM_ROUTE                   PromptEnvironmentForm             Root/PromptEnvironmentForm                debugNewEnv
SHOW_PROFILE_ROUTE                              ShowProfile                       Root/ShowProfile                          profile
PROMPT_NICKNAME_ROUTE                           PromptNickname                    Root/ShowProfile/focusedDetails           nickname
PROMPT_USER_ID_ROUTE                            PromptUserId                      Root/ShowProfile/focusedDetails           userId
PROMPT_EMAIL_ROUTE                              PromptEmail                       Root/ShowProfile/focusedDetails           email
PROMPT_LINK_TO_EMAIL_ROUTE                      PromptLinkToEmail                 PromptLinkToEmail                         -
PROMPT_LINK_TO_TELEGRAM_ROUTE                   PromptLinkToTelegram              PromptLinkToTelegram                      -
PROMPT_BASE_CRYPTO_ROUTE                        PromptBaseCryptoSetting           Root/ShowProfile/focusedBaseCurrency      baseCrypto
PROMPT_BASE_FIAT_ROUTE                          PromptBaseFiatSetting             Root/ShowProfile/focusedBaseCurrency      baseFiat
PROMPT_ACCOUNT_DELETION_ROUTE                   PromptAccountDeletion             PromptAccountDeletion                     accountDeletion
PROMPT_OTP_TO_DELETE_ACCOUNT_ROUTE              PromptOtpToDeleteAccount          PromptOtpToDeleteAccount                  otpToDeleteAccount
LIST_PERSONAL_DATA_ROUTE                        ListPersonalData                  Root/ShowProfile/focusedVerification      personalData
PROMPT_NAME_AND_BIRTHDATE_ROUTE                 PromptNameAndBirthdate            Root/ShowProfile/focusedVerification      nameAndBirth
PROMPT_RESIDENTIAL_ADDRESS_ROUTE                PromptResidentialAddress          Root/ShowProfile/focusedVerification      residentialAddress
PROMPT_IDENTITY_VERIFICATION_ADDRESS_ROUTE      PromptIdentityVerificationAddress Root                                      selectCountry
LIST_DOCUMENTS_ROUTE                            ListDocuments                     Root/ShowProfile/focusedVerification      docs
PROMPT_DOCUMENT_ROUTE                           FallBack                          Root                                      newDoc
ADD_IDENTITY_NEW_DOCUMENT_KIND_ROUTE            AddIdentityNewDocumentKind        Root/AddIdentityNewDocumentKind           addDocument
IDENTITY_VERIFICATION_UPLOAD_DOCUMENT_ROUTE     IdentityVerificationUploadDocument Root/ShowProfile/focusedVerification      uploadDocument?type=passport
PROMPT_TO_CHOOSE_IDENTITY_FILE_ROUTE            PromptToChooseIdentityFile        Root/PromptToChooseIdentityFile           -
SHOW_DOCUMENT_CAMERA_ROUTE                      ShowDocumentCamera                Root/ShowDocumentCamera                   -
PROMPT_DOCUMENT_PERMISSION_ROUTE                PromptDocumentPermission          Root/PromptDocumentPermission             -
PROMPT_TO_DELETE_DOCUMENT_FILE_ROUTE            PromptToDeleteDocumentFile        Root/ShowProfile/focusedVerification      removeDocument?documentId=D1&file=a%20b.png
LIST_SECURITY_SETTINGS_ROUTE                    ListSecuritySettings              Root/ListSecuritySettings                 security?onEnabled=wallet%2FW1%3Fc%3DBTC&c=KEY
CHECK_PIN_ROUTE                                 CheckPin                          Root/ListSecuritySettings/focusedPin      checkPin
CHECK_BIOMETRICS_PIN_ROUTE                      CheckBiometricsPin                Root/ListSecuritySettings/focusedPin      checkBiometricsPin
PROMPT_OTP_TO_BIOMETRICS_ROUTE                  PromptOtpToBiometrics             Root/ListSecuritySettings/focusedPin      otpToBiometricsPin
PROMPT_BIOMETRIC_SETTINGS_ROUTE                 PromptBiometricSettings           Root/ListSecuritySettings/focusedPin      biometricSettings
PROMPT_NEW_PIN_ROUTE                            PromptNewPin                      Root/ListSecuritySettings/focusedPin      updatePin
NOTIFY_ABOUT_SUCCESSFUL_PIN_CHANGE              FallBack                          Root/ListSecuritySettings/focusedPin      pinChangeSuccess
SHOW_TWO_FA_SETTINGS_ROUTE                      ShowTwoFaSettings                 Root/ListSecuritySettings/focusedTwoFa    2fa
TWO_FA_SETTINGS_CONFIRM                         TwoFaSettingsConfirmation         TwoFaSettingsConfirmation                 -
SHOW_TWO_FA_GENERATED_SECRET_ROUTE              ShowTwoFaGenerateSecret           Root/ListSecuritySettings/focusedTwoFa    2faSecret?onEnabled=wallet%2FW1%3Fc%3DBTC&c=KEY
LIST_AUTH_APPS_ROUTE                            FallBack                          Root/ListSecuritySettings/focusedTwoFa    authApps
PROMPT_GET_AUTH_APP_ROUTE                       PromptGetAuthApp                  PromptGetAuthApp                          getAuthApp
TWO_FA_INTRODUCTION_ROUTE                       TwoFaIntroduction                 TwoFaIntroduction                         2faIntroduction
TWO_FA_SHOW_SECRET_QR_ROUTE                     TwoFaShowSecretQr                 TwoFaShowSecretQr                         2faSecretQr
PROMPT_OTP_TO_ENABLE_TWO_FA_ROUTE               PromptOtpToEnableTwoFa            Root/ListSecuritySettings/focusedTwoFa    enable2fa?s=KEY
PROMPT_OTP_TO_DISABLE_TWO_FA_ROUTE              PromptOtpToDisableTwoFa           Root/ListSecuritySettings/focusedTwoFa    disable2fa
PROMPT_OTP_TO_CHANGE_TWO_FA_SETTINGS_ROUTE      PromptOtpToChangeTwoFaSettings    Root/ListSecuritySettings/focusedTwoFa    edit2faSettings
TWO_FA_CHANNEL_INFO_ROUTE                       PromptTwoFaChannelInfo            PromptTwoFaChannelInfo                    2faChannelInfo?type=akm
TWO_FA_REQUIRED_ROUTE                           TwoFaRequired                     TwoFaRequired                             2faRequired
LINK_AUTHENTICATOR_ROUTE                        LinkAuthenticator                 Root/ListSecuritySettings/focusedTwoFa    linkAuthenticator?providerKind=common
CHANGE_AUTHENTICATOR_ROUTE                      ChangeAuthenticator               ChangeAuthenticator                       -
LIST_SESSION_HISTORY_ROUTE                      ListSessionHistory                Root/ListSecuritySettings/focusedSessions allSessions
LIST_ACTIVE_SESSIONS_ROUTE                      ListActiveSessions                Root/ListSecuritySettings/focusedSessions activeSessions
PROMPT_SESSION_DELETION                         PromptSessionDeletion             Root/ListSecuritySettings/focusedSessions PromptSessionDeletion?sessionId=S1
LIST_ALLOWED_IPS_ROUTE                          ListAllowedIp                     Root/ListSecuritySettings/focusedSessions allowedIps
LIST_BLOCKED_IPS_ROUTE                          ListBlockedIp                     Root/ListSecuritySettings/focusedSessions blockedIps
PROMPT_ADD_IP_ROUTE                             PromptAddIp                       Root/ListSecuritySettings/focusedSessions addIp?type=black
PROMPT_OTP_TO_ADD_IP_ROUTE                      PromptOtpToAddIp                  Root/ListSecuritySettings/focusedSessions otpToAddIp?ip=%3A%3A1&n=home&type=white
PROMPT_UPDATE_IP_ROUTE                          PromptUpdateIp                    Root/ListSecuritySettings/focusedSessions updateIp?id=I1&ip=%3A%3A1&n=home&type=white
PROMPT_OTP_TO_UPDATE_IP_ROUTE                   PromptOtpToUpdateIp               Root/ListSecuritySettings/focusedSessions otpToUpdateIp?id=I1&ip=%3A%3A1&n=home&type=white
PROMPT_TO_DELETE_IP_ROUTE                       PromptToDeleteIp                  Root/ListSecuritySettings/focusedSessions deleteIp?id=I1&ip=%3A%3A1&type=white
PROMPT_OTP_TO_DELETE_IP_ROUTE                   PromptOtpToDeleteIp               Root/ListSecuritySettings/focusedSessions otpToDeleteIp?id=I1&type=white
PROMPT_TO_CLEAR_ALLOWED_LIST_ROUTE              PromptToClearAllowedList          Root/ListSecuritySettings/focusedSessions clearAllowedList
PROMPT_OTP_TO_CLEAR_ALLOWED_LIST_ROUTE          PromptOtpToClearAllowedList       Root/ListSecuritySettings/focusedSessions otpToClearAllowedList
LIST_LIMITS_ROUTE                               ListLimits                        Root/ListLimits                           limits
SHOW_LIMIT_ROUTE                                ShowLimit                         Root/ListLimits/focusedSelectedLimit      limit?w=W1&p=monthly
PROMPT_NEW_LIMIT_ROUTE                          PromptNewLimit                    Root/ListLimits/focusedSelectedLimit      newLimit?w=W1&c=BTC&p=daily
PROMPT_OTP_TO_LIMIT_CREATE_ROUTE                PromptOtpToLimitCreate            Root                                      otpToNewLimit?w=W1&p=daily&l=5
PROMPT_LIMIT_UPDATE_ROUTE                       PromptLimitUpdate                 Root/ListLimits/focusedSelectedLimit      updateLimit?w=W1&p=daily&l=5&c=BTC
PROMPT_OTP_TO_LIMIT_UPDATE_ROUTE                PromptOtpToLimitUpdate            Root                                      otpToUpdateLimit?w=W1&p=daily&l=5
PROMPT_LIMIT_REMOVAL_ROUTE                      PromptLimitRemoval                Root/ListLimits/focusedSelectedLimit      removeLimit?id=L1&a=1
PROMPT_OTP_TO_LIMIT_REMOVAL_ROUTE               PromptOtpToLimitRemoval           Root                                      otpToRemoveLimit?id=L1&a=1
PROMPT_NEW_WALLET_ROUTE                         PromptNewWallet                   Root/PromptNewWallet                      newWallet?s=b%20t
SHOW_WALLET_ROUTE                               ShowWallet                        Root/ShowWallet                           wallet/W1?c=BTC&p=week
PROMPT_CRYPTO_TO_RECEIVE_ROUTE                  Root/PromptCryptoToReceive        Root/PromptCryptoToReceive                cryptoToReceive?s=btc
PROMPT_BUY_CRYPTO_ROUTE                         PromptBuyCrypto                   Root/PromptCryptoToReceive                buyCrypto?s=btc
SHOW_QR_TO_RECEIVE_CRYPTO_ROUTE                 ShowQrToReceiveCrypto             Root/ShowQrToReceiveCrypto                receive/W1?a=1Abc&c=BTC&net=btc
SHOW_QR_ROUTE                                   ShowQr                            Root/ShowQrToReceiveCrypto                showQr/W1?a=1Abc&net=btc&c=BTC
LIST_INPUT_ADDRESSES_ROUTE                      ListInputAddresses                Root/ListInputAddresses                   inAddresses/W1?a=1Abc&net=btc&c=BTC&snet=n&sc=f
PROMPT_RECEIVE_NETWORK_ROUTE                    PromptReceiveNetwork              Root/PromptReceiveNetwork                 receiveNetwork/W1?a=1Abc&c=BTC&net=btc&snet=n&sc=f
PROMPT_INPUT_NETWORK_ROUTE                      PromptInputNetwork                Root/PromptInputNetwork                   inNetwork/W1?net=btc&c=BTC&ac=BTC
PROMPT_ADDRESS_FORMAT_ROUTE                     PromptAddressFormat               Root/PromptAddressFormat                  addressFormat/W1?net=btc&c=BTC&ac=BTC
GENERATE_PAY_ME_LINK_ROUTE                      GeneratePayMeLink                 Root/GeneratePayMeLink                    GeneratePayMeLink?amount=&address=1Abc&currency=BTC
PROMPT_CRYPTO_TO_SEND_ROUTE                     Root/PromptCryptoToSend           Root/PromptCryptoToSend                   cryptoToSend?s=btc&ato=1Abc
REDIRECT_TO_SEND_ROUTE                          RedirectToSend                    Root/RedirectToSend                       o/USDT/0xAbc/0.1/ethereum%3Amain
QR_REDIRECT_ROUTE                               QrRedirect                        Root/QrRedirect                           qrRedirect/a%2Fb%3Fc
PROMPT_OUTPUT_ADDRESS_ROUTE                     PromptOutputAddress               Root/PromptOutputAddress                  outAddress/W1?ato=T1&c=TRC&sum=5&mes=hi&net=tron&mfwa=1&edit=0&fee=0.1&fixed
PROMPT_OUTPUT_NETWORK_ROUTE                     PromptOutputNetwork               Root/PromptOutputNetwork                  outNetwork/W1?ato=T1&sum=5&mes=hi&edit&ccc=USDT&net=tron&ac=TRC&mfwa=1&fee=0.1&fixed
PROMPT_AMOUNT_TO_SEND_ROUTE                     PromptOutputAddress               Root/PromptOutputAddress                  amountToSend/W1?ato=T1&sum=5&mes=hi&edit&ccc=USDT&net=tron&ac=TRC&mfwa=1&fee=0.1&fixed
PROMPT_COMMENT_TO_SEND_ROUTE                    PromptCommentToSend               Root/PromptOutputAddress                  commentToSend/W1?ato=T1&sum=5&mes=hi&ccc=USDT&net=tron&ac=TRC&mfwa=1&fee=0.1&fixed
PROMPT_COMMISSION_FOR_SENDING_ROUTE             PromptCommissionForSending        Root/PromptCommissionForSending           commissionForSending/W1?fee=0.1&edit&ato=T1&sum=5&com&mes=hi&ccc=USDT&net=tron&ac=TRC&mfwa=1
PROMPT_CONFIRMATION_TO_SEND_CRYPTO_ROUTE        PromptConfirmationToSendCrypto    Root/PromptConfirmationToSendCrypto       confirmSending/W1?ato=T1&sum=5&mes=hi&ccc=USDT&net=tron&ac=TRC&mfwa=1&fee=0.1&fixed
PROMPT_OTP_TO_SEND_CRYPTO_ROUTE                 PromptOtpToSendCrypto             Root/PromptOtpToSendCrypto                otpToSend/D1?ato=T1&sum=5&ccc=USDT
NOTIFY_ABOUT_SUCCESSFUL_SENDING_ROUTE           NotifyAboutSuccessfulSending      Root/NotifyAboutSuccessfulSending         sendingSuccess?ato=T1&sum=5&ccc=USDT&e=late
SHOW_QR_CODE_SCANNER_ROUTE                      ScanQrCodeScanner                 ScanQrCodeScanner                         qr
LIST_QR_CODE_HISTORY_ROUTE                      ListQrCodeHistory                 Root/ListQrCodeHistory                    qrHistory?address=1Abc&error=4
PROMPT_SOURCE_CRYPTO_TO_EXCHANGE_ROUTE          Root/PromptSourceCryptoToExchange Root/PromptSourceCryptoToExchange         sourceCryptoToExchange?s=btc
PROMPT_EXCHANGE_RECEIPT_ROUTE                   PromptExchangeReceipt             Root/PromptExchangeReceipt                exchangeReceipt/W1?to=W2&cto=ETH&v=2&t
PROMPT_CRYPTO_TO_EXCHANGE_ROUTE                 PromptCryptoToExchange            Root/PromptCryptoToExchange               cryptoToExchange/W1?src=0&disabled=BTC&s=e&to=W2&cto=ETH&v=2&t
PROMPT_CONFIRMATION_FOR_EXCHANGE_ROUTE          PromptConfirmationForExchange     Root/PromptConfirmationForExchange        confirmExchange?token=T&r=15.5&d=zz&fee=0&wFrom=W1&wTo=W2&isT&vFrom=1&vTo=2&cFrom=BTC&cTo=ETH
PROMPT_OTP_TO_EXCHANGE_ROUTE                    PromptOtpToExchange               Root/PromptOtpToExchange                  otpToExchange?token=T&r=15.5&d=zz&fee=0&wFrom=W1&wTo=W2&isT&vFrom=1&vTo=2&cFrom=BTC&cTo=ETH
NOTIFY_ABOUT_SUCCESSFUL_EXCHANGE_ROUTE          NotifyAboutSuccessfulExchange     Root/NotifyAboutSuccessfulExchange        exchangeSuccess?vFrom=1&vTo=2&cFrom=BTC&cTo=ETH
LIST_HISTORY_ROUTE                              Root/ListHistory                  Root/ListHistory                          ListHistory?wId=W1&from=10&to=zz&kind=exchange
LIST_HISTORY_FILTERS_ROUTE                      ListHistoryFilters                Root/ListHistoryFilters                   historyFilters?wid=W1&from=10&to=zz&kind=exchange
PROMPT_WALLET_GROUP_TO_FILTER_HISTORY_ROUTE     PromptWalletGroupToFilterHistory  Root/PromptWalletGroupToFilterHistory     walletGroupToFilterHistory
PROMPT_WALLET_TO_FILTER_HISTORY_ROUTE           PromptWalletToFilterHistory       Root/PromptWalletToFilterHistory          walletToFilterHistory?s=btc
PROMPT_TRANSACTION_KIND_TO_FILTER_HISTORY_ROUTE PromptTransactionKindToFilterHistory Root/PromptTransactionKindToFilterHistory transactionKindToFilterHistory
PROMPT_PERIOD_TO_FILTER_HISTORY_ROUTE           PromptPeriodToFilterHistory       Root/PromptPeriodToFilterHistory          periodToFilterHistory?from=10&to=zz
PROMPT_DATE_OF_HISTORY_PERIOD_ROUTE             PromptDateOfHistoryPeriod         PromptDateOfHistoryPeriod                 dateOfHistoryPeriod?s=0&value=zz
SHOW_TRANSACTION_ROUTE                          ShowTransaction                   Root/ShowTransaction                      transaction/T1
SHOW_TRANSACTION_REPORT_ROUTE                   FallBack                          Root                                      transactionReport?id=T1
`;

/**
 * Ties each sample to the parameter type of its own route kind, so that a renamed parameter is a
 * type error here. The entries are optional because many routes take no parameters.
 */
type Samples = { [Kind in RouteKind]?: RouteParams<Kind> };

/**
 * The values differ from each other so that a mix-up shows in the path. In "outNetwork" they
 * become `ccc=USDT`, `net=tron` and `ac=TRC`; "outAddress" writes the address currency as `c=TRC`
 * instead. The wallet's ID isn't in the query but follows the route's name, as in "outNetwork/W1".
 */
const wallet = { walletId: "W1", currency: "USDT", addressNetwork: "tron", addressCurrency: "TRC" };
/**
 * Becomes `mfwa=1`, `fee=0.1` and a bare `fixed` in the paths. Amounts are strings throughout the
 * samples, which is also how they come back from a path.
 */
const fee = { minFreeWithdrawAmount: "1", fee: "0.1", feeChangeDisabled: true };
/**
 * The fullest set of send parameters, from which the sets for the other steps are derived.
 * `isEditable: true` is written as a bare `edit`, while the sample for the send form overrides it
 * with false to cover `edit=0`.
 */
const amountStep = { ...wallet, ...fee, addressTo: "T1", amount: "5", comment: "hi", isEditable: true };
/**
 * The path of the commission step has no `fixed`. If the sample kept `feeChangeDisabled`, the
 * route that is read back from the path could not equal it. The name `_` only takes the value out
 * of the rest object.
 */
const { feeChangeDisabled: _, ...commissionStep } = amountStep;
/**
 * Has no `isEditable`, because the paths of the comment and confirmation steps contain no `edit`.
 * A sample with it would not come back from these paths unchanged.
 */
const finalStep = { ...wallet, ...fee, addressTo: "T1", amount: "5", comment: "hi" };
/**
 * The send form's path has no `ccc`, so the wallet's currency must not be expected back. Setting
 * it to undefined is enough, since `toEqual` treats an undefined property like a missing one.
 */
const sendForm = { ...amountStep, currency: undefined };
/**
 * Shared by the one-time password step and the success screen. The first adds the withdrawal's ID,
 * which is a place in the path ("otpToSend/D1"), and the second adds an error text, written as
 * `e=late`.
 */
const receipt = { addressTo: "T1", amount: "5", currency: "USDT" };
/**
 * The paths "inNetwork" and "addressFormat" contain the one `addressCurrency` twice, as `c=BTC`
 * and as `ac=BTC`. The sample has it only once, so reading has to merge the two again.
 */
const network = { walletId: "W1", addressNetwork: "btc", addressCurrency: "BTC" };
/**
 * Serves both QR routes. Their paths carry the same values in a different order: "receive" has `c`
 * before `net`, and "showQr" has `net` before `c`. The table compares the text exactly, so the
 * order of the parameters matters.
 */
const deposit = { ...network, address: "1Abc" };
/**
 * The filters are written as `snet=n` and `sc=f`. Both network lists take the same parameters,
 * again in a different order in the path.
 */
const networkChoice = { ...deposit, networkFilter: "n", currencyFilter: "f" };
/**
 * The source wallet is a place in the path and the target wallet is `to=W2`. `isTargetValue: true`
 * becomes a bare `t` at the end of "exchangeReceipt/W1?to=W2&cto=ETH&v=2&t".
 */
const exchange = { walletIdFrom: "W1", walletIdTo: "W2", currencyTo: "ETH", value: "2", isTargetValue: true };
/**
 * The success screen of an exchange needs no more than this. The quote below contains the same
 * four values, so both paths end with `vFrom=1&vTo=2&cFrom=BTC&cTo=ETH`.
 */
const summary = { valueFrom: "1", valueTo: "2", currencyFrom: "BTC", currencyTo: "ETH" };
/**
 * Used for the confirmation and for the one-time password step, whose paths differ only in the
 * first segment. The date 1295 is written in base 36 as `d=zz`, and the fee "0" has to stay in the
 * path as `fee=0` although it is zero.
 */
const quote = {
  ...summary,
  token: "T",
  exchangeRate: "15.5",
  date: 1295,
  fee: "0",
  walletIdFrom: "W1",
  walletIdTo: "W2",
  isTargetValueLastChanged: true,
};
/**
 * The dates are written in base 36: 36 becomes "10" and 1295 becomes "zz". The history page writes
 * the wallet's ID as `wId`, its filter screen as `wid`. `as const` keeps the filter kind a literal
 * type instead of widening it to string.
 */
const filter = { walletId: "W1", from: 36, to: 1295, transactionFilterKind: "exchange" } as const;
/**
 * The update form adds a currency to this, but its one-time password step doesn't. `as const`
 * keeps "daily" a literal type.
 */
const limit = { walletId: "W1", period: "daily", limit: "5" } as const;
/**
 * The action is a number, not text, and has to be one again after reading `a=1`.
 */
const removal = { limitId: "L1", action: 1 };
/**
 * The address has colons to cover escaping: "::1" becomes `%3A%3A1`. The samples pick single
 * fields from this object, because an entry that is being added has no ID yet and the deletion
 * steps don't carry the name.
 */
const ip = { id: "I1", ip: "::1", name: "home", type: "white" } as const;
/**
 * One parameter is itself a path. Its slash, question mark and equals sign have to be escaped,
 * which gives `onEnabled=wallet%2FW1%3Fc%3DBTC`; otherwise they would be read as part of the outer
 * path.
 */
const secret = { onTwoFaEnabled: new LazyPathImpl("wallet/W1?c=BTC"), code: "KEY" };

/**
 * The parameters that go into each conversion; a kind without an entry is tested without any. The
 * keys are the values of `RouteKind`, which can differ from the names in the table: the row
 * PROMPT_SESSION_DELETION uses the sample PROMPT_SESSION_DELETION_ROUTE. Some values are there to
 * cover escaping, such as "a/b?c", which becomes "a%2Fb%3Fc", and "b t", which becomes "b%20t".
 * Others, such as the email address and the old PIN, must not appear in the path at all.
 */
const samples: Samples = {
  PROMPT_FEEDBACK_ROUTE: { rating: 4 },
  PROMPT_EMAIL_ROUTE: { email: "a@b.c" },
  PROMPT_RESIDENTIAL_ADDRESS_ROUTE: { country: "Peru" },
  IDENTITY_VERIFICATION_UPLOAD_DOCUMENT_ROUTE: { type: "passport" },
  PROMPT_TO_DELETE_DOCUMENT_FILE_ROUTE: { documentId: "D1", file: "a b.png" },
  LIST_SECURITY_SETTINGS_ROUTE: secret,
  SHOW_TWO_FA_GENERATED_SECRET_ROUTE: secret,
  PROMPT_OTP_TO_ENABLE_TWO_FA_ROUTE: { secret: "KEY" },
  PROMPT_NEW_PIN_ROUTE: { oldPin: "1234" },
  TWO_FA_INTRODUCTION_ROUTE: { providerKind: "telegram" },
  TWO_FA_SHOW_SECRET_QR_ROUTE: { secret: "KEY" },
  TWO_FA_CHANNEL_INFO_ROUTE: { providerKind: "akm" },
  LINK_AUTHENTICATOR_ROUTE: { providerKind: "common" },
  PROMPT_SESSION_DELETION_ROUTE: { sessionId: "S1" },
  PROMPT_ADD_IP_ROUTE: { type: "black" },
  PROMPT_OTP_TO_ADD_IP_ROUTE: { ip: ip.ip, name: ip.name, type: ip.type },
  PROMPT_UPDATE_IP_ROUTE: ip,
  PROMPT_OTP_TO_UPDATE_IP_ROUTE: ip,
  PROMPT_TO_DELETE_IP_ROUTE: { id: ip.id, ip: ip.ip, type: ip.type },
  PROMPT_OTP_TO_DELETE_IP_ROUTE: { id: ip.id, type: ip.type },
  SHOW_LIMIT_ROUTE: { walletId: "W1", period: "monthly" },
  PROMPT_NEW_LIMIT_ROUTE: { walletId: "W1", currency: "BTC", period: "daily" },
  PROMPT_OTP_TO_LIMIT_CREATE_ROUTE: limit,
  PROMPT_LIMIT_UPDATE_ROUTE: { ...limit, currency: "BTC" },
  PROMPT_OTP_TO_LIMIT_UPDATE_ROUTE: limit,
  PROMPT_LIMIT_REMOVAL_ROUTE: removal,
  PROMPT_OTP_TO_LIMIT_REMOVAL_ROUTE: removal,
  PROMPT_NEW_WALLET_ROUTE: { search: "b t" },
  SHOW_WALLET_ROUTE: { walletId: "W1", currencyCode: "BTC", period: "week" },
  PROMPT_CRYPTO_TO_RECEIVE_ROUTE: { search: "btc", activeTab: "receive" },
  PROMPT_BUY_CRYPTO_ROUTE: { search: "btc" },
  SHOW_QR_TO_RECEIVE_CRYPTO_ROUTE: deposit,
  SHOW_QR_ROUTE: deposit,
  LIST_INPUT_ADDRESSES_ROUTE: networkChoice,
  PROMPT_RECEIVE_NETWORK_ROUTE: networkChoice,
  PROMPT_INPUT_NETWORK_ROUTE: network,
  PROMPT_ADDRESS_FORMAT_ROUTE: network,
  GENERATE_PAY_ME_LINK_ROUTE: { address: "1Abc", currency: "BTC" },
  PROMPT_CRYPTO_TO_SEND_ROUTE: { search: "btc", addressTo: "1Abc" },
  REDIRECT_TO_SEND_ROUTE: {
    crypto: "USDT",
    address: "0xAbc",
    amount: "0.1",
    addressNetwork: "ethereum:main",
  },
  QR_REDIRECT_ROUTE: { code: "a/b?c" },
  PROMPT_OUTPUT_ADDRESS_ROUTE: { ...sendForm, comment: "hi", isEditable: false },
  PROMPT_OUTPUT_NETWORK_ROUTE: amountStep,
  PROMPT_AMOUNT_TO_SEND_ROUTE: amountStep,
  PROMPT_COMMENT_TO_SEND_ROUTE: finalStep,
  PROMPT_COMMISSION_FOR_SENDING_ROUTE: {
    ...commissionStep,
    hasCommission: true,
  },
  PROMPT_CONFIRMATION_TO_SEND_CRYPTO_ROUTE: finalStep,
  PROMPT_OTP_TO_SEND_CRYPTO_ROUTE: { withdrawId: "D1", ...receipt },
  NOTIFY_ABOUT_SUCCESSFUL_SENDING_ROUTE: { ...receipt, error: "late" },
  LIST_QR_CODE_HISTORY_ROUTE: { address: "1Abc", error: 4 },
  PROMPT_SOURCE_CRYPTO_TO_EXCHANGE_ROUTE: { search: "btc" },
  PROMPT_EXCHANGE_RECEIPT_ROUTE: exchange,
  PROMPT_CRYPTO_TO_EXCHANGE_ROUTE: {
    ...exchange,
    isSourceRequested: false,
    disabledCrypto: "BTC",
    search: "e",
  },
  PROMPT_CONFIRMATION_FOR_EXCHANGE_ROUTE: quote,
  PROMPT_OTP_TO_EXCHANGE_ROUTE: quote,
  NOTIFY_ABOUT_SUCCESSFUL_EXCHANGE_ROUTE: summary,
  LIST_HISTORY_ROUTE: filter,
  LIST_HISTORY_FILTERS_ROUTE: filter,
  PROMPT_WALLET_TO_FILTER_HISTORY_ROUTE: { ...filter, search: "btc" },
  PROMPT_PERIOD_TO_FILTER_HISTORY_ROUTE: { from: 36, to: 1295 },
  PROMPT_DATE_OF_HISTORY_PERIOD_ROUTE: { isSourceRequested: false, value: 1295 },
  SHOW_TRANSACTION_ROUTE: { id: "T1" },
  SHOW_TRANSACTION_REPORT_ROUTE: { id: "T1" },
};

/** The parameters that are read from the route's path, if they differ from the original ones. */
const backFromPath: { [Kind in RouteKind]?: object | undefined } = {
  PROMPT_EMAIL_ROUTE: undefined,
  PROMPT_RESIDENTIAL_ADDRESS_ROUTE: undefined,
  PROMPT_NEW_PIN_ROUTE: undefined,
  TWO_FA_INTRODUCTION_ROUTE: {},
  TWO_FA_SHOW_SECRET_QR_ROUTE: undefined,
  SHOW_WALLET_ROUTE: { walletId: "W1", currencyCode: "BTC" },
  PROMPT_CRYPTO_TO_RECEIVE_ROUTE: { search: "btc" },
  PROMPT_WALLET_TO_FILTER_HISTORY_ROUTE: { search: "btc" },
};

/**
 * What the phone's `FallBack` screen becomes on the way back. The original kind is lost there,
 * because several routes share that screen.
 */
const NOT_FOUND: Route = { kind: RouteKind.FALL_BACK_ROUTE };
/**
 * What remains of a step that a layout shows as the send form: the form's own kind, with the
 * step's parameters except the wallet's currency.
 */
const SEND_FORM: Route = { kind: RouteKind.PROMPT_OUTPUT_ADDRESS_ROUTE, params: sendForm };

/** The route after a conversion to the phone's stack and back, if it differs from the original. */
const backFromPhone: { [Kind in RouteKind]?: Route } = {
  PROMPT_DOCUMENT_ROUTE: NOT_FOUND,
  NOTIFY_ABOUT_SUCCESSFUL_PIN_CHANGE: NOT_FOUND,
  LIST_AUTH_APPS_ROUTE: NOT_FOUND,
  SHOW_TRANSACTION_REPORT_ROUTE: NOT_FOUND,
  PROMPT_AMOUNT_TO_SEND_ROUTE: SEND_FORM,
};

/** The route after a conversion to the wide layout's stack and back, if it differs from the original. */
const backFromWide: { [Kind in RouteKind]?: Route | undefined } = {
  PROMPT_IDENTITY_VERIFICATION_ADDRESS_ROUTE: undefined,
  PROMPT_DOCUMENT_ROUTE: undefined,
  PROMPT_OTP_TO_LIMIT_CREATE_ROUTE: undefined,
  PROMPT_OTP_TO_LIMIT_UPDATE_ROUTE: undefined,
  PROMPT_OTP_TO_LIMIT_REMOVAL_ROUTE: undefined,
  SHOW_TRANSACTION_REPORT_ROUTE: undefined,
  LIST_SECURITY_SETTINGS_ROUTE: {
    kind: RouteKind.LIST_SECURITY_SETTINGS_ROUTE,
    params: { onTwoFaEnabled: secret.onTwoFaEnabled },
  },
  LIST_LIMITS_ROUTE: { kind: RouteKind.LIST_LIMITS_ROUTE, params: {} },
  PROMPT_BUY_CRYPTO_ROUTE: { kind: RouteKind.PROMPT_CRYPTO_TO_RECEIVE_ROUTE, params: { activeTab: "buy" } },
  SHOW_QR_ROUTE: { kind: RouteKind.SHOW_QR_TO_RECEIVE_CRYPTO_ROUTE, params: deposit },
  PROMPT_AMOUNT_TO_SEND_ROUTE: SEND_FORM,
  PROMPT_COMMENT_TO_SEND_ROUTE: SEND_FORM,
};

/**
 * Splits each row into name, phone place, wide place and path. Columns are separated by one or
 * more spaces, so no cell may contain a space, and paths have to write it as `%20`. Without
 * `trim`, the line breaks at both ends of the table would add empty rows.
 */
const rows = table
  .trim()
  .split("\n")
  .map((row) => row.split(/ +/));

describe("a route", () => {
  it("is listed in this test's table", () => {
    // Sorting both sides makes the order of the rows irrelevant. A kind without a row, a row
    // without a kind and a duplicate row each make the lists differ. Only names are compared, not
    // the enum's values.
    expect(rows.map(([name]) => name).sort()).toEqual(Object.keys(RouteKind).sort());
  });

  // The cells of a row become the arguments, and the name fills the `%s` of the title. The path is
  // checked first, then the phone, then the wide layout, so a wrong path hides the results for
  // both layouts until it is corrected.
  it.each(rows)(
    "has the right path, and opens in the right part of both layouts: %s",
    (name, phone, wide = "", path = "") => {
      // The table has the enum's keys, but the maps of samples and expectations are indexed by its
      // values, so the name has to be looked up first.
      const kind = RouteKind[name as keyof typeof RouteKind];
      // The two forms hold their values in `state` instead of `params`. Without a sample this is
      // undefined, which spreads to nothing and leaves a route with only a kind.
      const values = samples[kind] && { [isForm(kind) ? "state" : "params"]: samples[kind] };
      // `describePlace` looks for this very object in the navigator's state, so the same `route`
      // has to be passed to the conversions and to the search.
      const route = { kind, ...values } as Route;

      // The entry has no path of its own. With one, `stateToPath` would return that path instead
      // of building it from the parameters.
      const text = stateToPath([{ route }]).toString();
      // A route without a path gives an empty text. It isn't read back, because an empty path
      // opens the wallet list.
      if (path === "-") {
        expect(text).toBe("");
      } else {
        expect(text).toBe(path);
        const read = pathToState(new LazyPathImpl(path));
        // Comparing the whole list also proves that no other screen was opened. The test uses `in`
        // because an undefined entry in `backFromPath` has a meaning of its own: the route comes
        // back without parameters. With `??`, such an entry would fall through to the original
        // route.
        expect(read.map((entry) => entry.route)).toEqual([
          kind in backFromPath ? { kind, params: backFromPath[kind] } : route,
        ]);
        // The entries now carry the path they were read from, so this checks that its text
        // survives the parsing unchanged.
        expect(stateToPath(read).toString()).toBe(path);
      }

      const small = commonToSmall([{ route }]);
      // On the phone the place is either a screen of the stack, such as "ShowProfile", or a tab
      // inside the root screen, such as "Root/Debug".
      expect(describePlace(small, route)).toBe(phone);
      // Here `??` is enough, unlike for the other two maps, because `backFromPhone` has no
      // undefined entries. On the phone some route always comes back, even if it is only the
      // fallback.
      expect(smallToCommon(small)).toEqual([{ route: backFromPhone[kind] ?? route }]);

      // "Root/ListWallets/focusedHeader" gives the page "ListWallets" and the part
      // "focusedHeader". The first item is skipped, since it is always the stack's own screen. For
      // "PromptRate" both are undefined, and for "Root/ShowProfile" only the part is.
      const [, page, part] = wide.split("/");
      // A route that is shown as part of a page gets this page below it in the list. For
      // "Root/ShowProfile/focusedDetails" that is the profile page without parameters. Other
      // routes are converted on their own.
      const below = part && page ? [{ route: { kind: nameToKindMap[page] } as Route }] : [];
      // The route goes last because the last entry is the visible screen.
      const large = commonToLarge([...below, { route }]);
      // Plain "Root" in the table means that the wide layout has no place for the route: neither a
      // page nor a parameter of a page is found.
      expect(describePlace(large, route)).toBe(wide);
      // Only the last entry is compared, since the page added above may come back below the route.
      // An undefined entry in `backFromWide` means that nothing comes back, as for the rows with
      // plain "Root", so `in` is needed here as well.
      expect(largeToCommon(large).at(-1)?.route).toEqual(kind in backFromWide ? backFromWide[kind] : route);
    },
  );
});

/**
 * Tells which routes keep their values in `state`. Neither value is written to the path, so
 * `backFromPath` expects both routes to come back without it.
 */
function isForm(kind: RouteKind): boolean {
  return kind === RouteKind.PROMPT_EMAIL_ROUTE || kind === RouteKind.PROMPT_RESIDENTIAL_ADDRESS_ROUTE;
}

/**
 * Describes where the visible screen is, in the notation of the table. It works for both layouts,
 * because the phone's stack and the wide layout's stack have the same shape and differ only in
 * what is nested in the root screen. A missing index counts as 0.
 */
function describePlace({ index = 0, routes }: NavigatorState, route: Route): string {
  const shown = routes[index];
  // Only the root screen has a nested state. For other screens the optional chaining stops before
  // the brackets, so `shown.state.index` is never read from an undefined state.
  const page = shown?.state?.routes[shown.state.index ?? 0];
  // Compares by identity, not by content. A page counts as containing the route only if one of its
  // parameters is the same object, and the name of that parameter becomes the last part of the
  // place.
  const part = Object.entries(page?.params ?? {}).find(([, value]) => value === route)?.[0];
  // Leaves out what wasn't found, so a screen outside the root gives just its own name, such as
  // "PromptRate", without trailing slashes.
  return [shown?.name, page?.name, part].filter(Boolean).join("/");
}
