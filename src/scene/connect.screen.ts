import { events } from "../core/events";
import { late } from "../core/late";
import { isOn } from "../core/switches";
import { afterPaint } from "../core/timers";
import { showDamage } from "./damage-numbers";
import { showBossPlace } from "./places";
import { showScenes, skillSceneHit } from "./scenes";

/** What blows look like comes with the first fight. Blows until then are not seen: they would all show at once. */
const effects = late(() => import("./fight-fx"));

const fightEffects = (show: (fx: NonNullable<typeof effects.now>) => void): void =>
  afterPaint(() => {
    if (effects.now) show(effects.now);
    else void effects.fetch();
  });

/** Lets the scenes follow the game. */
export function connect(): void {
  events.damageShown.on((...damage) => afterPaint(() => showDamage(...damage)));
  events.fightBegan.on(() => afterPaint(() => void effects.fetch()));
  events.playerStruck.on((style) => fightEffects((fx) => fx.triggerCombatEffect(style)));
  events.monsterStruck.on(() => fightEffects((fx) => fx.triggerEnemyAttackFX()));
  events.monsterFell.on(() => {
    if (isOn("combatEffects")) fightEffects((fx) => fx.showKill());
  });
  events.gathererStruck.on(() => {
    if (isOn("combatEffects")) fightEffects((fx) => fx.showGatheringFx());
  });
  events.tabDrawn.on(showScenes);
  events.tabDrawn.on(showBossPlace);
  events.actionHit.on((...hit) => afterPaint(() => skillSceneHit(...hit)));
}
