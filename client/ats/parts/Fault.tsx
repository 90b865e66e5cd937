import { useIntoView } from "./use-into-view";

/** Why something failed. The line comes into view: the person is looking at the place where the result was to appear. */
export function Fault({ children }: { children: string }) {
  return (
    <p className="notice error" role="alert" ref={useIntoView("center")}>
      {children}
    </p>
  );
}
