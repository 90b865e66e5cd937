/** What every PDF ends with that Chromium writes. */
const END = /trailer\s*<<\/Size (\d+)\s*\/Root (\d+ 0 R)\s*\/Info (\d+) 0 R>>\s*startxref\s*(\d+)\s*%%EOF\s*$/;
const LONGEST_END = 1_000;

/**
 * Adds the id by which the check knows a résumé again when its file comes back. The browser offers no way to write it:
 * it follows as an update, with a new record of what the file says about itself.
 */
export function withResumeId(pdf: Buffer, resumeId: string): Buffer {
  const [, size, root, info, before] = END.exec(pdf.subarray(-LONGEST_END).toString("latin1")) ?? [];
  const start = pdf.indexOf(`\n${info} 0 obj\n<<`);
  const end = pdf.indexOf(">>\nendobj", start);
  if (!size || start < 0 || end < 0) return pdf;
  const record = Buffer.concat([pdf.subarray(start, end), Buffer.from(`\n/ZelmoraResumeId (${resumeId})>>\nendobj\n`)]);
  const place = String(pdf.length + 1).padStart(10, "0");
  const table = `xref\n${info} 1\n${place} 00000 n \ntrailer\n<</Size ${size}\n/Root ${root}\n/Info ${info} 0 R\n/Prev ${before}>>\n`;
  return Buffer.concat([pdf, record, Buffer.from(`${table}startxref\n${pdf.length + record.length}\n%%EOF\n`)]);
}
