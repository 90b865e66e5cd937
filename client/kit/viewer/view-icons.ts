/* The viewer's own line icons, on the grid of the icon set; it works without the app around it. */
const TEN =
  '<text x="12" y="15.5" font-size="7.5" font-weight="700" text-anchor="middle" fill="currentColor" stroke="none">10</text>';
/**
 * Both volume icons begin with this shape and add only the waves or the cross. It fills itself,
 * since the svg around it sets no fill.
 */
const SPEAKER = '<path d="M4 9.5v5h3.5L12 18.5v-13L7.5 9.5Z" fill="currentColor"/>';

/**
 * Each value is the inside of a 24 by 24 svg and takes its stroke from there. A shape states only
 * what differs, such as the fill of `play` or the width of 4 in `pause`.
 */
const SHAPES = {
  close: '<path d="m6.5 6.5 11 11m0-11-11 11"/>',
  previous: '<path d="m14.5 6-6 6 6 6"/>',
  next: '<path d="m9.5 6 6 6-6 6"/>',
  download: '<path d="M12 4v11m-4.5-4.5L12 15l4.5-4.5M5 20h14"/>',
  newTab:
    '<path d="M14.5 4H20v5.5M20 4l-8.5 8.5M18 14v4.5a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 4 18.5v-11A1.5 1.5 0 0 1 5.5 6H10"/>',
  fullScreen:
    '<path d="M4 9V5.5A1.5 1.5 0 0 1 5.5 4H9m6 0h3.5A1.5 1.5 0 0 1 20 5.5V9m0 6v3.5a1.5 1.5 0 0 1-1.5 1.5H15m-6 0H5.5A1.5 1.5 0 0 1 4 18.5V15"/>',
  leaveFullScreen:
    '<path d="M9 4v3.5A1.5 1.5 0 0 1 7.5 9H4m16 0h-3.5A1.5 1.5 0 0 1 15 7.5V4m0 16v-3.5a1.5 1.5 0 0 1 1.5-1.5H20M4 15h3.5A1.5 1.5 0 0 1 9 16.5V20"/>',
  play: '<path d="M7.5 4.8v14.4L19 12Z" fill="currentColor"/>',
  pause: '<path d="M8 5v14m8-14v14" stroke-width="4"/>',
  back: `<path d="M5.6 6.5A8.5 8.5 0 1 1 3.5 12M5 3v4h4"/>${TEN}`,
  forward: `<path d="M18.4 6.5A8.5 8.5 0 1 0 20.5 12M19 3v4h-4"/>${TEN}`,
  volume: `${SPEAKER}<path d="M15.5 9a4.2 4.2 0 0 1 0 6M18 6.5a8 8 0 0 1 0 11"/>`,
  muted: `${SPEAKER}<path d="m16 9.5 5 5m0-5-5 5"/>`,
  minus: '<path d="M5 12h14"/>',
  plus: '<path d="M12 5v14M5 12h14"/>',
  microphone:
    '<rect x="9" y="3" width="6" height="11" rx="3"/><path d="M5.5 11.5a6.5 6.5 0 0 0 13 0M12 18v3M8.5 21h7"/>',
};

/**
 * Taken from the keys, so a new shape is a valid name at once and a misspelt one fails the type
 * check.
 */
export type ViewIcon = keyof typeof SHAPES;

export function viewIcon(name: ViewIcon): Node {
  const template = document.createElement("template");
  template.innerHTML = `<svg viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true">${SHAPES[name]}</svg>`;
  // This is a fragment: inserting it moves the svg out and leaves it empty. Call the function
  // again for each place that needs the icon.
  return template.content;
}
