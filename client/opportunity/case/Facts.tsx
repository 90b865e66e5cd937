import type { ReactNode } from "react";

/** Names with what is known under them. */
export function Facts({ facts }: { facts: readonly { name: string; value: ReactNode }[] }) {
  return (
    <dl className="oc-facts">
      {facts.map(({ name, value }) => (
        <div key={name}>
          <dt>{name}</dt>
          <dd>{value}</dd>
        </div>
      ))}
    </dl>
  );
}

/** A date, an address, a name: the same in every language. "—" when there is none. */
export const AsIs = ({ children }: { children: string | undefined }) => <span translate="no">{children || "—"}</span>;
