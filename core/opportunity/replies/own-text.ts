/** Where mail programs put the mail that is answered. */
const QUOTE_BEGINS =
  /^(?:>|-{2,} ?(?:original|ursprüngliche|weitergeleitete)|(?:on|am|เมื่อ) .{5,200}(?:wrote|schrieb.{0,100}|เขียน.{0,20}):\s*$|(?:from|von|จาก): .+@)/im;

/** What the sender wrote themselves: the quoted mail holds our own words, which say nothing about the answer. */
export function withoutQuotes(body: string): string {
  const at = body.search(QUOTE_BEGINS);
  return (at < 0 ? body : body.slice(0, at)).trim();
}
