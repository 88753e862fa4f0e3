import "./shell/page";
import "./shell/styles/base.css";
import "./shell/styles/components.css";
import "./shell/styles/shimmer.css";
import "./shell/styles/shell.css";
import { hideBrokenPictures, loadMissingPictures } from "./art/icon";
import { pausePotions } from "./bonuses/effects";
import { recalcProductionSpeed } from "./bonuses/multipliers";
import { grants } from "./bosses/away-notice";
import { showHuntClaimModal } from "./bosses/claim.screen";
import { askToEndAttempt, stopAsking } from "./bosses/end-attempt.screen";
import { _wbKickAfterReturn, endRunningAttempt, forgetInterrupted, takeAwaySpoils } from "./bosses/return";
import { showGatheringBlow, skillBossScreen } from "./bosses/skill-boss.screen";
import { countSpoils } from "./bosses/spoils";
import { _wbUpdateArenaDom, worldBossScreen } from "./bosses/world-boss.screen";
import { away, returning, timeAway } from "./cloud/away";
import { askToOverwrite } from "./cloud/overwrite.screen";
import { saveLastActionDebounced, saveToCloudSilent } from "./cloud/save";
import { cloudEvents, session } from "./cloud/session";
import { _renderSignInBanner, showNetworkChange, showSignInBanner, welcomeAccount } from "./cloud/sign-in.screen";
import { combatScreen, showBlows, updateFoodDisplay } from "./combat/combat.screen";
import { hollowGuard } from "./combat/hollow";
import { hideLootSummary, showLootSummary } from "./combat/summary.screen";
import { guardTaps } from "./core/aim";
import { events } from "./core/events";
import { listenForHolds } from "./core/hold";
import { remedies } from "./core/remedy";
import { PENDING_REPORT_KEY } from "./core/save";
import { drawing, render, screen } from "./core/screen";
import { storedText } from "./core/storage";
import { listenForTaps } from "./core/taps";
import { shownLang } from "./core/text";
import { afterPaint } from "./core/timers";
import { dismissRefusal, listenForToastTaps } from "./core/toasts";
import { _keepNewAmmoTier } from "./gear/ammo";
import { showToolPickModal } from "./gear/tools.screen";
import { loadLanguage } from "./i18n/languages";
import { showContainerResults } from "./items/containers.screen";
import { askToReplace } from "./items/drink.screen";
import { updateEffectTimers } from "./items/effects.screen";
import { clearInventoryFilter } from "./items/filter";
import { itemsScreen } from "./items/items.screen";
import { updateEquippedAmmoSlot, updateHoldings } from "./items/live.screen";
import { readOpenSections } from "./items/open-sections";
import { _grantColdStartAway } from "./offline/cold-start";
import { reportDeath, reportWindow } from "./offline/deliver";
import { awayEvents } from "./offline/events";
import { _foodNotifOnLeave, _foodNotifOnReturn, planAhead, startNotifications } from "./offline/notifications";
import { coverPage, hideOverlay } from "./offline/overlay";
import { showCalculating } from "./offline/overlay.screen";
import { reportIsOpen, reportIsRead, showOfflineModal } from "./offline/report.screen";
import { newOfflineResults } from "./offline/results";
import { retryReturn } from "./offline/return";
import { showNewWeather } from "./parts/info-line";
import { listenForLongLists, restartLongList } from "./parts/long-list";
import { grantStarterPets } from "./pets/worn-pet";
import { platform } from "./platform/platform";
import { renderEventsTab, updateEventCurrency } from "./quests/events.screen";
import { renderMapTab } from "./quests/map.screen";
import { addQuestProgress } from "./quests/progress";
import { checkQuestRefresh } from "./quests/refresh";
import { connect as connectScenes } from "./scene/connect";
import { showProgress, updateStatusBanner } from "./shell/banner";
import { applyColorblindMode } from "./shell/color-mode";
import { openFirstDialogs } from "./shell/first-run";
import { updateHeader } from "./shell/header";
import { setLoadingStep } from "./shell/loading-screen";
import { _lootHide, showLoot } from "./shell/loot-popup";
import { renderNav } from "./shell/navigation";
import { wayTo } from "./shell/remedies";
import { goOn } from "./shell/resume";
import { renderShopTab } from "./shell/settings.screen";
import { startGame } from "./shell/startup";
import { drawTab, scrollMainToTop, tabScreens } from "./shell/tabs";
import { showSkillSummary, updateSkillSessionDisplay } from "./skilling/sessions.screen";
import { _ssTop, keepListInPlace, showGains, skillsScreen } from "./skilling/skills.screen";
import { connect as connectSound } from "./sound/connect";
import { connect as connectTools } from "./tools/connect";
import { toolsScreen } from "./tools/tools.screen";
import { showCommunity } from "./town/community-center.screen";
import { renderForgeTab } from "./town/forge.screen";
import { showForged, updateForgeWindow } from "./town/forge-window.screen";
import { renderVaelTab, warmUpTown } from "./town/vael.screen";
import { endVisit } from "./town/view";

