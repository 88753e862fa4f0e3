import { _loadBg, type LoadingTheme, theme } from "../core/theme";
import { platform } from "../platform/platform";

const _LOAD_THEMES: readonly LoadingTheme[] = [
  { image: "Assets/Icons/image.png", fill: "#1E2025", title: "#f87171" },
  { image: "Assets/Icons/image1.png", fill: "#2B2622", title: "#4ade80" },
  { image: "Assets/Icons/image2.png", fill: "#181926", title: "#60a5fa" },
];
const _LOAD_RARE: LoadingTheme & { chance: number } = {
  image: "Assets/Icons/image3.png",
  fill: "#302E3A",
  title: "#f9a8d4",
  chance: 1 / 25,
};

/** Picks the theme of this launch: one draw decides, the rare one first. */
function pickLoadingTheme(draw: number): LoadingTheme {
  if (draw < _LOAD_RARE.chance) return _LOAD_RARE;
  const rest = (draw - _LOAD_RARE.chance) / (1 - _LOAD_RARE.chance);
  return _LOAD_THEMES[Math.floor(rest * _LOAD_THEMES.length)] ?? _LOAD_RARE;
}

export function paintLoadingScreen(): void {
  theme._loadTheme = pickLoadingTheme(platform.random());
  const layer = document.getElementById("loading-screen");
  const title = document.getElementById("loading-title-end");
  if (layer) layer.style.background = _loadBg(theme._loadTheme);
  if (title) title.style.color = theme._loadTheme.title;
}
