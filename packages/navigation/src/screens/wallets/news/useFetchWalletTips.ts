/*
 * Provides fixed tips about the app, translated into each supported language. The whole table is
 * built once, when the module is loaded, and the hook merely picks the list for a language. It
 * keeps no state and loads nothing, so the tips are there on the first render.
 */
import type { Language } from "api";
import { randomId } from "common";

/**
 * Unlike a news item, a tip has no date and no page to open.
 */
export interface WalletTip {
  id: string;
  title: string;
  description: string;
}

/**
 * Gives a tip a random id. This is called only while the table is built, so an id stays the same
 * between renders but differs after the app has been restarted. Don't store it or compare it
 * across sessions.
 */
function tip(title: string, description: string): WalletTip {
  return { id: randomId(), title, description };
}

/**
 * The `Record` type makes the compiler demand an entry for every `Language`, so a new language
 * needs its tips here. Each list has the same three tips in the same order: protection, fees,
 * minimum amount. The texts are literals, so when the facts change, all languages have to be
 * edited together.
 */
const TIPS: Readonly<Record<Language, readonly WalletTip[]>> = {
  en: [
    tip(
      "Your funds are protected",
      "Tovrin Wallet confirms important steps with a second factor. Nobody but you can move your funds.",
    ),
    tip("No fees", "Send, exchange and withdraw with Tovrin Wallet without commissions or network fees."),
    tip("Any amount", "Tovrin Wallet has no minimum for withdrawals: take out as little as you like."),
  ],
  de: [
    tip(
      "Ihr Guthaben ist geschützt",
      "Tovrin Wallet lässt wichtige Schritte mit einem zweiten Faktor bestätigen. Nur Sie können über Ihr Guthaben verfügen.",
    ),
    tip(
      "Keine Gebühren",
      "Mit Tovrin Wallet senden, tauschen und auszahlen Sie ohne Provision und ohne Netzwerkgebühr.",
    ),
    tip(
      "Jeder Betrag",
      "Bei Tovrin Wallet gibt es keinen Mindestbetrag für Auszahlungen: Zahlen Sie so wenig aus, wie Sie möchten.",
    ),
  ],
  fr: [
    tip(
      "Vos fonds sont protégés",
      "Tovrin Wallet fait confirmer les opérations importantes par un second facteur. Vous seul pouvez disposer de vos fonds.",
    ),
    tip(
      "Aucuns frais",
      "Avec Tovrin Wallet, envoyez, échangez et retirez sans commission ni frais de réseau.",
    ),
    tip(
      "Tous les montants",
      "Tovrin Wallet n’impose aucun montant minimum de retrait\u00a0: retirez aussi peu que vous le souhaitez.",
    ),
  ],
  es: [
    tip(
      "Tus fondos están protegidos",
      "Tovrin Wallet confirma los pasos importantes con un segundo factor. Solo tú puedes mover tus fondos.",
    ),
    tip(
      "Sin comisiones",
      "Con Tovrin Wallet envías, intercambias y retiras sin comisiones, ni siquiera de red.",
    ),
    tip(
      "Cualquier cantidad",
      "Tovrin Wallet no tiene un mínimo para las retiradas: retira tan poco como quieras.",
    ),
  ],
  it: [
    tip(
      "I tuoi fondi sono protetti",
      "Tovrin Wallet conferma le operazioni importanti con un secondo fattore. Solo tu puoi disporre dei tuoi fondi.",
    ),
    tip(
      "Nessuna commissione",
      "Con Tovrin Wallet invii, scambi e prelevi senza commissioni, nemmeno di rete.",
    ),
    tip(
      "Qualsiasi importo",
      "Tovrin Wallet non ha un importo minimo per i prelievi: preleva anche solo una piccola somma.",
    ),
  ],
  pt: [
    tip(
      "Seus fundos estão protegidos",
      "A Tovrin Wallet confirma as etapas importantes com um segundo fator. Só você pode movimentar seus fundos.",
    ),
    tip("Sem taxas", "Com a Tovrin Wallet, você envia, troca e saca sem comissões nem taxas de rede."),
    tip("Qualquer valor", "A Tovrin Wallet não tem valor mínimo para saques: saque o quanto quiser."),
  ],
  ru: [
    tip(
      "Ваши средства защищены",
      "Tovrin Wallet подтверждает важные действия вторым фактором. Распоряжаться средствами можете только вы.",
    ),
    tip(
      "Без комиссий",
      "С Tovrin Wallet вы отправляете, обмениваете и выводите без комиссий, в том числе сети.",
    ),
    tip("Любая сумма", "В Tovrin Wallet нет минимальной суммы вывода: выводите столько, сколько нужно."),
  ],
};

/** Returns a few facts about the app in the user's language. */
export function useFetchWalletTips(languageCode: Language): readonly WalletTip[] {
  // Returns the same array for the same language each time, so it can serve as a dependency of
  // other hooks. There is no fallback to another language.
  return TIPS[languageCode];
}
