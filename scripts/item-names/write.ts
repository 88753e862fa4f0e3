/** Writes the item names of every language into its folder: `npx tsx scripts/item-names/write.ts`. */
import { writeFileSync } from "node:fs";
import { LANGS } from "../../src/core/text";
import { itemNames } from "./compose";

/**
 * A name with a space, such as `Copper Vein`, has to be quoted to be a property name.
 */
const key = (name: string): string => (/^\w+$/.test(name) ? name : JSON.stringify(name));

for (const { code } of LANGS) {
  if (code === "en") continue;
  // Names marked "-" in the table get no line here.
  const rows = itemNames(code).map(([english, name]) => `    ${key(english)}: ${JSON.stringify(name)},\n`);
  const text = `import type { Language } from "../../core/text";

// Written by scripts/item-names/write.ts, out of the words beside it.
export default {
  items: {
${rows.join("")}  },
} satisfies Partial<Language>;
`;
  // Replaces the whole file, so edits by hand are lost; the language's folder must already exist.
  writeFileSync(new URL(`../../src/i18n/${code}/items.ts`, import.meta.url), text);
}
