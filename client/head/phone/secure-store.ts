import { session } from "../../common/storage";
import type { PhoneShell } from "./phone-shell";

/** "session" holds the sign-in service's session token, "oauth" a provider sign-in under way. */
type SecretName = "session" | "oauth";

export interface SecureStore {
  /** Empty text when nothing is kept. */
  read(name: SecretName): Promise<string>;
  /** Empty text clears the entry. */
  write(name: SecretName, value: string): Promise<void>;
}

/** In a browser the session token lives only as long as the page: there the cookie carries the session. */
export function openSecureStore(shell: PhoneShell | undefined): SecureStore {
  if (shell) {
    return {
      read: async (key) => (await shell.ZelmoraSession.get({ key })).value ?? "",
      write: (key, value) => shell.ZelmoraSession.set({ key, value }),
    };
  }
  let token = "";
  return {
    read: async (name) => (name === "session" ? token : (session.readText(`mobile_${name}`) ?? "")),
    async write(name, value) {
      if (name === "session") token = value;
      else if (value) session.writeText(`mobile_${name}`, value);
      else session.remove(`mobile_${name}`);
    },
  };
}
