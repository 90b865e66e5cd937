import { useEffect } from "react";
import { local } from "../common/storage";

/** Writes a value to the device at every change. */
export function useKept(key: string, value: string): void {
  useEffect(() => void local.writeText(key, value), [key, value]);
}
