import { publish } from "../common/surface";
import "./access.css";

/** A small turning ring in a busy button; its size in pixels. */
export function Spinner({ size = 16 }: { size?: number }) {
  return <span className="au-spinner spin" style={{ width: size, height: size }} aria-hidden="true" />;
}

declare module "../common/surface" {
  interface Surface {
    Spinner: typeof Spinner;
  }
}
publish({ Spinner });
