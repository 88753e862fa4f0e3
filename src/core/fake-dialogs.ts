import { type Hole, html, type Markup } from "./markup";

/*
 * For tests, in place of `core/dialogs.ts`: windows without a page.
 * `vi.mock("../core/dialogs", async (original) => ({ ...(await original()), ...(await import("../core/fake-dialogs")) }))`
 */

/** The open windows as they were drawn, by their ids; the one of `showModal` has none. */
export const windows = new Map<string, string>();

export const showModal = ({ text }: Markup): void => void windows.set("", text);
export const modalOpen = (): boolean => windows.has("");
export const closeModal = (): void => void windows.delete("");

export const showLayer = (id: string, title: Hole, body: Hole): void =>
  void windows.set(id, html`${title}${body}`.text);
export const layerOpen = (id: string): boolean => windows.has(id);
export const closeLayer = (id: string): void => void windows.delete(id);

export function cover(id: string, _look: string, { text }: Markup): Pick<HTMLElement, "addEventListener"> {
  windows.set(id, text);
  return { addEventListener() {} };
}
