/** A name has few of them: "University of Applied Sciences for Engineering and Economics". A sentence has more. */
export const MOST_SMALL_WORDS = 4;

export function smallWords(text: string): number {
  return text.match(/(?<!\S)\p{Ll}/gu)?.length ?? 0;
}
