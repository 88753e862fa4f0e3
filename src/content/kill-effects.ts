export type KillEffectId =
  | "fireworks"
  | "gold_fireworks"
  | "rainbow_fireworks"
  | "maple"
  | "gold_leaves"
  | "rainbow_leaves"
  | "candy"
  | "ghosts"
  | "cauldron";

/** What bursts out of a monster that falls. It changes nothing in play. */
export interface KillEffect {
  name: string;
  desc: string;
  icon: string;
  /** Colours of its rows. */
  grad: string;
  kind: "fireworks" | "leaves" | "candy" | "ghosts" | "cauldron";
  /** Colours of fireworks and leaves that have not the usual ones. */
  palette?: readonly string[];
  /** Gold, where it is sold for that. */
  goldCost?: number;
  /** Where it comes from; every player owns an effect that has none. */
  src?: string;
}

// biome-ignore format: one row a line
export const KILL_EFFECT_DEFS: Readonly<Record<KillEffectId, KillEffect>> = {
  fireworks: { name: "Firework Burst", desc: "Red, white and blue fireworks", icon: "fireworks", grad: "#f87171,#f8fafc,#60a5fa", kind: "fireworks", src: "100,000 Fireworks in the Event Shop" },
  gold_fireworks: { name: "Gold Firework", desc: "A shower of gold", icon: "gold_firework", grad: "#fde68a,#fbbf24,#b45309", kind: "fireworks", palette: ["#fbbf24", "#fde68a", "#f59e0b"], goldCost: 200_000_000, src: "Cosmetic Shop (200M)" },
  rainbow_fireworks: { name: "Rainbow Firework", desc: "A rainbow burst", icon: "rainbow_firework", grad: "#f87171,#fbbf24,#4ade80,#60a5fa,#a78bfa", kind: "fireworks", palette: ["#f87171", "#fbbf24", "#4ade80", "#60a5fa", "#a78bfa", "#f472b6"] },
  maple: { name: "Maple Leaves", desc: "Falling maple leaves", icon: "maple_leaf", grad: "#ef4444,#f8fafc,#ef4444", kind: "leaves", src: "100,000 Fireworks in the Event Shop" },
  gold_leaves: { name: "Gold Leaves", desc: "Falling golden leaves", icon: "gold_leaves", grad: "#fde68a,#fbbf24,#b45309", kind: "leaves", palette: ["#fbbf24", "#f59e0b", "#fde68a"], goldCost: 200_000_000, src: "Cosmetic Shop (200M)" },
  rainbow_leaves: { name: "Rainbow Leaves", desc: "Falling rainbow leaves", icon: "rainbow_leaves", grad: "#f87171,#fbbf24,#4ade80,#60a5fa,#a78bfa", kind: "leaves", palette: ["#f87171", "#fbbf24", "#4ade80", "#60a5fa", "#a78bfa", "#f472b6"] },
  candy: { name: "Candy Burst", desc: "Candies bursting out of a monster", icon: "fx_candy", grad: "#f97316,#a855f7,#4ade80", kind: "candy", src: "100,000 Halloween Candy in the Event Shop" },
  ghosts: { name: "Haunting", desc: "Ghosts drifting out of a monster", icon: "fx_ghost", grad: "#f97316,#a855f7,#4ade80", kind: "ghosts", src: "100,000 Halloween Candy in the Event Shop" },
  cauldron: { name: "Cauldron Splash", desc: "Brew splashing up from a monster", icon: "fx_cauldron", grad: "#f97316,#a855f7,#4ade80", kind: "cauldron", src: "100,000 Halloween Candy in the Event Shop" },
};
