import { publish } from "../../common/surface";
import "./spinner.css";

interface SpinnerProps {
  /** In pixels. */
  size?: number;
}

/** A turning ring in the colour of the text around it. Words beside it say what is going on. */
export function Spinner({ size = 16 }: SpinnerProps) {
  return <span className="spinner spin" style={{ width: size, height: size }} aria-hidden="true" />;
}

declare module "../../common/surface" {
  interface Surface {
    Spinner: typeof Spinner;
    CeSpin: typeof Spinner;
  }
}
publish({ Spinner, CeSpin: Spinner });
