/*
 * Gathers the viewer's icons under names for their use: some are borrowed from the kit, the others
 * are drawn here as strokes. wider and narrower, like full and unfull, are pairs that a toggle
 * swaps.
 */
import { draw, Icon } from "../../kit/icons";

export const CeStageIcon = {
  minus: Icon.minus,
  plus: Icon.plus,
  edit: Icon.pencil,
  design: Icon.grid,
  save: Icon.download,
  wider: draw(<path d="M10 12H3m4-4-4 4 4 4m7-4h7m-4-4 4 4-4 4" />),
  narrower: draw(<path d="M2 12h7M5 8l4 4-4 4m17-4h-7m4-4-4 4 4 4" />),
  full: draw(<path d="M4 9V4h5m6 0h5v5m0 6v5h-5m-6 0H4v-5" />),
  unfull: draw(<path d="M4 9h5V4m6 0v5h5m0 6h-5v5m-6 0v-5H4" />),
  close: Icon.x,
  caseFile: Icon.briefcase,
  rescue: draw(
    <>
      <circle cx="12" cy="12" r="9" />
      <circle cx="12" cy="12" r="4" />
      <path d="m5.6 5.6 3.6 3.6m5.6 5.6 3.6 3.6m0-12.8-3.6 3.6m-5.6 5.6-3.6 3.6" />
    </>,
  ),
};
