/** The key under which the backend keeps somebody's work: one that a device made for itself, or an account's. */
export const OWNER_KEY_FORM = /^u_[A-Za-z0-9]{6,60}$/;
