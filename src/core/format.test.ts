import { expect, test } from "vitest";
import { fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { fmt, fmtCount, fmtDown, fmtG, fmtStatHtml, fmtStatInt, fmtTime, getTimeSince } from "./format";

test.each([
  [fmt, 999.9, "999"],
  [fmt, 1000, "1K"],
  [fmt, 1250, "1.3K"],
  [fmt, 1350, "1.4K"],
  [fmt, 1450, "1.4K"],
  [fmt, 999949, "999.9K"],
  [fmt, 999950, "1000K"],
  [fmt, 1.5e6, "1.5M"],
  [fmt, 2e9, "2B"],
  [fmt, 3.25e12, "3.3T"],
  [fmt, 1e18, "1000Q"],
  [fmt, -1500, "-1500"],
  [fmtDown, 1350, "1.3K"],
  [fmtDown, 999999, "999.9K"],
  [fmtDown, 1999999, "1.9M"],
  [fmtG, 999.7, "999g"],
  [fmtG, 1000, "1k"],
  [fmtG, 1500, "1.5k"],
  [fmtStatInt, 2.9999999, "3"],
  [fmtTime, 59_999, "59s"],
  [fmtTime, 60_000, "1m 0s"],
  [fmtTime, 3_725_000, "1h 2m"],
  [fmtTime, 90_061_000, "25h 1m"],
  [fmtTime, -500, "-1s"],
])("%o of %d is %s", (write, value, text) => expect(write(value)).toBe(text));

test.each([999, 1000, 12_345, 123_456, 1_234_567, 1e12, 1e15, 1e21, 1234.5])(
  "%d is counted as the device writes it",
  (count) => {
    expect(fmtCount(count)).toBe(new Intl.NumberFormat().format(count));
  },
);

test("only the decimal of a stat is dimmed", () => {
  expect(String(fmtStatHtml(12.04))).toBe("12");
  expect(String(fmtStatHtml(12.25))).toMatch(/^12<span [^>]+>\.3<\/span>$/);
});

test("the time since a moment is told in its largest unit", () => {
  const now = 1_767_268_800_000;
  const restore = usePlatform(fakeDevice(now));
  const minutesAgo = [-5, 59 / 60, 1, 61, 3 * 1440 + 90];
  expect(minutesAgo.map((m) => getTimeSince(now - m * 60_000))).toEqual([
    "just now",
    "just now",
    "1m ago",
    "1h ago",
    "3d ago",
  ]);
  restore();
});
