/** What each role may do. The backend decides by these tables and the account page explains them. */
export const ZM_ROLES = {
  admin: { label: "Admin", rank: 4 },
  holder: { label: "Account holder", rank: 3 },
  lead: { label: "Team lead", rank: 2 },
  user: { label: "User", rank: 1 },
} as const;

export type Role = keyof typeof ZM_ROLES;

/** Capability → the sentence that names it among a person's permissions, in display order. */
export const ZM_CAPS = {
  "tools.use": "Run the resume check, job matching and the document tools",
  "documents.own": "Create, download and delete your own documents",
  "uploads.own": "Upload your own files and delete them again",
  "account.reset": "Delete everything you have made and start fresh",
  "team.view": "See who is on the team and how far they have got",
  "team.assist": "Open a team member's workspace to help, without touching their billing",
  "team.manage": "Invite people, remove them, and set them to lead or user",
  "admin.panel": "Open the admin area",
  "admin.accounts": "Search every account and see its state",
  "admin.roles": "Change anybody's role",
  "admin.reset_any": "Reset any account's application package",
  "admin.audit": "Read the audit log",
  "admin.costs": "See what the language model costs",
} as const;

export type Capability = keyof typeof ZM_CAPS;

/** Nothing here knows teams: outside code may ask for these rights, and nobody is told that they have them. */
export const isInUse = (capability: string): boolean => !capability.startsWith("team.");

// Written out for every role: what a role may do is read here, not worked out.
export const ZM_ROLE_CAPS: Record<Role, readonly Capability[]> = {
  user: ["tools.use", "documents.own", "uploads.own", "account.reset"],
  lead: ["tools.use", "documents.own", "uploads.own", "account.reset", "team.view", "team.assist"],
  holder: ["tools.use", "documents.own", "uploads.own", "account.reset", "team.view", "team.assist", "team.manage"],
  admin: [
    "tools.use",
    "documents.own",
    "uploads.own",
    "account.reset",
    "team.view",
    "team.assist",
    "team.manage",
    "admin.panel",
    "admin.accounts",
    "admin.roles",
    "admin.reset_any",
    "admin.audit",
    "admin.costs",
  ],
};

export const ZM_ANON_CAPS: readonly Capability[] = [];

const ASSIGNABLE_ROLES: Record<Role, readonly Role[]> = {
  admin: ["admin", "holder", "lead", "user"],
  holder: ["lead", "user"],
  lead: [],
  user: [],
};

function isRole(role: string): role is Role {
  return Object.hasOwn(ZM_ROLES, role);
}

export function zmCapsOf(role: string): Capability[] {
  return [...(isRole(role) ? ZM_ROLE_CAPS[role] : ZM_ANON_CAPS)];
}

export function zmCan(role: string, capability: string): boolean {
  return zmCapsOf(role).some((own) => own === capability);
}

/** The roles that this role may hand out. */
export function zmAssignableRoles(role: string): Role[] {
  return isRole(role) ? [...ASSIGNABLE_ROLES[role]] : [];
}

export function zmOutranks(actorRole: string, targetRole: string): boolean {
  return isRole(actorRole) && isRole(targetRole) && ZM_ROLES[actorRole].rank > ZM_ROLES[targetRole].rank;
}
