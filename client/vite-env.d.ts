/// <reference types="vite/client" />

interface ImportMetaEnv {
  /**
   * Vite writes these into the client bundle as strings; one that is not set reads as undefined.
   */
  readonly VITE_WEB_ORIGIN?: string;
  readonly VITE_FUNCTIONS_ORIGIN?: string;
  readonly VITE_APP_SCHEME?: string;
  readonly VITE_BOOKING_NAME?: string;
  readonly VITE_BOOKING_ORIGIN?: string;
  readonly VITE_BOOKING_WIDGET?: string;
  readonly VITE_GMAIL_SIGN_IN_ORIGIN?: string;
  readonly VITE_OUTLOOK_SIGN_IN_ORIGIN?: string;
}
