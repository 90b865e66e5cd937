const BULLET = /^[-–•▪■●*·◦]\s*/;
/** A shorter line ended because its writer ended it, even when the next one starts with a small letter. */
const SHORTEST_WRAPPED = 40;
/** A line of about this length ended because the page did. */
const FULL_LINE = 70;

/** Joins the lines that a page's width cut: one entry for each point that the person made. */
export function joinWrapped(lines: readonly string[]): string[] {
  const joined: string[] = [];
  let previous = "";
  for (const line of lines) {
    const goesOn =
      previous.length >= (/^[\p{Ll}(&]/u.test(line) ? SHORTEST_WRAPPED : FULL_LINE) && !/[.:;!?]$/.test(previous);
    if (goesOn && !BULLET.test(line)) joined.push(`${joined.pop()} ${line}`);
    else joined.push(line.replace(BULLET, ""));
    previous = line;
  }
  return joined.filter(Boolean);
}
