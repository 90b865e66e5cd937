const LENGTH = 200_000;

/** Each aims at another rule: patterns that go back, and work that grows with the square of lines, cells or entries. */
const PATTERNS = [
  ...["a", "-", " ", "a@", "a.", "1 ", "(", ", ", "A ", "ก", "• ", "2019 – ", "a   ", "Aa, ", "a b ", "Jan ", "1.2."],
  ...["\n", "\f a", "•\n", "Skills\n", "2019 – 2020\n", "Buyer, Acme Ltd   2019 – 2020\n• Won\n", "• Buyer\n2019\n"],
  ...["Ann Lee\n", "and so it goes on and on without any end at all\n", "Go   Skills   ann@example.org\n", "2019 –\n"],
];

/** Texts of the greatest length that a request may have, under every kind of heading. */
export function hostileTexts(headings = ["", "Experience", "Skills", "Languages", "Certificates"]): string[] {
  return headings.flatMap((heading) =>
    PATTERNS.map((pattern) => `Ann Lee\n${heading}\n${pattern.repeat(LENGTH / pattern.length)}`.slice(0, LENGTH)),
  );
}
