import { Hono } from "hono";
import { Refusal } from "../refusal";
import type { Services } from "../services";

/** The ATS function: reading, ranking and matching. */
export function atsFunction(_services: Services) {
  return new Hono().post("/", () => {
    throw new Refusal(501, "The ATS service is not available here yet.");
  });
}
