/*
 * Holds the fixed texts of the notification feed, one entry per kind of message, with a localized
 * title and a body below it. Bodies made only of values, such as "+{amount} {currency}", are plain
 * strings shared by all languages, while bodies with real sentences are translated. Names in
 * braces are placeholders that stay in the strings as written, so whoever shows a text has to
 * replace them first. The table's keys also define the type of valid message names, so the texts
 * and the names can't drift apart.
 */
import type { LocalizedText, LogGroupId } from "api";

/**
 * The shape that every entry of the table is checked against. It isn't exported, so other modules
 * see the types of the entries themselves. Code that reads a body must handle both forms, for
 * example by testing whether it is a string before choosing a language.
 */
interface FeedText {
  /**
   * The log group that the message belongs to, which doesn't always follow from its key:
   * transaction_limit is in "settings", not in "transactions", because it reports a changed limit
   * and no movement of money.
   */
  group: LogGroupId;
  /**
   * Titles contain no placeholders, so they can be shown as they are once the language is chosen.
   */
  title: LocalizedText;
  /** A string if the text is the same in all languages. */
  body: LocalizedText | string;
}

const SIGN_IN = "{device}, {ip}";

/**
 * `satisfies` checks each entry against FeedText but keeps the exact keys. With a type annotation
 * of Record<string, FeedText> instead, the keys would widen to string and FeedMessage would accept
 * any text. An entry without a group, title or body doesn't compile. Keys such as "2fa_enabled"
 * need quotes because an identifier can't start with a digit. When a placeholder is renamed or
 * added, the code that supplies the values must change with it, since the compiler doesn't look
 * inside the strings.
 */
