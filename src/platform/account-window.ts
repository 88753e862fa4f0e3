/*
 * Shows a window over the page and returns a promise for the player's choice: the account picked,
 * a new name, or null after Cancel. The controls all settle it through one function, which also
 * removes the window.
 */
import "./account-window.css";
import type { ChooseAccount } from "./local-accounts";

const LONGEST_NAME = 24;

/**
 * Sets DOM properties, not attributes, hence `className` and `onclick`. Strings among the children
 * become text nodes, so markup in an account's name is shown as plain text.
 */
function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  fields: Partial<HTMLElementTagNameMap[Tag]>,
  ...children: (Node | string)[]
): HTMLElementTagNameMap[Tag] {
  const made = Object.assign(document.createElement(tag), fields);
  made.append(...children);
  return made;
}

/** The window in which the player picks a local account or names a new one. */
export const chooseAccount: ChooseAccount = (accounts) =>
  new Promise((resolve) => {
    // May refer to `layer`, declared further down, because it runs only on later clicks or a
    // submit.
    const answer = (chosen: Awaited<ReturnType<ChooseAccount>>): void => {
      layer.remove();
      resolve(chosen);
    };
    const list = accounts.map(({ uid, name }) => {
      const button = element("button", { type: "button", onclick: () => answer({ uid }) }, element("span", {}, name));
      // Spreading splits by code point, so an emoji made of a surrogate pair stays whole.
      button.dataset.letter = ([...name][0] ?? "").toUpperCase();
      return button;
    });
    const field = element("input", {
      name: "account",
      placeholder: "Name",
      ariaLabel: "Name of a new account",
      maxLength: LONGEST_NAME,
      autocomplete: "off",
      required: true,
    });
    const form = element(
      "form",
      {
        onsubmit: (event) => {
          // Otherwise the browser would submit the form itself and load the page again.
          event.preventDefault();
          const name = field.value.trim();
          // Typing the exact name of an existing account opens that one and makes no second. A
          // name of spaces passes `required` but is empty once trimmed, and the window stays open.
          const known = accounts.find((account) => account.name === name);
          if (name) answer(known ?? { newName: name });
        },
      },
      element("h2", {}, accounts.length ? "Choose an account" : "Create an account"),
      element("p", {}, "This copy of the game has no cloud, so accounts and their progress stay on this device."),
      element("div", { className: "account-list" }, ...list),
      element(
        "div",
        { className: "account-new" },
        field,
        element("button", { className: "account-create", type: "submit" }, "Create"),
      ),
      element("button", { className: "account-cancel", type: "button", onclick: () => answer(null) }, "Cancel"),
    );
    const layer = element("div", { className: "account-window cover" }, form);
    document.body.append(layer);
    // Focus works only once the field is in the document.
    if (!accounts.length) field.focus();
  });
