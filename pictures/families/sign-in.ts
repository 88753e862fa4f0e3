import { INTERFACE_ICONS } from "../../src/art/interface-icons";

/** The button's picture: a light pill with the provider's mark, 46 pixels high. */
const button = (): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="236" height="46" viewBox="0 0 236 46">
  <rect x=".5" y=".5" width="235" height="45" rx="22.5" fill="#fff" stroke="#747775"/>
  ${INTERFACE_ICONS.google?.replace("<svg ", '<svg x="18" y="12" width="22" height="22" ')}
  <text x="54" y="28.5" fill="#1f1f1f" font-family="Roboto, system-ui, sans-serif" font-size="16" font-weight="500" textLength="158" lengthAdjust="spacingAndGlyphs">Sign in with Google</text>
</svg>
`;

export const files: Record<string, () => string> = { "Icons/google_signin.svg": button };
