/*
 * Draws a company's logo when its address is http or https and has not failed to load, and
 * otherwise a coloured square with initials.
 */
import { useState } from "react";
import { COMPANIES } from "../companies";

interface CompanyMarkProps {
  name: string | undefined;
  /** Pixels. */
  size?: number;
  logoUrl?: string | undefined;
}

/** The lightest grey on which white initials can be read. */
const UNKNOWN_COLOR = "#767676";

export function CompanyMark({ name = "", size = 44, logoUrl = "" }: CompanyMarkProps) {
  // Keeps the address that failed instead of a flag, so a different logoUrl gets its own try
  // without a reset.
  const [failed, setFailed] = useState("");
  const square = { width: size, height: size, borderRadius: size * 0.22 };
  if (/^https?:\/\//.test(logoUrl) && failed !== logoUrl) {
    return (
      <img
        className="company-mark"
        style={square}
        src={logoUrl}
        alt={`${name} logo`}
        referrerPolicy="no-referrer"
        loading="lazy"
        onError={() => setFailed(logoUrl)}
      />
    );
  }
  // A name that COMPANIES lacks gets the grey and its first two characters: "Acme" gives "Ac".
  const { color = UNKNOWN_COLOR, initials = name.slice(0, 2) } = COMPANIES[name] ?? {};
  return (
    <span
      className="company-mark"
      style={{ ...square, background: color, fontSize: size * 0.34 }}
      translate="no"
      aria-hidden="true"
    >
      {initials}
    </span>
  );
}
