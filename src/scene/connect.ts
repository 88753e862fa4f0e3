import { events } from "../core/events";
import { isOn } from "../core/switches";
import { afterPaint } from "../core/timers";
import { showDamage } from "./damage-numbers";
import { showBossPlace } from "./places";
import { showScenes, skillSceneHit } from "./scenes";

/** What blows look like comes after the first page, and while it can't be fetched there is none of it. */
const fightEffects = (show: (effects: typeof import("./fight-fx")) => void): void =>
  afterPaint(() => void import("./fight-fx").then(show, () => {}));

/** Lets the scenes follow the game. */
export function connect(): void {
  events.damageShown.on(showDamage);
  events.fightBegan.on(() => fightEffects(() => {}));
  events.playerStruck.on((style) => fightEffects((effects) => effects.triggerCombatEffect(style)));
  events.monsterStruck.on(() => fightEffects((effects) => effects.triggerEnemyAttackFX()));
  events.monsterFell.on(() => {
    if (isOn("combatEffects")) fightEffects((effects) => effects.showKill());
  });
  events.gathererStruck.on(() => {
    if (isOn("combatEffects")) fightEffects((effects) => effects.showGatheringFx());
  });
  events.tabDrawn.on(showScenes);
  events.tabDrawn.on(showBossPlace);
  events.actionHit.on((...hit) => afterPaint(() => skillSceneHit(...hit)));
}
