import "./first-run.css";
import { openLegalPage } from "../cloud/legal.screen";
import { _signInGateActive, session } from "../cloud/session";
import { serverNow } from "../core/clock";
import { closeLayer, cover, layerOpen } from "../core/dialogs";
import { game, hasGame } from "../core/game";
import { boldIn, html, type Markup, raw } from "../core/markup";
import { PENDING_REPORT_KEY, saveGame, saveState } from "../core/save";
import { render } from "../core/screen";
import { show } from "../core/show";
import { storedText } from "../core/storage";
import { tap } from "../core/taps";
import { curLang, isLang, LANGS, setLang, textIn, tMisc, tNav, tOff, tSignInTip } from "../core/text";
import { _safeTimeout, after } from "../core/timers";
import { loadLanguage } from "../i18n/languages";
import { skipTutorial, startTutorial } from "./tutorial";

/** The date of the terms in force; a new one asks every player again. */
const TERMS_VERSION = "2026-10-24";

const FIRST_TERMS_CHECK_MS = 1500;
const TERMS_CHECK_MS = 2000;

/** Covers the screen with a card that only its own buttons close. */
export const showFirstRunLayer = (id: string, content: Markup): void =>
  void cover(id, "first-run-layer cover", content);

/** Leads a new player through language, terms and welcome, from the first step that is still missing. */
function startFirstRun(): void {
  if (!hasGame()) return;
  if (!game.langPicked) void showLanguageModal();
  else if (_termsOwed()) void showTermsModal();
  else showWelcomeModal();
}

// ---- language

const languageList = (): Markup =>
  html`${LANGS.map(
    ({ code, label }) => html`
    <button class="btn first-run-language ${code === curLang() ? "chosen" : ""}" ${tap(pickLanguage, code)}>${label}</button>`,
  )}`;

async function showLanguageModal(): Promise<void> {
  if (!hasGame() || game.langPicked || layerOpen("signin-banner") || layerOpen("language-modal")) return;
  if (game.lang === "en" || !isLang(game.lang)) {
    const device = navigator.language.slice(0, 2).toLowerCase();
    if (isLang(device)) game.lang = device;
    // The dialog already speaks it.
    await loadLanguage();
    if (layerOpen("language-modal")) return;
  }
  showFirstRunLayer(
    "language-modal",
    html`<div class="first-run-card narrow">
      <h2>${tMisc("Language")}</h2>
      <p>${tMisc("You can switch any time in Settings")}</p>
      <div id="language-modal-box">${languageList()}</div>
      <button class="btn first-run-go" ${tap(closeLanguageModal)}>${tOff("Continue")}</button>
    </div>`,
  );
}

function pickLanguage(code: string): void {
  setLang(code);
  show(document.getElementById("language-modal-box"), languageList());
}

async function closeLanguageModal(): Promise<void> {
  closeLayer("language-modal");
  game.langPicked = true;
  saveGame();
  render();
  await loadLanguage();
  if (_termsOwed()) void showTermsModal();
  else showWelcomeModal();
}

// ---- terms

export const _termsOwed = (): boolean => hasGame() && session.isSignedIn && game.termsAgreed !== TERMS_VERSION;

/** `french` is absent at first; the small link below the texts switches between French and the player's language. */
async function showTermsModal(french?: boolean): Promise<void> {
  if (!_termsOwed()) return;
  const own = curLang();
  const inFrench = french ?? own === "fr";
  if (inFrench) await loadLanguage("fr");
  const text = (key: Parameters<typeof tMisc>[0]): string => (inFrench ? textIn("fr", key) : tMisc(key));
  const language = inFrench ? "fr" : own;
  const ownLabel = LANGS.find(({ code }) => code === own)?.label;
  showFirstRunLayer(
    "terms-modal",
    html`<div class="first-run-card" lang="${language}">
      <h2>${text("Terms and Privacy")}</h2>
      <p>${text("Please read the Terms of Service and Privacy Policy before you continue.")}</p>
      <div class="first-run-pair">
        <button class="btn" ${tap(openLegalPage, "tos", inFrench)}>${text("Terms of Service")}</button>
        <button class="btn" ${tap(openLegalPage, "privacy", inFrench)}>${text("Privacy Policy")}</button>
      </div>
      ${
        own !== "fr" &&
        html`<button class="first-run-switch" lang="${inFrench ? own : "fr"}" ${tap(showTermsModal, !inFrench)}>
          ${inFrench ? ownLabel : "Version française"}</button>`
      }
      <button class="btn first-run-go" ${tap(agreeTerms, inFrench)}>
        ${text("I'm 13 or older and agree to the Terms of Service and Privacy Policy")}</button>
    </div>`,
  );
}

