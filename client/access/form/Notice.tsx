import type { ReactNode } from "react";

/** What went wrong, or what the person should know. */
export function Notice({ kind = "error", children }: { kind?: "error" | "info"; children?: ReactNode }) {
  if (!children) return null;
  return (
    <div className={`notice ${kind === "error" ? "error" : ""}`} role={kind === "error" ? "alert" : "status"}>
      <span>{children}</span>
    </div>
  );
}
