/**
 * Holds the interface's own icons as SVG text, which `icon` puts unescaped into its markup when a
 * key has neither a PNG nor a drawn file, so each entry must be well-formed by itself. The helper
 * wraps bare shapes in a 24 by 24 view box with an unfilled stroke in `currentColor`; entries with
 * colours of their own are written out whole. No `svg` here has a width or height, because `icon`
 * sets the size on the span around it. The skull must stay: `icon` falls back to it for unknown
 * keys. `isDrawn` also counts these keys, so a new one can change which step names an item's icon.
 */
const line = (shapes: string, width = 2): string =>
  `<svg viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round">${shapes}</svg>`;

/** The drawings of the page itself. The line icons take the colour of the text around them. */
export const INTERFACE_ICONS: Record<string, string> = {
  skull:
    '<svg viewBox="0 0 16 16" shape-rendering="crispEdges">' +
    '<path fill="#F5F5DC" d="M2 2h12v8H2zM5 10h6v4H5z"/>' +
    '<path fill="#1a1a1a" d="M4 5h3v3H4zM9 5h3v3H9z"/></svg>',
  skills: line('<path d="M12 2.5 22 8l-10 5.5L2 8z"/><path d="m2 12.5 10 5.5 10-5.5"/><path d="m2 17 10 5.5L22 17"/>'),
  combat: line('<path d="M21 3h-5L7 12.5l4.5 4.5L21 8z"/><path d="m4.5 11.5 8 8"/><path d="m8 16-5 5"/>'),
  bag: line('<path d="M5 7.5h14l1.5 14h-17z"/><path d="M8.5 11V6a3.5 3.5 0 0 1 7 0v5"/>'),
  map: line('<path d="m2.5 6 6.5-3 6 3 6.5-3v15L15 21l-6-3-6.5 3z"/><path d="M9 3v15M15 6v15"/>'),
  tools: line('<rect x="4" y="2.5" width="16" height="19" rx="2.5"/><path d="M8 8h8M8 12h8M8 16h4.5"/>'),
  account: line('<circle cx="12" cy="7.5" r="4.5"/><path d="M3.5 21.5c0-4.5 3.5-6.5 8.5-6.5s8.5 2 8.5 6.5"/>'),
  cloud: line(
    '<path d="M7 18.5a5 5 0 0 1-.8-9.9 6.5 6.5 0 0 1 12.3 1.4A4.3 4.3 0 0 1 18 18.5z"/><path d="M12 9.5v6m-2.2-2.2 2.2 2.2 2.2-2.2"/>',
    1.5,
  ),
  google:
    '<svg viewBox="0 0 24 24">' +
    '<path fill="#EA4335" d="M3.34 7A10 10 0 0 1 19.07 4.93L16.24 7.76A6 6 0 0 0 6.8 9z"/>' +
    '<path fill="#FBBC05" d="M3.34 17a10 10 0 0 1 0-10L6.8 9a6 6 0 0 0 0 6z"/>' +
    '<path fill="#34A853" d="M19.07 19.07A10 10 0 0 1 3.34 17L6.8 15a6 6 0 0 0 9.44 1.24z"/>' +
    '<path fill="#4285F4" d="M12 10h9.8a10 10 0 0 1-2.73 9.07l-2.83-2.83A6 6 0 0 0 17.66 14H12z"/></svg>',
  discord:
    '<svg viewBox="0 0 24 24"><path fill="#5865F2" d="M7.4 4.9 8.5 4l.9 1.5a17 17 0 0 1 5.2 0L15.5 4l1.1.9c1.6.2 2.7.7 3.7 1.3 ' +
    "1.7 3.2 2.5 6.7 2.2 10.6-1.5 1.3-3.3 2.2-5.2 2.7l-1.3-2.1a13 13 0 0 1-8 0l-1.3 2.1c-1.9-.5-3.7-1.4-5.2-2.7" +
    '-.3-3.9.5-7.4 2.2-10.6 1-.6 2.1-1.1 3.7-1.3z"/><g fill="#fff"><ellipse cx="8.6" cy="12.2" rx="1.7" ry="1.9"/><ellipse cx="15.4" cy="12.2" rx="1.7" ry="1.9"/></g></svg>',
};
