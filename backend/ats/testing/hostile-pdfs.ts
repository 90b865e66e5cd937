import { constants, deflateRawSync, deflateSync } from "node:zlib";

const stream = (entries: string, content: Buffer | string) =>
  `<< ${entries} /Length ${content.length} >>\nstream\n${content.toString("latin1")}\nendstream`;

/** One page. `more` are the objects from number 4 on, of which the first is the page's content. */
function pdfOf(resources: string, more: string[]): Buffer {
  const objects = [
    "<< /Type /Catalog /Pages 2 0 R >>",
    "<< /Type /Pages /Kids [3 0 R] /Count 1 >>",
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << ${resources} >> >>`,
    ...more,
  ];
  const body = objects.map((object, at) => `${at + 1} 0 obj\n${object}\nendobj\n`).join("");
  return Buffer.from(`%PDF-1.7\n${body}trailer\n<< /Root 1 0 R >>\n%%EOF`, "latin1");
}

const FONT = "/Font << /F << /Type /Font /Subtype /Type1 /BaseFont /Helvetica >> >>";

/** Each form draws the next one ten times: a few kilobytes ask for a thousand million letters. */
export function nestedFormsPdf(): Buffer {
  const form = (resources: string, content: string) =>
    stream(`/Subtype /Form /BBox [0 0 595 842] /Resources << ${resources} >>`, content);
  const next = (number: number) => `/XObject << /X ${number} 0 R >>`;
  const forms = Array.from({ length: 9 }, (_, at) => form(next(6 + at), "/X Do ".repeat(10)));
  return pdfOf(next(5), [stream("", "/X Do"), ...forms, form(FONT, "BT /F 9 Tf 9 9 Td (a) Tj ET")]);
}

/** A few kilobytes that unpack, in two steps, to two gigabytes of blanks. */
export function twiceDeflatedPdf(): Buffer {
  const megabyte = deflateRawSync(Buffer.alloc(1_048_576, " "), { finishFlush: constants.Z_FULL_FLUSH });
  const once = Buffer.concat([Buffer.of(0x78, 0x9c), ...Array(2_000).fill(megabyte), deflateRawSync("")]);
  return pdfOf("", [stream("/Filter [/FlateDecode /FlateDecode]", deflateSync(once))]);
}

/** So many lines of twenty words, in type small enough for any number of them. */
export function longTextPdf(lines: number): Buffer {
  const text = `BT /F 0.1 Tf 0.15 TL 9 830 Td ${`(${"word ".repeat(20)}) ' `.repeat(lines)} ET`;
  return pdfOf(FONT, [stream("/Filter /FlateDecode", deflateSync(text))]);
}
