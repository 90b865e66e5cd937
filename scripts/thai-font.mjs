// Noto's Thai fonts, changed so that a PDF that shows "ำ" also says it.
//
// Browsers and PDF writers draw the letter as a ring over the consonant and a stroke after it. In the file these are two
// letters, with a tone mark between them: "น้ำ" is there as "นํ้า", and no search finds it. Here the two are put together again.
import { brotliCompressSync, brotliDecompressSync } from "node:zlib";

/** @typedef {(letter: number) => number} GlyphOf */
/** @typedef {{ tag: string | undefined, content: Buffer }} Table */

const RING = 0x0e4d;
const STROKE = 0x0e32;
const WHOLE = 0x0e33;
const TONES = [0x0e48, 0x0e49, 0x0e4a, 0x0e4b, 0x0e4c];
/** Their stem stands where the whole letter has its ring. */
const TALL = [0x0e1b, 0x0e1d, 0x0e1f, 0x0e2c];
/** Of an em: a tone stands above the ring. */
const TONE_RISES = 0.19;

/** @param {(number | Buffer)[]} parts Numbers are two bytes each. */
function bytes(...parts) {
  return Buffer.concat(
    parts.map((part) => (typeof part === "number" ? Buffer.from([(part >> 8) & 0xff, part & 0xff]) : part)),
  );
}

/** @param {number[]} glyphs */
const coverage = (glyphs) => bytes(1, glyphs.length, ...[...glyphs].sort((a, b) => a - b));

/**
 * A table that begins with some numbers and the places of its parts, which follow it.
 * @param {(number | Buffer)[]} fields
 * @returns {Buffer}
 */
function table(...fields) {
  const size = fields.length * 2;
  let place = size;
  const head = fields.map((field) => {
    if (typeof field === "number") return field;
    place += field.length;
    return place - field.length;
  });
  return bytes(...head, ...fields.filter((field) => typeof field !== "number"));
}

/**
 * One rule of a lookup by context: what stands before, what is looked at, what follows, and which lookups act where.
 * @param {number[][]} before
 * @param {number[][]} input
 * @param {number[][]} after
 * @param {[at: number, lookup: number][]} acts
 */
const rule = (before, input, after, acts) =>
  table(
    3,
    ...[before, input, after].flatMap((glyphs) => [glyphs.length, ...glyphs.map(coverage)]),
    acts.length,
    ...acts.flat(),
  );

/**
 * @param {number} type
 * @param {Buffer[]} rules
 */
const lookup = (type, ...rules) => table(type, 0, rules.length, ...rules);

/** @param {string} tag */
const tagged = (tag) => [...tag.matchAll(/../g)].map(([two]) => two.charCodeAt(0) * 256 + two.charCodeAt(1));

/**
 * The substitutions of Thai; nothing else of the font's own is used.
 * @param {GlyphOf} glyph
 */
function substitutions(glyph) {
  const ring = glyph(RING);
  const stroke = glyph(STROKE);
  const tones = TONES.map(glyph);
  const language = table(table(0, 0xffff, 1, 0), 0);
  const scripts = table(2, ...tagged("DFLT"), language, ...tagged("thai"), language);
  const features = table(1, ...tagged("rlig"), table(0, 1, 0));
  const lookups = table(
    3,
    lookup(
      6,
      rule([TALL.map(glyph)], [[ring]], [], []),
      rule(
        [],
        [[ring], [stroke]],
        [],
        [
          [1, 2],
          [0, 1],
        ],
      ),
      rule(
        [],
        [[ring], tones, [stroke]],
        [],
        [
          [2, 2],
          [0, 1],
        ],
      ),
    ),
    lookup(2, table(1, coverage([ring]), 1, table(0))),
    lookup(1, table(2, coverage([stroke]), 1, glyph(WHOLE))),
  );
  return table(1, 0, scripts, features, lookups);
}

/**
 * The font's positions, and one more after them: a tone before the whole letter stands higher.
 * @param {Buffer} own
 * @param {GlyphOf} glyph
 * @param {number} unitsPerEm
 */
function positions(own, glyph, unitsPerEm) {
  const scriptsAt = own.readUInt16BE(4);
  const featuresAt = own.readUInt16BE(6);
  const lookupsAt = own.readUInt16BE(8);
  const count = own.readUInt16BE(lookupsAt);
  const tones = TONES.map(glyph);
  const higher = lookup(8, rule([], [tones], [[glyph(WHOLE)]], [[0, count + 1]]));
  const rise = lookup(1, table(1, coverage(tones), 2, Math.round(TONE_RISES * unitsPerEm)));
  const old = own.subarray(lookupsAt + 2 + count * 2);
  const places = Array.from({ length: count }, (_, at) => own.readUInt16BE(lookupsAt + 2 + at * 2) + 4);
  const end = 2 + (count + 2) * 2 + old.length;
  const lookups = bytes(count + 2, ...places, end, end + higher.length, old, higher, rise);

  const features = Array.from({ length: own.readUInt16BE(featuresAt) }, (_, at) => {
    const record = featuresAt + 2 + at * 6;
    const tag = own.toString("latin1", record, record + 4);
    const feature = featuresAt + own.readUInt16BE(record + 4);
    const used = Array.from({ length: own.readUInt16BE(feature + 2) }, (_, use) =>
      own.readUInt16BE(feature + 4 + use * 2),
    );
    if (tag === "mark") used.push(count);
    return [...tagged(tag), table(0, used.length, ...used)];
  });
  const scripts = own.subarray(scriptsAt, Math.min(...[featuresAt, lookupsAt].filter((at) => at > scriptsAt)));
  return table(1, 0, scripts, table(features.length, ...features.flat()), lookups);
}

