/*
 * Drives the delaying store over one in memory, with a plain queue in place of the page's
 * painting, so that the test itself decides when waiting texts are written.
 */
import { expect, test } from "vitest";
import { memoryStore } from "./fake";
import { patientStore } from "./patient-store";

test("what waits can be read at once, is written in order, and waits no longer when nobody looks", () => {
  const kept = memoryStore({ save: "old" });
  const due: (() => void)[] = [];
  let seen = true;
  const store = patientStore(
    kept,
    () => seen,
    (run) => void due.push(run),
  );

  store.setSoon("save", "1");
  store.setSoon("save", "2");
  expect([store.get("save"), kept.texts.save, due.length]).toEqual(["2", "old", 1]);
  due.pop()?.();
  expect(kept.texts.save).toBe("2");

  // Whatever is written after the record finds it written: a note that time was paid never outruns the pay.
  store.setSoon("save", "3");
  store.set("paid", "yes");
  expect(kept.texts).toEqual({ save: "3", paid: "yes" });
  // Removing first writes "4" and then deletes it, so the run that is still queued finds nothing
  // waiting and can't bring the text back.
  store.setSoon("save", "4");
  store.remove("save");
  due.pop()?.();
  expect(kept.texts).toEqual({ paid: "yes" });

  store.setSoon("save", "5");
  seen = false;
  store.setSoon("save", "6");
  expect(kept.texts.save).toBe("6");
});
