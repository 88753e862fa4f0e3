/** How the loading screen and the sign-in screen are painted. */
export interface LoadingTheme {
  image: string;
  /** Plain background, and the colour that runs into the top of the picture. */
  fill: string;
  /** Colour of the second half of the game's name. */
  title: string;
}

/** The theme of this launch. The shell picks one; this is the one if it doesn't. */
export const theme = {
  _loadTheme: { image: "Assets/Icons/image.png", fill: "#1E2025", title: "#f87171" } as LoadingTheme,
};

export const _loadingTheme = (): LoadingTheme => theme._loadTheme;

/** The `background` of a layer in a theme: its picture at the bottom, fading into the fill colour above. */
export const _loadBg = ({ image, fill }: LoadingTheme): string =>
  `linear-gradient(to bottom, ${fill} 0%, ${fill}00 40%) 0 0 / 100% 100% no-repeat, ` +
  `url("${image}") center bottom / 100% auto no-repeat, ${fill}`;
