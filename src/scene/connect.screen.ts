import { events } from "../core/events";
import { isOn } from "../core/switches";
import { afterPaint } from "../core/timers";
import { showDamage } from "./damage-numbers";
import { showBossPlace } from "./places";
import { showScenes, skillSceneHit } from "./scenes";

type FightEffects = typeof import("./fight-fx");

let fetched: FightEffects | null = null;

/**
 * What blows look like comes with the first fight, and while it can't be fetched there is none of it. Blows until then
 * are not seen: they would all show at once.
 */
const fightEffects = (show: (effects: FightEffects) => void): void =>
  afterPaint(() => {
    if (fetched) show(fetched);
    else
      void import("./fight-fx").then(
        (loaded) => {
          fetched = loaded;
        },
        () => {},
      );
  });

/** Lets the scenes follow the game. */
export function connect(): void {
  events.damageShown.on((...damage) => afterPaint(() => showDamage(...damage)));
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
