import { wornKillEffect } from "../gear/kill-effect";
import { _spawnCandyBurst, _spawnCauldron, _spawnFireworkBurst, _spawnGhosts, _spawnMapleLeaves } from "./kill-bursts";

/** Above the lower edge of the monster's panel. */
const FLOOR = 8;
/** Above the lower edge of its picture. */
const FEET = 10;

/** Over the whole window, so that a burst is not cut off by the fight's card. */
function killLayer(): HTMLElement {
  const there = document.getElementById("kill-fx-layer");
  if (there) return there;
  const layer = document.createElement("div");
  layer.id = "kill-fx-layer";
  document.body.append(layer);
  return layer;
}

/** Plays the effect that the player has earned and chosen, over a monster that falls. */
export function _spawnKillFX(monster: Element): void {
  const effect = wornKillEffect();
  const panel = monster.closest(".arena");
  if (!effect || !panel) return;
  const place = monster.getBoundingClientRect();
  const [x, y] = [place.left + place.width / 2, place.top + place.height / 2];
  const bottom = panel.getBoundingClientRect().bottom - FLOOR;
  const layer = killLayer();
  switch (effect.kind) {
    case "fireworks":
      _spawnFireworkBurst(layer, x, y, bottom, effect.palette);
      break;
    case "leaves":
      _spawnMapleLeaves(layer, x, y, bottom, effect.palette);
      break;
    case "candy":
      _spawnCandyBurst(layer, x, y, bottom);
      break;
    case "ghosts":
      _spawnGhosts(layer, x, y, document.getElementById("combat-fx-arena"));
      break;
    case "cauldron":
      _spawnCauldron(layer, x, place.bottom - FEET, bottom);
      break;
  }
}