/**
 * Which glyph shows a letter, by the font's list of ranges (format 4).
 * @param {Buffer} cmap
 * @returns {GlyphOf}
 */
function glyphsOf(cmap) {
  const lists = Array.from({ length: cmap.readUInt16BE(2) }, (_, at) => cmap.readUInt32BE(8 + at * 8));
  const list = cmap.subarray(lists.find((at) => cmap.readUInt16BE(at) === 4));
  const size = list.readUInt16BE(6);
  return (letter) => {
    let at = 14;
    while (list.readUInt16BE(at) < letter) at += 2;
    const [start, delta, offsetAt] = [at + size + 2, at + 2 * size + 2, at + 3 * size + 2];
    const [first, offset] = [list.readUInt16BE(start), list.readUInt16BE(offsetAt)];
    const glyph = offset ? list.readUInt16BE(offsetAt + offset + (letter - first) * 2) : letter;
    return (glyph + list.readUInt16BE(delta)) & 0xffff;
  };
}

/**
 * The tables of a font, with the two that put letters together changed.
 * @param {Table[]} tables
 */
function changed(tables) {
  /** @param {string} wanted */
  const own = (wanted) => tables.find(({ tag }) => tag === wanted)?.content ?? Buffer.alloc(0);
  const glyph = glyphsOf(own("cmap"));
  const unitsPerEm = own("head").readUInt16BE(18);
  /** @type {Record<string, Buffer>} */
  const news = { GSUB: substitutions(glyph), GPOS: positions(own("GPOS"), glyph, unitsPerEm) };
  return tables.map(({ tag = "", content }) => news[tag] ?? content);
}

/** @param {number} length */
const toFour = (length) => (length + 3) & ~3;

/** @param {Buffer} content */
const padded = (content) => Buffer.concat([content, Buffer.alloc(toFour(content.length) - content.length)]);

/** @param {Buffer} font A TrueType file. */
export function thaiTtf(font) {
  const count = font.readUInt16BE(4);
  const tables = Array.from({ length: count }, (_, at) => {
    const record = font.subarray(12 + at * 16, 28 + at * 16);
    const start = record.readUInt32BE(8);
    return { tag: record.toString("latin1", 0, 4), content: font.subarray(start, start + record.readUInt32BE(12)) };
  });
  let place = 12 + count * 16;
  const records = [];
  const contents = changed(tables);
  for (const [at, content] of contents.entries()) {
    const whole = padded(content);
    let sum = 0;
    for (let four = 0; four < whole.length; four += 4) sum = (sum + whole.readUInt32BE(four)) >>> 0;
    const record = Buffer.alloc(16);
    record.write(tables[at]?.tag ?? "", "latin1");
    for (const [field, value] of [sum, place, content.length].entries()) record.writeUInt32BE(value, 4 + field * 4);
    records.push(record);
    place += whole.length;
  }
  return Buffer.concat([font.subarray(0, 12), ...records, ...contents.map(padded)]);
}

const WOFF2_HEAD = 48;
/** The numbers that stand for the names of the tables that matter here. */
const WOFF2_TAGS = new Map(
  Object.entries({ cmap: 0, head: 1, glyf: 10, loca: 11, GPOS: 27, GSUB: 28 }).map(([tag, number]) => [number, tag]),
);

/** @param {number} value In groups of seven bits, of which all but the last are marked. */
function inSevens(value) {
  const groups = [value & 127];
  for (let rest = value >> 7; rest; rest >>= 7) groups.unshift((rest & 127) | 128);
  return Buffer.from(groups);
}

/** @param {Buffer} font A WOFF2 file: a list of tables with their lengths, and behind it all of them, compressed in one. */
export function thaiWoff2(font) {
  let at = WOFF2_HEAD;
  function nextLength() {
    let value = 0;
    for (;;) {
      const group = font.readUInt8(at++);
      value = value * 128 + (group & 127);
      if (group < 128) return value;
    }
  }
  const list = Array.from({ length: font.readUInt16BE(12) }, () => {
    const from = at;
    const flags = font.readUInt8(at);
    at += (flags & 63) === 63 ? 5 : 1;
    const name = font.subarray(from, at);
    const tag = WOFF2_TAGS.get(flags & 63);
    const length = nextLength();
    const isOutline = tag === "glyf" || tag === "loca";
    // Outlines are stored in a form of their own unless the flags say otherwise; other tables the other way round.
    return { tag, name, length, stored: isOutline === flags >> 6 < 1 ? nextLength() : undefined };
  });
  const all = brotliDecompressSync(font.subarray(at, at + font.readUInt32BE(20)));
  let place = 0;
  const tables = list.map(({ tag, length, stored = length }) => {
    place += stored;
    return { tag, content: all.subarray(place - stored, place) };
  });
  const contents = changed(tables);
  let grown = 0;
  const entries = list.map(({ name, length, stored }, index) => {
    const now = stored === undefined ? (contents[index]?.length ?? 0) : length;
    grown += toFour(now) - toFour(length);
    return Buffer.concat([name, inSevens(now), ...(stored === undefined ? [] : [inSevens(stored)])]);
  });
  const packed = brotliCompressSync(Buffer.concat(contents));
  const file = padded(Buffer.concat([font.subarray(0, WOFF2_HEAD), ...entries, packed]));
  file.writeUInt32BE(file.length, 8);
  file.writeUInt32BE(font.readUInt32BE(16) + grown, 16);
  file.writeUInt32BE(packed.length, 20);
  return file;
}
