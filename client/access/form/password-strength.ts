const LABELS = ["", "Too short", "Workable", "Good", "Strong"] as const;
const LEAST_LENGTH = 12;

interface PasswordStrength {
  /** Lit bars, 0 to 4. */
  n: number;
  label: (typeof LABELS)[number];
}

/** Length counts most: a short sentence is easier to remember and harder to guess than a short code. */
export function strengthOf(password: string): PasswordStrength {
  const byLength = Math.min(3, Math.floor(password.length / 6));
  const long = password.length >= LEAST_LENGTH;
  const n = long ? byLength + (/[^A-Za-z0-9]/.test(password) ? 1 : 0) : Math.min(byLength, 1);
  return { n, label: LABELS[n] ?? "" };
}
