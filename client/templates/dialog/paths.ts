import { isRecord } from "../../common/storage";

/** The value at a path of field names with dots between them; nothing once a step is missing. */
export function rtGet(object: unknown, path: string): unknown {
  return path.split(".").reduce((value, key) => (isRecord(value) ? value[key] : undefined), object);
}

/** Sets the value at a path in place, and makes the steps that are missing. */
export function rtSetPath(object: object, path: string, value: unknown): void {
  const [key = "", ...further] = path.split(".");
  if (!further.length) {
    Object.assign(object, { [key]: value });
    return;
  }
  const step = rtGet(object, key);
  const inner = isRecord(step) ? step : {};
  Object.assign(object, { [key]: inner });
  rtSetPath(inner, further.join("."), value);
}
