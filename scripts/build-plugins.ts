import { createHash } from "node:crypto";
import { mkdirSync, readdirSync, readFileSync, renameSync, statSync } from "node:fs";
import { join, resolve } from "node:path";
import type { HtmlTagDescriptor, Plugin } from "vite";

/**
 * The page begins with a small script that paints the loading screen and then asks for the game. This tells the browser to
 * fetch one of the game's scripts at once, without holding the first paint up for its style sheet.
 */
export function fetchedEarly(script: string): Plugin {
  const link = (attrs: HtmlTagDescriptor["attrs"]): HtmlTagDescriptor => ({
    tag: "link",
    attrs: { ...attrs, crossorigin: true },
  });
  return {
    name: "fetched-early",
    apply: "build",
    transformIndexHtml: {
      order: "post",
      handler(_, { bundle = {} }) {
        const chunk = Object.values(bundle).find((file) => file.type === "chunk" && file.name === script);
        if (chunk?.type !== "chunk") throw new Error(`no script is called ${script}`);
        return [
          link({ rel: "modulepreload", href: `./${chunk.fileName}` }),
          ...[...(chunk.viteMetadata?.importedCss ?? [])].map((sheet) =>
            link({ rel: "preload", as: "style", href: `./${sheet}` }),
          ),
        ];
      },
    },
  };
}

/** A short text that changes with any file of the folder. */
function fingerprint(folder: string, without: string): string {
  const hash = createHash("sha256");
  for (const name of readdirSync(folder, { encoding: "utf8", recursive: true }).sort()) {
    const file = join(folder, name);
    if (!name.startsWith(".") && !name.startsWith(without) && statSync(file).isFile())
      hash.update(name).update(readFileSync(file));
  }
  return hash.digest("hex").slice(0, 8);
}

/**
 * Gives a build's pictures a folder that is named after what they show, so that browsers may keep them for good. Code and
 * style sheets go on calling it `Assets`. The music stays there: it is large, and new pictures don't change it.
 */
export function keptPictures(): Plugin {
  const pictures = /\bAssets\/(?!Sounds\/)/g;
  let folder = "";
  let out = "";
  const named = (text: string): string => text.replace(pictures, `${folder}/`);
  return {
    name: "kept-pictures",
    apply: "build",
    config: () => ({
      experimental: {
        // Style sheets lie beside the page.
        renderBuiltUrl: (file, { type }) => (type === "public" ? `./${named(file)}` : undefined),
      },
    }),
    configResolved: ({ root, build, publicDir }) => {
      folder = `Assets-${fingerprint(join(publicDir, "Assets"), "Sounds")}`;
      out = resolve(root, build.outDir);
    },
    transform: { filter: { id: /\.ts$/, code: "Assets/" }, handler: named },
    writeBundle() {
      const [all, music] = [join(out, folder), join(out, "Assets/Sounds")];
      renameSync(join(out, "Assets"), all);
      mkdirSync(join(out, "Assets"));
      renameSync(join(all, "Sounds"), music);
    },
  };
}
