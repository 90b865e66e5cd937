/*
 * Joins the action tables of the single areas into one constant and derives the types for names,
 * fields and replies from it. A new row in a joined table therefore reaches these types by itself,
 * while a new table must be added to the call. Joining throws on a name that two tables share, so
 * neither row can silently replace the other.
 */
import { ACCOUNT_ACTIONS } from "./account";
import { ADMIN_ACTIONS } from "./admin";
import { ATS_ACTIONS } from "./ats";
import { BUILDER_ACTIONS } from "./builder";
import { CASE_MAIL_ACTIONS } from "./case-mail";
import { CASE_SHARING_ACTIONS } from "./case-sharing";
import { DOCUMENT_ACTIONS } from "./documents";
import { EVIDENCE_ACTIONS } from "./evidence";
import { JOB_ACTIONS } from "./jobs";
import { LINKEDIN_ACTIONS } from "./linkedin";
import { OPPORTUNITY_ACTIONS } from "./opportunity";
import { SCREENING_ACTIONS } from "./screening";
import { joinTables, type ReadFields, type ReplyOf, type SentFields } from "./table";
import { TAILORING_ACTIONS } from "./tailoring";
import { TEMPLATE_ACTIONS } from "./templates";
import { VOICE_ACTIONS } from "./voice";
import { WORKSPACE_ACTIONS } from "./workspace";

/** Every action of the workspace function. */
export const ACTIONS = joinTables(
  TEMPLATE_ACTIONS,
  JOB_ACTIONS,
  ATS_ACTIONS,
  WORKSPACE_ACTIONS,
  LINKEDIN_ACTIONS,
  DOCUMENT_ACTIONS,
  TAILORING_ACTIONS,
  BUILDER_ACTIONS,
  EVIDENCE_ACTIONS,
  OPPORTUNITY_ACTIONS,
  CASE_MAIL_ACTIONS,
  CASE_SHARING_ACTIONS,
  VOICE_ACTIONS,
  ACCOUNT_ACTIONS,
  ADMIN_ACTIONS,
  SCREENING_ACTIONS,
);

export type Actions = typeof ACTIONS;
export type ActionName = keyof Actions;
/**
 * `Name` is bound to the keys of the joined table, so a misspelt action fails to compile.
 */
export type ActionFields<Name extends ActionName> = SentFields<Actions[Name]>;
/** The same as the handler gets them. */
export type ReadActionFields<Name extends ActionName> = ReadFields<Actions[Name]>;
export type ActionReply<Name extends ActionName> = ReplyOf<Actions[Name]>;
