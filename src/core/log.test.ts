/*
 * Runs single lines through the mask alone.
 */
import { expect, test } from "vitest";
import { _diagMask } from "./log";

// A large provider's domain stays, in lower case; of any other only the last part is kept.
test.each([
  ['{"idToken":"abc.def","user":"x"}', '{"idToken":"[redacted]","user":"x"}'],
  ['{"authentication":{"accessToken":"a"},"n":1}', '{"authentication":"[redacted]","n":1}'],
  ["token eyJhbGci.eyJzdWIi.c2ln rejected", "token [redacted] rejected"],
  ["mail to jane.doe@Gmail.com", "mail to j***@gmail.com"],
  ["mail to bob@shop.example.de!", "mail to b***@***.de!"],
])("masks %s", (line, masked) => {
  expect(_diagMask(line)).toBe(masked);
});
