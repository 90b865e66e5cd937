/*
 * Puts together the path, verb and body of requests to the service and mostly hands the answer
 * back untouched. Some calls also work with shared session state: saving a profile replaces the
 * account in authState, deleting the account clears the session token, and the paths of own job
 * descriptions depend on whether authState holds an account. Failures reach the caller as
 * rejections, except in saveExport, which turns a failed upload into null.
 */
import type { Role } from "../../../core/access/roles";
import type {
  AdminAccount,
  AuditEntry,
  FileKind,
  Identities,
  JobFavorite,
  JobPicks,
  NewJobPicksRound,
  OdalieEmail,
  Removed,
  UploadedFile,
} from "../../../core/contract/account";
import type { JobCapture, JobPicksRound, JobRecord } from "../../../core/contract/jobs";
import type { Account } from "../../../core/contract/session";
import { fileToBase64 } from "../../common/files";
import { settings } from "../../common/settings";
import { ceEvidenceId } from "../evidence-state";
import { authState } from "./auth-state";
import { anonKey } from "./owner-key";
import { callService as call, fetchFile } from "./service";
import { sessionToken } from "./session-token";

/**
 * Ids and search words go through this before they enter an address, so that a slash, "&" or "?"
 * in them cannot change its structure.
 */
const part = encodeURIComponent;

/**
 * The file is read completely before the request starts, so an unreadable one rejects without
 * anything being sent. A browser leaves the type empty when it does not know it; the general
 * binary type then takes its place.
 */
const upload = async (file: File, kind: FileKind = "document"): Promise<{ file: UploadedFile }> => {
  const dataBase64 = await fileToBase64(file, "That file could not be read.");
  const mime = file.type || "application/octet-stream";
  return call("/uploads", "POST", { filename: file.name, mime, kind, dataBase64 });
};

/** Own job descriptions are the account's, or the device's until somebody signs in. */
const ownJdPath = (rest = "") =>
  `/account/own-jds${rest}${authState.get().account ? "" : `?ownerKey=${part(anonKey())}`}`;

/** The signed-in person's account, files, job picks and own job descriptions, and the administrators' calls. */
export const accountCalls = {
  changePassword: (currentPassword: string, newPassword: string) =>
    call("/auth/password/change", "POST", { currentPassword, newPassword }),
  identities: () => call<Identities>("/auth/identities"),
  unlinkIdentity: (id: string) => call(`/auth/identities/${part(id)}`, "DELETE"),

  async saveProfile(displayName: string): Promise<Account> {
    const { account } = await call<{ account: Account }>("/auth/profile", "PATCH", { displayName });
    // Only the account is replaced, with the one from the answer; the token and the rest of the
    // state stay. After a failed request this line is not reached.
    authState.update((state) => ({ ...state, account }));
    return account;
  },

  jobPicks: (title = "", place = "") => call<JobPicks>(`/account/job-picks?title=${part(title)}&place=${part(place)}`),
  saveJobPicks: (round: NewJobPicksRound) =>
    call<{ round: JobPicksRound }>("/account/job-picks", "POST", {
      ...round,
      evidenceId: ceEvidenceId() ?? undefined,
    }),
  allJobPicks: () => call<{ rounds: JobPicksRound[] }>("/account/job-picks/all"),
  jobFavorites: () => call<{ favorites: JobFavorite[] }>("/account/job-favorites"),
  setJobFavorite: (jobId: string, on: boolean, job: JobRecord, score: number | null) =>
    call("/account/job-favorites", "POST", { jobId, on, job, score }),

  sendOdalieEmail: (draft: OdalieEmail) => call<{ sent: boolean }>("/account/odalie-email", "POST", draft),

  specialSearch: (term: string, location: string) =>
    call<{ jobs: JobRecord[] }>("/jobs/special-search", "POST", { term, location }),
  // The path is built anew at each call, so signing in changes whose descriptions are meant. For
  // id "a/b" ownJd asks for "/account/own-jds/a%2Fb", with "?ownerKey=…" at the end while signed
  // out.
  ownJds: () => call<{ jobs: JobRecord[] }>(ownJdPath()),
  ownJd: (id: string) => call<{ job: JobRecord & { description: string } }>(ownJdPath(`/${part(id)}`)),
  ownJdEvidence: (id: string) => call<{ evidence: JobCapture[] }>(ownJdPath(`/${part(id)}/evidence`)),
  importOwnJd: (capture: object) => call<{ job: JobRecord }>(ownJdPath(), "POST", capture),
  correctOwnJd: (id: string, capture: object) => call<{ job: JobRecord }>(ownJdPath(`/${part(id)}`), "PATCH", capture),
  deleteOwnJd: (id: string) => call(ownJdPath(`/${part(id)}`), "DELETE"),

  resetOwnPackage: () => call<{ deleted: Removed }>("/account/reset", "POST", { confirm: "RESET" }),
  async deleteOwnAccount(email: string): Promise<{ removed: unknown }> {
    const answer = await call<{ removed: unknown }>("/account/delete", "POST", { confirm: "DELETE", email });
    // Comes after the answer on purpose: if the deletion is refused, the call throws first and the
    // person keeps their session.
    await sessionToken.set("");
    return answer;
  },

  listFiles: () => call<{ files: UploadedFile[] }>("/uploads"),
  deleteFile: (id: string) => call(`/uploads/${part(id)}`, "DELETE"),
  /** A link that opens the file. */
  fileUrl: (id: string) => `${settings.signInService}/uploads/${part(id)}`,
  fileBlob: (id: string) => fetchFile(`/uploads/${part(id)}`),
  uploadFile: upload,
  /** Keeps a copy of a made file with the account; null when there is none to keep it with, or it did not work. */
  async saveExport(filename: string, blob: Blob | null, mime = ""): Promise<UploadedFile | null> {
    // Checked before the upload, so somebody signed out gets null without a request.
    if (!authState.get().account || !blob) return null;
    const file = new File([blob], filename, { type: mime || blob.type });
    // The second handler takes a failed read as well as a failed request, so callers need no catch
    // but cannot tell why they got null.
    return upload(file).then(
      (answer) => answer.file ?? null,
      () => null,
    );
  },

  // An empty `q` yields an empty string here, which leaves the parameter out altogether; "Ann &
  // Co" adds "&q=Ann%20%26%20Co".
  adminAccounts: (q = "") => call<{ accounts: AdminAccount[] }>(`/admin/accounts?limit=100${q && `&q=${part(q)}`}`),
  adminSetRole: (accountId: string, role: Role) => call("/admin/role", "POST", { accountId, role }),
  adminReset: (accountId: string, scope = "package") =>
    call<{ deleted: Removed }>("/admin/reset", "POST", { accountId, confirm: "RESET", scope }),
  adminDeleteAccount: (accountId: string) =>
    call<{ removed: { tables: Removed } }>("/admin/delete-account", "POST", { accountId, confirm: "DELETE" }),
  adminAudit: () => call<{ entries: AuditEntry[] }>("/admin/audit?limit=120"),
  // The path is appended as it stands: it must bring its leading slash, and its parts must already
  // be encoded.
  mur: (method: "GET" | "POST" | "PATCH" | "DELETE", path: string, body?: object) => call(`/mur${path}`, method, body),
};
