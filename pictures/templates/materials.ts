import { addRamps } from "../ramps";

/** Materials that several groups of pictures share. */
addRamps({
  cocoa: "1c0d16 3f1d1e 67311f 8f4c2b bd7644 eab87c",
  krakenskin: "34102c 7a1f45 b93a56 e8666a ff9f8a ffdcc0",
});