export const FEED_TEXTS = {
  login_success: {
    group: "auth",
    title: {
      de: "Erfolgreiche Anmeldung",
      en: "Successful sign-in",
      es: "Inicio de sesión correcto",
      fr: "Connexion réussie",
      it: "Accesso riuscito",
      pt: "Sessão iniciada",
      ru: "Успешный вход",
    },
    body: SIGN_IN,
  },
  login_new_ip: {
    group: "auth",
    title: {
      de: "Anmeldung von einer neuen IP-Adresse",
      en: "Sign-in from a new IP address",
      es: "Inicio de sesión desde una IP nueva",
      fr: "Connexion depuis une nouvelle adresse IP",
      it: "Accesso da un nuovo indirizzo IP",
      pt: "Sessão iniciada de um novo endereço IP",
      ru: "Вход с нового IP-адреса",
    },
    body: SIGN_IN,
  },
  "2fa_enabled": {
    group: "auth",
    title: {
      de: "Zwei-Faktor-Authentifizierung aktiviert",
      en: "Two-factor authentication is on",
      es: "Autenticación de dos factores activada",
      fr: "Authentification à deux facteurs activée",
      it: "Autenticazione a due fattori attivata",
      pt: "Autenticação de dois fatores ativada",
      ru: "Двухфакторная аутентификация включена",
    },
    body: {
      de: "Ihre Auszahlungen sind jetzt durch Einmalcodes geschützt.",
      en: "One-time codes now protect your withdrawals.",
      es: "Los códigos de un solo uso protegen ahora sus retiros.",
      fr: "Des codes à usage unique protègent désormais vos retraits.",
      it: "I codici monouso ora proteggono i tuoi prelievi.",
      pt: "Os códigos de uso único protegem agora os seus levantamentos.",
      ru: "Одноразовые коды теперь защищают ваши выводы.",
    },
  },
  "2fa_disabled": {
    group: "auth",
    title: {
      de: "Zwei-Faktor-Authentifizierung deaktiviert",
      en: "Two-factor authentication is off",
      es: "Autenticación de dos factores desactivada",
      fr: "Authentification à deux facteurs désactivée",
      it: "Autenticazione a due fattori disattivata",
      pt: "Autenticação de dois fatores desativada",
      ru: "Двухфакторная аутентификация отключена",
    },
    body: {
      de: "Ohne sie sind keine Auszahlungen möglich.",
      en: "Withdrawals are not possible without it.",
      es: "Sin ella no es posible hacer retiros.",
      fr: "Sans elle, les retraits sont impossibles.",
      it: "Senza di essa i prelievi non sono possibili.",
      pt: "Sem ela não é possível fazer levantamentos.",
      ru: "Без нее вывод средств невозможен.",
    },
  },
  "2fa_settings_updated": {
    group: "auth",
    title: {
      de: "Einstellungen der Zwei-Faktor-Authentifizierung geändert",
      en: "Two-factor settings changed",
      es: "Ajustes de dos factores modificados",
      fr: "Réglages à deux facteurs modifiés",
      it: "Impostazioni a due fattori modificate",
      pt: "Definições de dois fatores alteradas",
      ru: "Настройки двухфакторной аутентификации изменены",
    },
    body: {
      de: "Waren Sie das nicht, beenden Sie alle anderen Sitzungen.",
      en: "If this was not you, end all other sessions.",
      es: "Si no ha sido usted, cierre las demás sesiones.",
      fr: "Si ce n'était pas vous, fermez toutes les autres sessions.",
      it: "Se non sei stato tu, termina tutte le altre sessioni.",
      pt: "Se não foi você, termine todas as outras sessões.",
      ru: "Если это были не вы, завершите все другие сеансы.",
    },
  },
  wallet_deposit: {
    group: "transactions",
    title: {
      de: "Einzahlung erhalten",
      en: "Deposit received",
      es: "Depósito recibido",
      fr: "Dépôt reçu",
      it: "Deposito ricevuto",
      pt: "Depósito recebido",
      ru: "Получено пополнение",
    },
    body: "+{amount} {currency}",
  },
  withdrawal_request: {
    group: "transactions",
    title: {
      de: "Auszahlung beauftragt",
      en: "Withdrawal requested",
      es: "Retiro solicitado",
      fr: "Retrait demandé",
      it: "Prelievo richiesto",
      pt: "Levantamento pedido",
      ru: "Запрошен вывод",
    },
    body: "{amount} {currency} → {address}",
  },
  withdrawal_completed: {
    group: "transactions",
    title: {
      de: "Auszahlung abgeschlossen",
      en: "Withdrawal completed",
      es: "Retiro completado",
      fr: "Retrait effectué",
      it: "Prelievo completato",
      pt: "Levantamento concluído",
      ru: "Вывод завершен",
    },
    body: "{amount} {currency} → {address}",
  },
  exchange_completed: {
    group: "transactions",
    title: {
      de: "Tausch abgeschlossen",
      en: "Exchange completed",
      es: "Intercambio completado",
      fr: "Échange effectué",
      it: "Scambio completato",
      pt: "Troca concluída",
      ru: "Обмен завершен",
    },
    body: "{amount} {currency} → {toAmount} {toCurrency}",
  },
  transaction_limit: {
    group: "settings",
    title: {
      de: "Auszahlungslimit geändert",
      en: "Withdrawal limit changed",
      es: "Límite de retiro modificado",
      fr: "Limite de retrait modifiée",
      it: "Limite di prelievo modificato",
      pt: "Limite de levantamento alterado",
      ru: "Лимит вывода изменен",
    },
    body: "{currency}",
  },
  allowed_ip_manage: {
    group: "settings",
    title: {
      de: "Erlaubte IP-Adressen geändert",
      en: "Allowed IP addresses changed",
      es: "Direcciones IP permitidas modificadas",
      fr: "Adresses IP autorisées modifiées",
      it: "Indirizzi IP consentiti modificati",
      pt: "Endereços IP permitidos alterados",
      ru: "Разрешенные IP-адреса изменены",
    },
    body: "{ip}",
  },
  blocked_ip_manage: {
    group: "settings",
    title: {
      de: "Gesperrte IP-Adressen geändert",
      en: "Blocked IP addresses changed",
      es: "Direcciones IP bloqueadas modificadas",
      fr: "Adresses IP bloquées modifiées",
      it: "Indirizzi IP bloccati modificati",
      pt: "Endereços IP bloqueados alterados",
      ru: "Заблокированные IP-адреса изменены",
    },
    body: "{ip}",
  },
} satisfies Record<string, FeedText>;

/**
 * Derived from the table, so a new entry extends this type by itself, and removing or renaming one
 * turns its remaining typed uses into compile errors. "wallet_deposit" is a valid value, for
 * example, but "deposit" is not.
 */
export type FeedMessage = keyof typeof FEED_TEXTS;
