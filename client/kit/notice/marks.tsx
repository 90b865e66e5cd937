/*
 * Draws the two signs that notices share, in the icons' common manner.
 */
import { draw } from "../icons";

export const Alert = draw(
  <path d="M10.3 4.3 2.8 17.4a2 2 0 0 0 1.7 3h15a2 2 0 0 0 1.7-3L13.7 4.3a2 2 0 0 0-3.4 0ZM12 9.5v4m0 3.3h.01" />,
);

export const Remark = draw(<path d="M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18Zm0 8.5v5m0-8.7h.01" />);
