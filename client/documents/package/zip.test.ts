// @vitest-environment node
import { expect, test } from "vitest";
import { ceZip } from "./zip";

// Written by Python's zipfile for the same two entries, with time, date and attributes at zero.
const EXPECTED =
  "UEsDBBQAAAgAAAAAAACGphA2BQAAAAUAAAAJAAAA4LiBL2EudHh0aGVsbG9QSwMEFAAACAAAAAAAAAAAAAAAAAAAAAAAAAIAAADDqVBLAQIUABQAAAgAAAAAAACGphA2BQAAAAUAAAAJAAAAAAAAAAAAAAAAAAAAAADguIEvYS50eHRQSwECFAAUAAAIAAAAAAAAAAAAAAAAAAAAAAAAAgAAAAAAAAAAAAAAAAAsAAAAw6lQSwUGAAAAAAIAAgBnAAAATAAAAAAA";

test("the archive is byte for byte what another writer makes of the same files", async () => {
  const entries = [
    { name: "ก/a.txt", bytes: new TextEncoder().encode("hello") },
    { name: "é", bytes: new Uint8Array() },
  ];
  const bytes = new Uint8Array(await ceZip(entries).arrayBuffer());
  expect(btoa(String.fromCharCode(...bytes))).toBe(EXPECTED);
});