// The screens and what is around them.
Object.assign(drawing, {
  header: updateHeader,
  banner: updateStatusBanner,
  navigation: renderNav,
  tab: drawTab,
  scrollToTop: scrollMainToTop,
  progress: showProgress,
  gains: showGains,
});
Object.assign(tabScreens, {
  skills: skillsScreen,
  combat: combatScreen,
  items: itemsScreen,
  map: { draw: renderMapTab },
  vael: { draw: renderVaelTab },
  forge: { draw: renderForgeTab },
  shop: { draw: renderShopTab },
  tools: toolsScreen,
  worldboss: worldBossScreen,
  skillboss: skillBossScreen,
  events: { draw: renderEventsTab },
} satisfies typeof tabScreens);
remedies.wayTo = wayTo;
events.tabOpened.on((tab) => {
  if (tab !== "items") clearInventoryFilter();
});
events.tabOpened.on(dismissRefusal);
events.tabOpened.on(endVisit);
events.tabOpened.on(warmUpTown);
events.tabOpened.on(restartLongList);

// From here on: what happens below and matters above. Several answers to one event come in the order in which they stand.

// The record and its language.
const readLanguage = async (): Promise<void> => {
  await loadLanguage();
  // Hyphens, the shapes of Chinese signs and voices that read the page aloud go by it.
  document.documentElement.lang = shownLang();
  _renderSignInBanner();
};
events.recordReplaced.on(readLanguage);
events.recordReplaced.on(readOpenSections);
events.recordReplaced.on(grantStarterPets);
events.recordReplaced.on(applyColorblindMode);
events.languageChanged.on(readLanguage);

// The world.
events.clockReady.on(() => {
  checkQuestRefresh();
  if (screen.currentTab === "vael") render();
});
events.weatherChanged.on(showNewWeather);
events.communityChanged.on(showCommunity);

// Holdings and effects.
events.newTierHeld.on(_keepNewAmmoTier);
events.holdingsChanged.on(updateHoldings);
events.holdingsChanged.on(updateFoodDisplay);
events.holdingsChanged.on(updateEventCurrency);
events.containersOpened.on(countSpoils);
events.containersOpened.on(showContainerResults);
events.forged.on(saveLastActionDebounced);
events.forged.on(showForged);
events.productionBonusChanged.on(recalcProductionSpeed);
events.replaceAsked.on(askToReplace);
events.effectsTicked.on(updateEffectTimers);

// What the player does.
events.activityBegan.on(saveLastActionDebounced);
events.activityBegan.on(_ssTop);
events.plansChanged.on(keepListInPlace);
events.plansChanged.on(planAhead);
events.questStep.on(addQuestProgress);
events.gained.on((gains) => afterPaint(() => showLoot(gains)));
events.gained.on(updateSkillSessionDisplay);
events.gained.on(updateForgeWindow);
events.cloudSaveDue.on(() => void saveToCloudSilent());
events.toolWanted.on(showToolPickModal);
events.skillSessionEnded.on(showSkillSummary);

// Fights.
events.fightBegan.on(_lootHide);
events.fightBegan.on(hideLootSummary);
events.fightTicked.on(showBlows);
events.fightTicked.on(_wbUpdateArenaDom);
events.ammoUsed.on(updateHoldings);
events.ammoUsed.on(updateEquippedAmmoSlot);
events.fightSummed.on(showLootSummary);
events.playerDied.on(reportDeath);
connectSound();
Object.assign(hollowGuard, {
  // Without an account no grant follows a leave.
  timeIsOwed: () => (session.isSignedIn && away._sawRealLeave) || away._offlineAnchorPending || returning(),
  // Once it has begun, a grant that fails tries again by itself.
  grantTime: () => {
    if (!away._offlineAnchorPending) retryReturn();
  },
} satisfies typeof hollowGuard);

// Attempts at weekly bosses.
events.activityTaken.on(forgetInterrupted);
events.endingAttempt.on(askToEndAttempt);
events.attemptEnded.on(stopAsking);
events.gathererStruck.on(showGatheringBlow);
events.huntsClaimed.on(showHuntClaimModal);
events.attemptsEndedAway.on((ms) =>
  showOfflineModal({ ...newOfflineResults(ms), ...takeAwaySpoils(), _synthetic: true }),
);
Object.assign(grants, {
  returning,
  reporting: () => away._offlineAnchorPending || storedText(PENDING_REPORT_KEY) !== null || reportIsOpen(),
} satisfies typeof grants);

// Leaving, and the time away.
events.leaving.on(pausePotions);
events.leaving.on(() => endRunningAttempt("background"));
events.left.on(_foodNotifOnLeave);
events.cameBack.on(_wbKickAfterReturn);
events.cameBack.on(_foodNotifOnReturn);
awayEvents.calculating.on(showCalculating);
awayEvents.granted.on(showOfflineModal);
awayEvents.returned.on(_wbKickAfterReturn);
reportWindow.taken = reportIsRead;
Object.assign(timeAway, {
  showOverlay: coverPage,
  hideOverlay,
  grantAtSignIn: (uid) => _grantColdStartAway("signIn", uid),
  retryReturn,
} satisfies typeof timeAway);

// The account and its cloud copy.
cloudEvents.signInNeeded.on(showSignInBanner);
cloudEvents.signedIn.on(welcomeAccount);
cloudEvents.loadingStep.on(setLoadingStep);
cloudEvents.recordReady.on(goOn);
cloudEvents.playerEntered.on(openFirstDialogs);
cloudEvents.overwriteAsked.on(askToOverwrite);
platform.network.onChange(showNetworkChange);

// The rooms that only show or play what happens below.
connectScenes();
connectTools();

// The player's fingers: notices see every tap, all that follows only those that were aimed at it.
listenForToastTaps(document);
guardTaps(document);
listenForTaps(document);
listenForHolds(document);
listenForLongLists(document);

hideBrokenPictures(document);
platform.network.onChange((online) => {
  if (online) loadMissingPictures(document);
});
startNotifications();
void startGame();
