/**
 * Picks an icon for a line of contact details and draws it as inline SVG. rtIconFor goes through
 * the tests in CHOICES in order and returns a key of ICONS; rtIcon turns such a key into markup.
 * The order matters where tests overlap: 12.05.1990 also fits the phone pattern and
 * linkedin.com/in/ada the web one, so calendar and linkedin have to come before those two.
 */
const ICONS = {
  mail: '<rect x="3" y="5" width="18" height="14" rx="2"/><path d="M3.5 7l8.5 6l8.5-6"/>',
  phone:
    '<path d="M8.5 4H5.2A1.7 1.7 0 0 0 3.5 5.9A16 16 0 0 0 18.1 20.5A1.7 1.7 0 0 0 20 18.8V15.5L15.8 13.8L13.9 16A12.5 12.5 0 0 1 8 10.1L10.2 8.2Z"/>',
  pin: '<path d="M12 21.5C7.5 17 5 13.4 5 10a7 7 0 0 1 14 0c0 3.4-2.5 7-7 11.5Z"/><circle cx="12" cy="10" r="2.5"/>',
  linkedin:
    '<rect x="3" y="3" width="18" height="18" rx="3"/><path d="M7.5 10.5V17M7.5 7.2v.1M11.5 17v-6.5M11.5 13.5a2.5 2.5 0 0 1 5 0V17"/>',
  github:
    '<path d="M5.5 9.5V4.5L9 6.2a11 11 0 0 1 6 0L18.5 4.5V9.5A6.5 5.8 0 0 1 14.5 16.7V21M9.5 21V16.7A6.5 5.8 0 0 1 5.5 9.5M9.5 19C7.5 19.6 6 19 4.8 17.2"/>',
  globe: '<circle cx="12" cy="12" r="9"/><path d="M3 12h18M12 3c5 5 5 13 0 18M12 3c-5 5-5 13 0 18"/>',
  calendar: '<rect x="3.5" y="5" width="17" height="16" rx="2"/><path d="M3.5 10h17M8 2.5v4.5M16 2.5v4.5"/>',
  flag: '<path d="M5 21.5V3.5M5 4.5c4.5-2 8.5 2 14 0v10c-5.5 2-9.5-2-14 0"/>',
  car: '<path d="M4 17.5H2.5v-5l2.5-1.5l2-5h10l2 5l2.5 1.5v5H20M8 17.5h8M5 11h14"/><circle cx="6" cy="17.5" r="2"/><circle cx="18" cy="17.5" r="2"/>',
  user: '<circle cx="12" cy="8" r="4.5"/><path d="M3.5 21a8.5 7.5 0 0 1 17 0"/>',
} as const;

type IconName = keyof typeof ICONS;

/** The first test that holds decides. Most read label and value together, some the value alone. */
const CHOICES: readonly (readonly [icon: IconName, holds: (text: string, value: string) => boolean])[] = [
  ["mail", (text, value) => value.includes("@") || /email|e-mail/.test(text)],
  ["linkedin", (text) => text.includes("linkedin")],
  ["github", (text) => /github|gitlab/.test(text)],
  ["calendar", (text, value) => /birth|geburt|born/.test(text) || /^\d{1,2}[./]\d{1,2}[./]\d{2,4}$/.test(value)],
  ["phone", (text, value) => /phone|tel(?!\w)|mobile|handy|telefon/.test(text) || /^\+?[\d ()/.-]{7,}$/.test(value)],
  ["globe", (text) => /https?:|www\.|\.(?:com|de|io|dev|net|org|me)(?!\w)|web|portfolio|site/.test(text)],
  ["flag", (text) => /nationality|citizen|staatsang/.test(text)],
  ["car", (text) => /licence|license|führerschein/.test(text)],
];

/**
 * Label and value are joined in lower case, so a keyword counts in either, while the tests on the
 * value alone get it trimmed and in its own case. For "Telegram" and "adabrook" no test holds,
 * because tel may not run on into a longer word, and the answer falls back to pin, as it does for
 * two empty strings.
 */
export function rtIconFor(label: string, value: string): IconName {
  const text = `${label} ${value}`.toLowerCase();
  return CHOICES.find(([, holds]) => holds(text, value.trim()))?.[0] ?? "pin";
}

/**
 * Accepts any string: a name that is no key of ICONS gets the user drawing. The name is only
 * compared and never written into the markup.
 */
export function rtIcon(name: string): string {
  const [, drawing] = Object.entries(ICONS).find(([known]) => known === name) ?? ["user", ICONS.user];
  return `<svg class="rt-icon" viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true">${drawing}</svg>`;
}
