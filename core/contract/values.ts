// How a value of unknown origin becomes a field of a design. Nothing here fails, whatever arrives.

import { clamp } from "../clamp";

/** The fields of a record; nothing else has any. */
export function fieldsOf(value: unknown): Record<string, unknown> {
  return typeof value === "object" && value !== null ? { ...value } : {};
}

/** A stored record may carry a `toString` that is no function: converting it throws. */
function converted<Result>(value: unknown, convert: (value: unknown) => Result, otherwise: Result): Result {
  try {
    return convert(value);
  } catch {
    return otherwise;
  }
}

export function rtPick<Value extends string>(value: unknown, allowed: readonly Value[], otherwise: Value): Value {
  return allowed.find((known) => known === value) ?? otherwise;
}

/** Clamped and rounded half up. */
export function rtNum(value: unknown, otherwise: number, low: number, high: number, decimals = 2): number {
  const number = converted(value, Number, Number.NaN);
  const scale = 10 ** decimals;
  const clamped = Number.isFinite(number) ? clamp(number, low, high) : otherwise;
  // Adding zero turns -0 into 0.
  return Math.round(clamped * scale) / scale + 0;
}

export function rtHex(value: unknown, otherwise: string): string {
  return typeof value === "string" && /^#[0-9a-f]{6}$/i.test(value) ? value.toLowerCase() : otherwise;
}

export function asText(value: unknown): string {
  return converted(value ?? "", String, "");
}

export function rtText(value: unknown, maxLength: number): string {
  return asText(value).replace(/[<>]/g, "").trim().slice(0, maxLength);
}

/** A copy that shares nothing with the value. */
export function rtClone<Value>(value: Value): Value {
  return JSON.parse(JSON.stringify(value));
}
