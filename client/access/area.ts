// What signing in publishes beyond `ZMAuth`, which every page has from its start.
import { ZM_PREF_DEFAULTS, zmPrefs } from "../../core/access/preferences";
import {
  ZM_ANON_CAPS,
  ZM_CAPS,
  ZM_ROLE_CAPS,
  ZM_ROLES,
  zmAssignableRoles,
  zmCan,
  zmCapsOf,
  zmOutranks,
} from "../../core/access/roles";
import { publish } from "../common/surface";
import "./AuthScreen";
import "./ce-api";
import "./cv-api";
import "./tailoring-pdf";
import "./ZmAuthDialog";

const tables = { ZM_ROLES, ZM_CAPS, ZM_ROLE_CAPS, ZM_ANON_CAPS, ZM_PREF_DEFAULTS };
/**
 * Tables and functions join in one object whose type becomes part of Surface. A name added here is
 * therefore both published and typed, with no second list to keep in step.
 */
const rules = { ...tables, zmCan, zmCapsOf, zmAssignableRoles, zmOutranks, zmPrefs };
type Rules = typeof rules;

declare module "../common/surface" {
  interface Surface extends Rules {}
}
publish(rules);
