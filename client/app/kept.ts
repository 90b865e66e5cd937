import { useEffect } from "react";
import { ZMAuth } from "../access/auth";
import { local } from "../common/storage";

/** Writes a value to the device, unless the device is being emptied for another owner. */
export function keep(key: string, value: string): void {
  if (!ZMAuth.wiping()) local.writeText(key, value);
}

/** The same at every change. */
export function useKept(key: string, value: string): void {
  useEffect(() => keep(key, value), [key, value]);
}