function agreeTerms(french = curLang() === "fr"): void {
  closeLayer("terms-modal");
  if (!hasGame()) return;
  game.termsAgreed = TERMS_VERSION;
  game.termsAgreedAt = serverNow();
  game.termsLang = french ? "fr" : "en";
  saveGame();
  showWelcomeModal();
}

let _termsWaiting = false;

/** Whether something else is on screen, or about to be, that the terms must not cover. */
function busy(): boolean {
  const layers = ["signin-banner", "language-modal", "welcome-modal", "offline-modal-host"];
  if (!saveState.startupDone || _signInGateActive() || !game.langPicked || !game.hasSeenWelcome) return true;
  return layers.some(layerOpen) || Boolean(storedText(PENDING_REPORT_KEY));
}

/** Asks a player who has played before for the new terms, at a quiet moment. */
function _maybeShowTerms(): void {
  if (_termsWaiting) return;
  _termsWaiting = true;
  const check = () => {
    if (_termsOwed() && !layerOpen("terms-modal")) {
      if (busy()) {
        _safeTimeout(check, TERMS_CHECK_MS);
        return;
      }
      void showTermsModal();
    }
    _termsWaiting = false;
  };
  _safeTimeout(check, FIRST_TERMS_CHECK_MS);
}

// ---- welcome

const GET_STARTED = [
  ["Skills", "#22c55e", ": mine, woodcut, fish, cook, smith and more"],
  ["Combat", "#ef4444", ": fight monsters for gold, XP, and gear"],
  ["Items", "#fbbf24", ": manage your inventory and equipped gear"],
  ["Map", "#3b82f6", ": unlock new zones, and visit Vael for pets, the forge, and more"],
] as const;

function showWelcomeModal(): void {
  if (!hasGame() || game.hasSeenWelcome || layerOpen("signin-banner") || layerOpen("welcome-modal")) return;
  showFirstRunLayer(
    "welcome-modal",
    html`<div class="first-run-card welcome">
      <h2>${tMisc("Welcome to")} Quill<span>fen</span></h2>
      <p>${tMisc("Your character keeps progressing even while you're away.")}</p>
      <div class="first-run-box">
        <b>${tMisc("Get started")}</b>
        ${GET_STARTED.map(([tab, colour, text]) => html`<div>${boldIn(colour, tNav(tab))}${tMisc(text)}</div>`)}
      </div>
      ${!session.isSignedIn && html`<small>${raw(tSignInTip('<b style="color:#4285F4">Google</b>'))}</small>`}
      <button class="btn first-run-go" ${tap(beginWithTutorial)}>${tMisc("Start Tutorial")}</button>
      <button class="btn" ${tap(beginWithoutTutorial)}>${tMisc("Skip Tutorial")}</button>
    </div>`,
  );
}

function beginWithTutorial(): void {
  closeWelcomeModal();
  startTutorial();
}

function beginWithoutTutorial(): void {
  closeWelcomeModal();
  skipTutorial();
}

function closeWelcomeModal(): void {
  closeLayer("welcome-modal");
  game.hasSeenWelcome = true;
  saveGame();
}

/** The first run, or where it was broken off, after a moment; the tutorial goes on after a restart. */
export function openFirstDialogs(afterMs: number): void {
  if (session.isSignedIn) {
    if (!game.langPicked || !game.hasSeenWelcome) after(afterMs, startFirstRun);
    else if (game.tutorialActive && !game.tutorialDone) after(1200, startTutorial);
  }
  _maybeShowTerms();
}
