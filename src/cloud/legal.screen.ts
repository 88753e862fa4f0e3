import { closeModal, modal, showModal } from "../core/dialogs";
import { html } from "../core/markup";
import { tap } from "../core/taps";
import { curLang, tMisc, tOff } from "../core/text";
import { notify } from "../core/toasts";
import { platform } from "../platform/platform";
import { settings, webPage } from "../platform/settings";

type LegalPage = "tos" | "privacy";

/** The address of a legal page; there is a French and an English version. */
const _legalUrl = (page: LegalPage, french = curLang() === "fr"): string => webPage(`${page}${french ? "-fr" : ""}`);

export function openLegalPage(page: LegalPage, french?: boolean): void {
  if (settings.webSite) platform.openInBrowser(_legalUrl(page, french));
  else notify("The legal pages are on the game's web site, which is not set up for this copy.");
}

function leaveForPage(page: LegalPage): void {
  openLegalPage(page);
  closeModal();
}

const warn = (title: string, line: string, page: LegalPage): void =>
  showModal(
    modal(
      title,
      html`<p>${line}</p>
        <div class="dialog-buttons">
          <button class="btn" ${tap(closeModal)}>${tMisc("Cancel")}</button>
          <button class="btn" ${tap(leaveForPage, page)}>${tOff("Continue")}</button>
        </div>`,
    ),
  );

export const showPrivacyPolicyWarning = (): void =>
  warn(tMisc("Privacy Policy"), tMisc("This opens the privacy policy in your browser."), "privacy");
export const showTermsWarning = (): void =>
  warn(tMisc("Terms of Service"), tMisc("This opens the Terms of Service in your browser."), "tos");
