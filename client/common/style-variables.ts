import "react";

/** Lets a component hand a number to its rules: style={{ "--share": 0.4 }}. */
declare module "react" {
  interface CSSProperties {
    [variable: `--${string}`]: string | number | undefined;
  }
}
