/*
 * Tells whether the account in use is an admin; no account gives false.
 */
import { useAuth } from "../../access/auth";

export const useIsAdmin = (): boolean => useAuth().account?.role === "admin";
